/*
 * Picks one expense from a member's cache and offers, as steps, what its screens would allow at
 * this moment. `workOnExpense` takes the actions the client itself lists for the expense and asks
 * field by field what may be edited; whatever passes is returned as functions, and the caller
 * decides which one runs. `split`, `merge`, `reviewDuplicates` and `move` make the further choices
 * such a step needs. These choices come from seeded chance, so lists are sorted by ID before
 * anything is drawn from them.
 */
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {happens, oneOf, upTo} from './chance';
import type {Member, Steps} from './openMember';
import {newCodes, newMoney} from './spending';

/**
 * The order of a cache can depend on what arrived first. Sorted by ID, the same expenses give the
 * same pick for the same seed.
 */
const byID = (one: Transaction, other: Transaction) => one.transactionID.localeCompare(other.transactionID);

function split(member: Member, expense: Transaction, policyID: string | undefined) {
    const sourceID = expense.comment?.originalTransactionID;
    // The draft is kept under the original expense. For a part of an earlier split that is the
    // source, otherwise the expense itself.
    const originalTransactionID = member.isExpenseSplit(expense) && sourceID ? sourceID : expense.transactionID;
    // Has to come first, as it makes the draft that is read next.
    member.initSplitExpense(member.Lodex.getCached('transactions_'), member.getAllReports(), expense);
    const draft = member.Lodex.getCached(`splitTransactionDraft_${originalTransactionID}`);
    const parts = draft?.comment?.splitExpenses ?? [];
    const [first, second] = parts;
    // Moves 0, 100 or 200 from the first part to the second, with the sign of the first. With
    // parts of -5000 and -2000 and a draw of 2, `moved` is -200 and the parts become -4800 and
    // -2200: the sum stays -7000.
    const moved = upTo(3) * 100 * Math.sign(first?.amount ?? 0);
    const isLocked = ({statusNum = 0}) => statusNum >= 2;
    // The first part must be larger than what is moved, or it would end at zero or change its
    // sign. If a part is missing, locked or too small, the parts stay as the draft has them.
    const changed =
        first && second && !isLocked(first) && !isLocked(second) && Math.abs(first.amount) > Math.abs(moved)
            ? [{...first, amount: first.amount - moved}, {...second, amount: second.amount + moved}, ...parts.slice(2)]
            : parts;
    // Nothing is sent without a draft or when the client sees a problem in the parts. The last
    // argument is true only when an existing split is being changed.
    if (!draft || member.getSplitProblem(changed, draft, originalTransactionID === sourceID)) {
        return;
    }
    member.updateSplitTransactions({
        transactionData: {reportID: expense.reportID ?? '', originalTransactionID, splitExpenses: changed},
        policy: member.getPolicy(policyID),
    });
}

function merge(member: Member, expense: Transaction) {
    const others = member.getEligibleMergeExpenses(expense).toSorted(byID);
    if (others.length === 0) {
        return;
    }
    // The client decides which of the two is kept, which need not be the expense the merge began
    // with.
    const {targetTransaction, sourceTransaction} = member.pickMergeTargetAndSource(expense, oneOf(others));
    const {conflictFields, mergeableData} = member.getMergeConflicts(targetTransaction, sourceTransaction);
    // For each field in which the two differ, one side is drawn, as a user would choose. These
    // choices are laid over the data that needed no choice.
    const choices = conflictFields.map((field) => member.getMergeChoice(oneOf([targetTransaction, sourceTransaction]), field));
    member.sendTransactionMerge({
        mergeTransactionID: expense.transactionID,
        mergeTransaction: Object.assign({}, mergeableData, ...choices) as typeof mergeableData,
        targetTransaction,
        sourceTransaction,
    });
}

function reviewDuplicates(member: Member, expense: Transaction, report: Report | undefined) {
    const violations = member.Lodex.getCached(`transactionViolations_${expense.transactionID}`);
    // Duplicates that aren't in the cache fall out here, since `flatMap` drops the empty list.
    const duplicates = member
        .getDuplicateIDs(violations)
        .flatMap((id) => member.getTransaction(id) ?? [])
        .filter((other) => !member.isTransactionPendingDelete(other));
    // The expense itself must come first: below, `ids[0]` is the one that is kept and the rest are
    // its duplicates.
    const ids = [expense, ...duplicates].map(({transactionID}) => transactionID);
    if (duplicates.length === 0) {
        return;
    }
    // Half of the time the duplicates are all left to stand, and always when this expense can't be
    // the one to keep. `happens` is asked first, so a number is drawn in either case.
    if (happens(0.5) || !member.canBeKept(expense)) {
        member.dismissDuplicateTransactionViolation(ids, member, report);
        return;
    }
    const categories = member.Lodex.getCached(`policyCategories_${report?.policyID}`);
    const {keep, change} = member.compareDuplicateTransactionFields(expense, duplicates, report?.reportID, undefined, categories);
    const choices = Object.fromEntries(Object.entries(change).map(([field, values]) => [field, oneOf<unknown>(values)]));
    // The drawn values go over those to keep, and the IDs come last so that no field can replace
    // them.
    const review = {...keep, ...choices, duplicates: ids.slice(1), transactionID: ids[0] ?? '', reportID: report?.reportID};
    member.resolveDuplicates(member.buildMergeDuplicatesParams(review, duplicates, expense));
}

/** The reports to which an expense can go, as the page for that lists them, or nowhere. */
function move(member: Member, expense: Transaction, report: Report | undefined): Steps {
    // An expense without a report has no owner to read there and counts as the member's own.
    const ownerID = report?.ownerAccountID ?? member.accountID;
    const targets = member
        .getOutstandingReportsForUser(undefined, ownerID, member.Lodex.getCached('outstandingReportsByPolicyID'))
        .filter((target) => target.reportID !== report?.reportID && member.canAddTransaction(target))
        .filter((target) => target.policyID === report?.policyID || !member.isBoundToWorkspace(expense))
        .toSorted((one, other) => one.reportID.localeCompare(other.reportID));
    // Only the owner can take an expense off its report, and not one with corporate liability, the
    // type that `connectOthers` sets for the card feed.
    const mayTakeOff = report && ownerID === member.accountID && expense.comment?.liabilityType !== 'corporate';
    return {
        ...(targets.length > 0 && {move: () => member.moveExpensesToReport([expense.transactionID], oneOf(targets))}),
        ...(mayTakeOff && {takeOff: () => member.moveExpensesToReport([expense.transactionID], undefined)}),
    };
}

/** What the screens of an expense offer. */
export function workOnExpense(member: Member): Steps {
    const expenses = Object.values(member.Lodex.getCached('transactions_') ?? {})
        .filter((expense): expense is Transaction => !!expense && expense.reportID !== '-2' && !member.isTransactionPendingDelete(expense))
        .toSorted(byID);
    const expense = expenses.length > 0 ? oneOf(expenses) : undefined;
    const entry = member.findExpenseEntry(expense);
    // An expense with errors offers nothing until they are cleared.
    if (!expense || !entry || expense.errors) {
        return {};
    }
    const {transactionID} = expense;
    const threadID = entry.childReportID;
    const report = member.isUnreported(expense) ? undefined : member.getReport(expense.reportID);
    const policy = member.getPolicy(report?.policyID);
    // An expense on no report has its place in the member's chat with themselves.
    const place = report ?? member.getSelfDMReport();
    const violations = member.getTransactionViolations(expense, member.getAllTransactionViolations(), report, policy);
    const source = member.getTransaction(expense.comment?.originalTransactionID);
    const primary = member.getTransactionThreadPrimaryAction(expense, {threadReportID: threadID, report, policy, violations});
    const thread = member.getReport(threadID);
    const offers = [primary, ...member.getSecondaryTransactionThreadActions(member.login, place, expense, entry, source, policy, thread)];
    // The keys must be the client's own names for the actions, because a step is returned only if
    // an offer equals its key. A misspelt key would drop the step without an error.
    const steps: Steps = {
        hold: () => member.putOnHold(transactionID, 'Why?'),
        removeHold: () => member.unholdRequest(transactionID, threadID),
        reject: () => member.rejectMoneyRequest(transactionID, 'No'),
        split: () => split(member, expense, report?.policyID),
        merge: () => merge(member, expense),
        markAsResolved: () => member.markRejectViolationAsResolved(transactionID, threadID),
        reviewDuplicates: () => reviewDuplicates(member, expense, report),
        // Without a report there is only a tracked expense in a chat, which is deleted by another
        // call.
        delete: () => {
            if (report) {
                member.deleteTransactions({report, reportActions: [entry], policy}, [transactionID]);
            } else {
                member.deleteTrackExpense({chatReportID: place?.reportID, chatReport: place, transactionID, reportAction: entry});
            }
        },
    };
    const {category, tag, taxCode} = newCodes(member, report?.policyID);
    // Drawn on every call, even if the amount isn't edited. The sign is left out of the
    // comparison: 4200 against an expense of -4200 in the same currency counts as unchanged.
    const money = newMoney();
    // A form that was left as it was is not sent
    const isSame = money.amount === Math.abs(member.getAmount(expense)) && money.currency === member.getCurrency(expense);
    // These keys are names of fields and go to `mayEdit` as they stand.
    const edits: Steps = {
        ...(!isSame && {
            amount: () => member.updateMoneyRequestAmountAndCurrency({transactionID, transactionThreadReportID: threadID, ...money}),
        }),
        merchant: () => member.updateMoneyRequestMerchant(transactionID, threadID, `Inn ${upTo(1000)}`),
        // The local service pays nobody back what a card has paid
        ...(!member.isCardTransaction(expense) && {
            reimbursable: () => member.updateMoneyRequestReimbursable(transactionID, threadID, !member.getReimbursable(expense)),
        }),
        ...(report && {
            // The codes come from the policy of the report, so without a report these edits are
            // left out.
            category: () => member.updateMoneyRequestCategory(transactionID, threadID, category),
            tag: () => member.updateMoneyRequestTag(transactionID, threadID, tag),
            ...(taxCode && {
                taxRate: () =>
                    member.updateMoneyRequestTaxRate({transactionID, optimisticReportActionID: threadID, taxCode, taxAmount: upTo(100)}),
            }),
        }),
    };
    // The cast only satisfies the type; at run time the actual name of the field is passed.
    const mayEdit = (field: string) => member.canEditFieldOfMoneyRequest(entry, field as 'amount');
    return {
        ...Object.fromEntries(Object.entries(steps).filter(([name]) => offers.some((offer) => offer === name))),
        ...Object.fromEntries(Object.entries(edits).filter(([name]) => mayEdit(name))),
        ...(mayEdit('report') && move(member, expense, report)),
    };
}
