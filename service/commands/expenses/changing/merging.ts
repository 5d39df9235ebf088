/*
 * Makes one expense out of several, and settles warnings about duplicates and about receipts that
 * wait for a card. Expenses are found first, which refuses what the sender may not touch, then
 * changed, and their reports are settled last. mergeDuplicates and resolveDuplicates share keepOne
 * for the expense that stays; the one deletes the others and the other holds them. Dismissing and
 * marking as cash leave the amounts alone and ask less of the sender, for whom owning or
 * overseeing the report is enough.
 */
import {omit} from 'es-toolkit';
import type {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {KeptDuplicate} from '@src/types/commands/expenses';
import type {PlainFields} from '@src/types/lodex/expenses/Transaction';
import {refuse} from '../../../access';
import {
    currencyOf,
    dayOf,
    expenseOf,
    inheritLostTags,
    isCardCharge,
    isHeld,
    loginOf,
    noteDuplicateHold,
    settleReport,
    signOf,
    violationsOf,
} from '../../../books';
import type {Call, CallOf} from '../../../Command';
import {followWorkspace} from '../creating/filing';
import {amountIn, readDay} from '../creating/readExpense';
import {setHold} from '../deciding/holding';
import {inheritReview, keepExpenseForReview} from '../deciding/review';
import {isPresentOwner} from '../deciding/shared';
import {placeEdits, placeFields, plainFieldsOf, readChosenFields, readPlainFields} from '../plainFields';
import {readAmount, readTax} from './edits';
import {changeFiled, findChangeable, findFiled, oversees, replacingReceipt, shownAmountOf, tell, type Filed} from './filed';
import {moveFiled} from './moving';
import {withOwnReceipt} from './receipts';
import {deleteFiled, settleOrDrop, twinsOf} from './removing';
import {NO_EDITS, shareOfTax} from './splitting';

const {DUPLICATED_TRANSACTION, RTER} = CONST.VIOLATIONS;
const {TYPE} = CONST.REPORT.ACTIONS;

/** Where a workspace says what is paid back or billable, only the exceptions that it had stay. */
function followRules({service: {world}}: Call, {expense, report}: Filed, fields: PlainFields): PlainFields {
    const {reimbursable, billable} = fields;
    const own = plainFieldsOf(expense);
    const ruled = report ? followWorkspace(world, report, {...expense, reimbursable, billable}) : fields;
    // A value that the expense already has is kept, and a changed one gives way to the ruling:
    // with false stored and false sent, false stays, but with true stored and false sent on a
    // report, followWorkspace decides.
    return {
        ...fields,
        reimbursable: reimbursable === own.reimbursable ? reimbursable : !!ruled.reimbursable,
        billable: billable === own.billable ? billable : !!ruled.billable,
    };
}

/** Makes one expense of two of the same person, on the report of either. */
export function mergeExpenses(call: CallOf<typeof WRITE_COMMANDS.MERGE_TRANSACTION>) {
    const {text} = call;
    const [target, source] = [findChangeable(call, text('transactionID')), findChangeable(call, text('sourceTransactionID'))];
    // The merged expense may lie on the report of either, and any other report is refused below.
    const home = [target, source].find(({expense}) => expense.reportID === text('reportID'));
    // The source is deleted in a merge, so a charge of a managed card cannot be one. Sent as both,
    // an expense would delete itself.
    if (!home || target.ownerID !== source.ownerID || text('transactionID') === text('sourceTransactionID') || source.expense.managedCard) {
        refuse('These expenses cannot be merged');
    }
    const {amount, currency} = readAmount(call, home.report);
    const created = readDay(text('created'));
    if (
        target.expense.managedCard &&
        (amount !== shownAmountOf(target) || currency !== currencyOf(target.expense) || created !== dayOf(target.expense))
    ) {
        refuse('The bank has said what was spent, and when');
    }
    // Taken before the source is deleted, as the chosen receipt may be the source's.
    const {receipt} = withOwnReceipt(call, (text('receiptTransactionID') === text('sourceTransactionID') ? source : target).expense);
    deleteFiled(call, source);
    inheritReview(call, text('sourceTransactionID'), text('transactionID'));
    inheritLostTags(call, home.report?.policyID, text('sourceTransactionID'), text('transactionID'));
    // The tags of that report's own expense go by its lists
    const moved = {...target, expense: {...target.expense, tag: source.expense.tag}};
    // The target keeps its own ID and moves just when the source's report was chosen.
    const kept = home === target ? target : moveFiled(call, moved, home.report);
    // The sign is that of the report where the expense now lies, so 2500 is stored as -2500 where
    // signOf gives -1.
    const stored = signOf(kept.report) * amount || 0;
    // Later spreads win: the chosen fields go over NO_EDITS, and a sent tax over the share worked
    // out from the new amount.
    changeFiled(call, kept, {
        ...NO_EDITS,
        ...placeFields(followRules(call, kept, readPlainFields(call))),
        amount: stored,
        currency,
        created,
        taxAmount: shareOfTax(kept.expense, stored, currency) ?? null,
        ...readTax(call, kept),
        receipt: replacingReceipt(kept.expense, receipt),
        filename: receipt?.filename ?? null,
    });
    // The chosen report is one of these two, so the merged expense's new home is settled as well.
    settleReport(call, target.report?.reportID);
    settleOrDrop(call, source.report);
}

function isPaidByCard({service}: Call, transactionID: string): boolean {
    const expense = expenseOf(service.world, transactionID);
    return !!expense && isCardCharge(expense);
}

/** An expense that stays without a receipt of its own takes over the one that somebody has sent with another of its group. */
function inheritReceipt({expense}: Filed, others: readonly Filed[]) {
    const sent = others.map((other) => other.expense.receipt).find((receipt) => receipt?.receiptID);
    // An expense with a receipt source or an e-receipt keeps what it has. The other's
    // reservationList is left out, because replacingReceipt keeps the one that this expense was
    // booked with.
    return expense.receipt?.source || expense.hasEReceipt || !sent
        ? {}
        : {receipt: replacingReceipt(expense, omit(sent, ['reservationList'])), filename: sent.filename};
}

/** Gives the expense that stays the chosen values, and finds the others of its group. */
function keepOne(call: Call<keyof KeptDuplicate>) {
    const {text, list} = call;
    const kept = findChangeable(call, text('transactionID'));
    const flagged = twinsOf(call.service.world, kept.expense.transactionID);
    // The set drops repeated IDs, so none is deleted or held twice. Each must be flagged beside
    // the kept expense and still be changeable, or the whole call is refused.
    const others = [...new Set(list('transactionIDList'))].map((transactionID) =>
        flagged.includes(transactionID) ? findChangeable(call, transactionID) : refuse('Not a duplicate'),
    );
    // Looks at all flagged twins and not just the listed ones, so a card charge counts even when
    // it was left off the list.
    if (!isCardCharge(kept.expense) && flagged.some((transactionID) => isPaidByCard(call, transactionID))) {
        refuse('A card has paid this, so its charge is the one to keep');
    }
    const patch = {
        ...placeEdits(readChosenFields(call)),
        ...inheritReceipt(kept, others),
        ...(text('taxCode') && {taxCode: text('taxCode')}),
        ...(text('taxAmount') && {taxAmount: amountIn(text('taxAmount'))}),
    };
    return {kept: changeFiled(call, kept, patch), others};
}

export function mergeDuplicates(call: CallOf<'MergeDuplicates'>) {
    const {kept, others} = keepOne(call);
    // keepOne has made its checks on the whole group by now, before the first deletion.
    for (const other of others) {
        deleteFiled(call, other);
        inheritReview(call, other.expense.transactionID, kept.expense.transactionID);
    }
    tell(call, kept.threadID, 'resolved the duplicate', {
        actionName: TYPE.RESOLVED_DUPLICATES,
        reportActionID: call.text('reportActionID'),
    });
    // Waits until all the others are gone, so that the reports are settled as they end up.
    for (const {report} of [kept, ...others]) {
        settleOrDrop(call, report);
    }
}

/** What only its submitter has looked at is not approved by itself. */
function keepOwnForReview(call: Call, {ownerID, expense}: Filed) {
    if (ownerID === call.accountID) {
        keepExpenseForReview(call, expense.transactionID);
    }
}

function markDismissed(call: Call, filed: Filed) {
    // Filed under the violation and the login, so a repeated dismissal renews that person's time
    // and leaves those of others.
    changeFiled(call, filed, {
        comment: {dismissedViolations: {[DUPLICATED_TRANSACTION]: {[loginOf(call.service.world, call.accountID)]: Date.now()}}},
    });
    keepOwnForReview(call, filed);
}

function tellDismissal(call: Call, {threadID}: Filed, reportActionID: string, violationName: string) {
    const text = violationName === RTER ? 'marked this receipt as cash' : 'resolved the duplicate';
    const originalMessage = {reason: 'manual', violationName};
    tell(call, threadID, text, {actionName: TYPE.DISMISSED_VIOLATION, reportActionID, originalMessage});
}

function settleAll(call: Call, group: Filed[]) {
    // Several of a group may lie on one report, which the set settles once.
    for (const reportID of new Set(group.map(({report}) => report?.reportID))) {
        settleReport(call, reportID);
    }
}

/** Holds the others for their submitter to delete. */
export function resolveDuplicates(call: CallOf<'ResolveDuplicates'>) {
    const {kept, others} = keepOne(call);
    const entryIDs = call.list('reportActionIDList');
    for (const [position, other] of others.entries()) {
        const {transactionID} = other.expense;
        keepOwnForReview(call, other);
        if (!isHeld(other.expense)) {
            setHold(call, transactionID, {entryID: entryIDs[position]});
        }
        // Read anew from the world, since setHold may have changed the expense that was found
        // earlier.
        noteDuplicateHold(call, expenseOf(call.service.world, transactionID) ?? other.expense);
    }
    // The kept expense alone is marked as dismissed; the others wait on hold.
    markDismissed(call, kept);
    tellDismissal(call, kept, call.text('dismissedViolationReportActionID'), DUPLICATED_TRANSACTION);
    settleAll(call, [kept, ...others]);
}

/**
 * Unlike findChangeable, this asks nothing about the state of the report, so a warning can still
 * be answered when the values are closed to change.
 */
const mayAnswer = (call: Call, {report}: Filed) => !report || isPresentOwner(call, report) || oversees(call, report);

function findAnswerable(call: Call, transactionID: string): Filed {
    const filed = findFiled(call, transactionID);
    return mayAnswer(call, filed) ? filed : refuse();
}

/** Another approver may have some of a group by now, and answers for those. */
export function dismissDuplicates(call: Call<'name' | 'reportActionIDList' | 'transactionIDList'>) {
    const listed =
        call.text('name') === DUPLICATED_TRANSACTION
            ? call.list('transactionIDList').map((id) => findFiled(call, id))
            : refuse('Not for dismissing');
    // An expense that the sender sees but may not answer for is passed over, while one they cannot
    // see has already refused the call in findFiled.
    const group = listed.filter((filed) => mayAnswer(call, filed));
    if (group.length === 0) {
        refuse();
    }
    const entryIDs = call.list('reportActionIDList');
    for (const [position, filed] of group.entries()) {
        markDismissed(call, filed);
        tellDismissal(call, filed, entryIDs[position] ?? '', DUPLICATED_TRANSACTION);
    }
    settleAll(call, group);
}

export function markAsCash(call: Call<'reportActionID' | 'transactionID'>) {
    const transactionID = call.text('transactionID');
    const filed = findAnswerable(call, transactionID);
    const violations = violationsOf(call.service.world, transactionID);
    if (!violations.some(({name}) => name === RTER)) {
        refuse('This receipt waits for no card');
    }
    // The list is set as a whole without its RTER entries, and other violations stay.
    call.change.set(
        `${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}`,
        violations.filter(({name}) => name !== RTER),
    );
    tellDismissal(call, filed, call.text('reportActionID'), RTER);
    settleAll(call, [filed]);
}
