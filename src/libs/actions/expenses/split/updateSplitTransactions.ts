import {sumBy} from 'es-toolkit';
import Lodex, {setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {rand64} from '@src/libs/basics/NumberUtils';
import {findExpenseEntry, getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {getChildTransactions} from '@src/libs/expenses/getChildTransactions';
import {shareInProportion} from '@src/libs/expenses/splits/splitShareAmount';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {
    getAmount,
    getCategoryTaxCodeAndAmount,
    getCurrency,
    getStoredMerchant,
    getTaxOfAmount,
    getTransaction,
    isTaxTracked,
    isUnreported,
    NO_EDITS,
} from '@src/libs/expenses/TransactionUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';
import {
    buildOptimisticIOUReportAction,
    getReport,
    hasLeftWorkspaceOf,
    isExpenseReport,
    isFinishedReport,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {placeTag} from '@src/libs/workspaces/TagOptionListUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import type {SplitExpense, Transaction} from '@src/types/lodex/expenses/Transaction';
import {showOnNewReport} from '../create/getSearchLodexUpdate';
import {addEntry, addExpense} from '../create/newRecords';
import {removeDraftSplitTransaction} from '../TransactionDraftActions';
import {describeSplitSource} from './draft';
import {
    bookChanges,
    changeExpense,
    closeOffer,
    EDIT_ERROR,
    getMovedExpense,
    getViolationsWithout,
    recheckViolations,
    removeEmptiedReports,
    removeExpense,
    setViolations,
} from '../updates';
import type {BookedChange, WorkspaceRules} from '../updates';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;
const {AUTO_REPORTED_REJECTED_EXPENSE: REJECTED, DUPLICATED_TRANSACTION} = CONST.VIOLATIONS;

export interface UpdateSplitTransactionsParams extends WorkspaceRules {
    transactionData: {reportID: string; originalTransactionID: string; splitExpenses: SplitExpense[]};
    /** The entry whose thread the split was begun from. */
    firstIOU?: ReportAction;
}

interface Tax {
    taxCode: string;
    taxAmount: number;
}

type Step = BookedChange & {lists: LodexData; iouAction?: ReportAction; newTax?: Tax};

const getStored = (expense: Transaction) => getAmount(expense, false, false, true);
const getShown = (expense: Transaction) => toStoredAmount(getStored(expense), getReport(expense.reportID));

/** Whether expenses of a report can still change. What users have left in a workspace they can only delete. */
const isOpen = (report: Report | undefined) => !isFinishedReport(report) && !hasLeftWorkspaceOf(report);

/** Whether parts make up exactly a total, none being empty or of the other sign. */
function isWholeSplit(parts: readonly SplitExpense[], total: number): boolean {
    return parts.length > 0 && sumBy(parts, ({amount}) => amount) === total && parts.every(({amount}) => amount * total > 0);
}

/** The parts' taxes as people read them, where all have one rate: they add up to the tax that was there before. */
function shareTax(present: readonly Transaction[], parts: readonly SplitExpense[], model: Transaction): number[] {
    const tax = sumBy(present, ({taxAmount = 0, reportID}) => toStoredAmount(taxAmount, getReport(reportID)));
    const hasOneRate = present.every(({taxCode}) => taxCode === model.taxCode);
    return tax && hasOneRate
        ? shareInProportion(
              tax,
              parts.map(({amount}) => amount),
              getCurrency(model),
          )
        : [];
}

/**
 * An expense with the values of a part, and its share of the tax. `originalTransactionID` is absent when the split is undone.
 * A part of a drive or per diem has a typed amount, so nothing is left of what the whole was worked out from. It comes back with the
 * whole amount when the split is undone.
 */
function toPart(model: Transaction, part: SplitExpense, originalTransactionID: string | undefined, tax: number | undefined): Transaction {
    const report = getReport(model.reportID);
    const amount = toStoredAmount(part.amount, report);
    const source = originalTransactionID ? undefined : getTransaction(model.comment?.originalTransactionID);
    const whole = source && getShown(source) === part.amount && getCurrency(source) === getCurrency(model) ? source : undefined;
    return {
        ...model,
        ...NO_EDITS,
        transactionID: part.transactionID,
        amount,
        currency: getCurrency(model),
        created: part.created,
        merchant: part.merchant || getStoredMerchant(model),
        modifiedWaypoints: whole?.modifiedWaypoints,
        routes: whole?.routes,
        category: part.category ?? '',
        tag: placeTag(part.tags?.[0], part.tagLists, report?.policyID, model.tag),
        taxAmount: tax === undefined ? getTaxOfAmount(model, amount) : toStoredAmount(tax, report),
        comment: {
            ...model.comment,
            type: whole?.comment?.type,
            customUnit: whole?.comment?.customUnit,
            waypoints: whole?.comment?.waypoints,
            comment: part.description ?? '',
            originalTransactionID,
            source: originalTransactionID && CONST.IOU.TYPE.SPLIT,
        },
    };
}

/**
 * A new category brings its tax along, as in any other expense, and a drive or per diem that comes back has the one it was made with. The
 * amount is as people read it.
 */
function getNewTax(part: Transaction, former: Transaction): Tax | undefined {
    const {category = '', comment, reportID} = part;
    if (comment?.customUnit) {
        const {taxCode = '', taxAmount = 0} = getTransaction(former.comment?.originalTransactionID) ?? {};
        return {taxCode, taxAmount};
    }
    const report = getReport(reportID);
    const policy = getPolicy(report?.policyID);
    if (category === (former.category ?? '') || !isTaxTracked(policy, part)) {
        return undefined;
    }
    const {categoryTaxCode: taxCode, categoryTaxAmount: taxAmount} = getCategoryTaxCodeAndAmount(
        category,
        part,
        policy,
        isExpenseReport(report),
    );
    // At the same rate it keeps its share of what was there before, which somebody may have corrected
    return taxCode && taxCode !== part.taxCode && taxAmount !== undefined ? {taxCode, taxAmount} : undefined;
}

/** `takenEntry` is that of the expense which is split: the first part takes it over, so that what was said in its thread stays. */
function addPart(built: Transaction, takenEntry: ReportAction | undefined): Step {
    const after = {
        ...built,
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
        pendingFields: undefined,
        errors: undefined,
        errorFields: undefined,
        convertedAmount: undefined,
    };
    const {transactionID, currency} = after;
    const placeID = getMoneyRequestActionsReportID(after) ?? '';
    if (takenEntry) {
        const relinked = optimisticMerge(`${REPORT_ACTIONS}${placeID}`, {
            [takenEntry.reportActionID]: {originalMessage: {IOUTransactionID: transactionID}},
        });
        return {after, lists: joinUpdates(addExpense(after), relinked)};
    }
    const isPersonalTrackingExpense = isUnreported(after);
    const entry = buildOptimisticIOUReportAction({
        type: isPersonalTrackingExpense ? TRACK : CREATE,
        amount: getShown(after),
        currency,
        comment: '',
        participants: [],
        transactionID,
        iouReportID: placeID,
        isPersonalTrackingExpense,
    });
    return {after, lists: joinUpdates(addExpense(after), addEntry(placeID, entry)), iouAction: entry};
}

/** The expense that was split leaves its report and is kept for what its parts came from. */
function setAside(before: Transaction): Step {
    const aside = {...getMovedExpense(before, undefined), reportID: CONST.REPORT.SPLIT_REPORT_ID};
    const lists = changeExpense(before, aside, {pendingFields: ['amount'], error: translateLocal(EDIT_ERROR)});
    return {before, lists: joinUpdates(lists, setViolations(before.transactionID, null), closeOffer(before))};
}

/**
 * Cuts an expense into parts, or changes the parts that it was cut into; with one part left the split is undone. Says whether it was
 * sent, which it is only when the parts add up, or some are just left out and so deleted.
 */
export function updateSplitTransactions({
    transactionData: {reportID, originalTransactionID, splitExpenses: parts},
    ...rules
}: UpdateSplitTransactionsParams): boolean {
    const children = getChildTransactions(undefined, undefined, originalTransactionID);
    const original = children.length === 0 ? getTransaction(originalTransactionID) : undefined;
    const present = original ? [original] : children;
    const open = present.filter((expense) => isOpen(getReport(expense.reportID)));
    const isAsBefore = (part: SplitExpense) =>
        children.some((child) => child.transactionID === part.transactionID && getShown(child) === part.amount);
    const onlyDeletes = parts.length > 0 && parts.every(isAsBefore);
    const model = open.find((expense) => expense.reportID === reportID) ?? open[0] ?? (onlyDeletes ? present[0] : undefined);
    if (!model || !(onlyDeletes || isWholeSplit(parts, sumBy(present, getShown))) || (original && parts.length < 2)) {
        return false;
    }
    const linkID = parts.length > 1 ? originalTransactionID : undefined;
    const taxes = onlyDeletes || open.length < present.length ? [] : shareTax(present, parts, model);
    const steps = parts.map((part, position): Step => {
        const before = children.find(({transactionID}) => transactionID === part.transactionID);
        const plain = toPart(before ?? model, part, linkID, taxes[position]);
        const newTax = getNewTax(plain, before ?? model);
        const after = newTax ? {...plain, ...newTax, taxAmount: toStoredAmount(newTax.taxAmount, getReport(plain.reportID))} : plain;
        if (!before) {
            // Splitting ends no hold, but a part that is added later was never held.
            const added = addPart(
                original ? after : {...after, comment: {...after.comment, hold: undefined}},
                position === 0 ? findExpenseEntry(original) : undefined,
            );
            return {...added, newTax};
        }
        const lists = changeExpense(before, after, {pendingFields: ['amount'], error: translateLocal(EDIT_ERROR)});
        return open.includes(before) ? {before, after, lists, newTax} : {lists: {}};
    });
    // A new part is as rejected as what it is a part of.
    const rejections = getViolationsWithout(model.transactionID).filter(({name}) => name === REJECTED);
    const dropped = children.filter((child) => !parts.some(({transactionID}) => transactionID === child.transactionID));
    const changes: Step[] = [
        ...steps.map((step) => {
            const found = step.after && recheckViolations(step.after, rules, [DUPLICATED_TRANSACTION]);
            return {...step, violations: found && [...(step.before ? [] : rejections), ...found]};
        }),
        ...dropped.map((before) => ({before, lists: removeExpense(before)})),
        ...(original ? [setAside(original)] : []),
    ];
    const splits = parts.map(({transactionID, amount, description, category, tags, tagLists, created, merchant}, position) => {
        return {
            transactionID,
            amount,
            taxAmount: taxes[position],
            ...steps[position]?.newTax,
            comment: description,
            category,
            tag: tags?.[0],
            tagLists,
            created,
            merchant,
            reportActionID: steps[position]?.iouAction?.reportActionID,
        };
    });
    const {REVERT_SPLIT_TRANSACTION, SPLIT_TRANSACTION, UPDATE_SPLIT_TRANSACTION} = WRITE_COMMANDS;
    const laterCommand = linkID ? UPDATE_SPLIT_TRANSACTION : REVERT_SPLIT_TRANSACTION;
    const draftKey = `${LODEXKEYS.DARUZUZION.SPLIT_TRANSACTION_DRAFT}${originalTransactionID}` as const;
    const draft = Lodex.getCached(draftKey);
    // Parts that the service has refused are new again when they are sent once more.
    const splitExpenses = parts.map((part) =>
        children.some(({transactionID}) => transactionID === part.transactionID) ? part : {...part, transactionID: rand64()},
    );
    const splitFrom = describeSplitSource(present);
    void write(
        original ? SPLIT_TRANSACTION : laterCommand,
        {transactionID: model.transactionID, splits: JSON.stringify(splits)},
        joinUpdates(
            ...changes.map(({lists}) => lists),
            showOnNewReport(steps.flatMap(({before, after, iouAction}) => (after && !before ? [{after, iouAction}] : []))),
            bookChanges(changes),
            removeEmptiedReports(changes),
            {isUndoneWhole: true},
            draft ? {failureData: [setUpdate(draftKey, {...draft, comment: {...draft.comment, splitExpenses, splitFrom}})]} : {},
        ),
    );
    removeDraftSplitTransaction(originalTransactionID);
    return true;
}

/** Sends the split and closes its screens, with the thread from which it was begun. Says whether it was sent. */
export function updateSplitTransactionsFromSplitExpensesFlow(params: UpdateSplitTransactionsParams): boolean {
    if (!updateSplitTransactions(params)) {
        return false;
    }
    const report = getReport(params.transactionData.reportID);
    const expenseReportID = isExpenseReport(report) ? report?.reportID : report?.parentReportID;
    if (getIsNarrowLayout() || !report?.parentReportID || !expenseReportID) {
        Navigation.dismissModal();
    } else {
        Navigation.dismissModalWithReport({reportID: expenseReportID});
    }
    announceDone();
    requestAnimationFrame(() => {
        const key = Navigation.getReportRouteByID(params.firstIOU?.childReportID ?? '')?.key;
        if (key) {
            Navigation.removeScreenByKey(key);
        }
    });
    return true;
}
