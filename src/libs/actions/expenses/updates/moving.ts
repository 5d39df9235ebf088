/*
 * Works out how an expense and its entry look once they are on another report, or on none.
 * `getMovedExpense` gives the new record, and `moveEntry` gives the updates that carry the entry
 * and its thread over; neither writes anything itself. Both read the old place from the expense
 * they are given, so they need it as it was before the move.
 */
import {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {findExpenseEntry, getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {
    getDefaultTaxCode,
    getSwitchesAfterMove,
    getTaxAfterMove,
    getUpdatedTransaction,
    isCustomUnitRateIDForP2P,
    isDistanceRequest,
    isTaxTracked,
} from '@src/libs/expenses/TransactionUtils';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {getReport, isExpenseReport, isSelfDM} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import {getUsualCategory} from '@src/libs/workspaces/CategoryUtils';
import {getDistanceRateCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getMovedTag} from '@src/libs/workspaces/TagOptionListUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {closeOffer} from './removal';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

/** A drive at the rate between people belongs to no workspace. In the one that it comes into it is worth what a drive there begins with. */
function followRates(expense: Transaction, policy: Policy): Transaction {
    const isForNobody = isDistanceRequest(expense) && isCustomUnitRateIDForP2P(expense);
    // The rate is undefined both for an expense that needs no new one and for a workspace without
    // a default rate. Either way the expense stays as it is.
    const {customUnitRateID} = (isForNobody && DistanceRequestUtils.getDefaultMileageRate(policy)) || {};
    if (!customUnitRateID) {
        return expense;
    }
    const customUnit = {...expense.comment?.customUnit, customUnitRateID};
    // The tax code is looked up with the new rate already in place, because it may depend on that
    // rate.
    const taxCode = isTaxTracked(policy, expense)
        ? getDefaultTaxCode(policy, {...expense, comment: {...expense.comment, customUnit}})
        : undefined;
    // The tax and converted amounts belonged to the old rate, so they are cleared. The new rate is
    // passed as a change, not set here, so that `getUpdatedTransaction` applies it.
    const transaction = {...expense, taxCode, taxAmount: undefined, convertedAmount: undefined};
    return getUpdatedTransaction({transaction, transactionChanges: {customUnitRateID}, isFromExpenseReport: true, policy});
}

/** An expense as it is stored on another report, or on none, where nobody holds it either. */
export function getMovedExpense(expense: Transaction, target: Report | undefined): Transaction {
    const {amount, modifiedAmount, convertedAmount, comment} = expense;
    const report = getReport(expense.reportID);
    // The inner call takes the amount out of the form that the old report stores, and the outer
    // one puts it into the form of the target.
    const restate = (stored: number) => toStoredAmount(toStoredAmount(stored, report), target);
    // Undefined for a target that is no expense report, which also rules out the switches and
    // rates of a workspace below.
    const policy = isExpenseReport(target) ? getPolicy(target?.policyID) : undefined;
    const {taxCode, taxAmount} = getTaxAfterMove(expense, getPolicy(report?.policyID), policy);
    const isFirstFiled = !report && isDistanceRequest(expense);
    // A category of its own wins. The usual one is filled in just for a drive that was on no
    // report.
    const category = expense.category || (isFirstFiled && getUsualCategory(policy, getDistanceRateCustomUnit(policy)));
    // From workspace A to B this is true, and within A it is false. From no report it is true as
    // well, since `report?.policyID` is undefined.
    const isNewThere = !!policy && policy.id !== report?.policyID;
    // A converted amount survives only between equal currencies: from no report to one in USD,
    // undefined differs from USD and it is dropped. The switches and the category are spread last
    // of these, so they replace what the expense had. A hold ends when the expense leaves for no
    // report.
    const moved = {
        ...expense,
        reportID: target?.reportID ?? CONST.REPORT.UNREPORTED_REPORT_ID,
        amount: restate(amount),
        modifiedAmount: modifiedAmount && restate(modifiedAmount),
        taxCode,
        taxAmount: taxAmount && restate(taxAmount),
        convertedAmount: convertedAmount && report?.currency === target?.currency ? restate(convertedAmount) : undefined,
        ...(isNewThere && getSwitchesAfterMove(expense, policy)),
        ...(category && {category}),
        // Nobody has handed it in before
        ...(target && !report?.statusNum && {inserted: getDBTime()}),
        tag: target && expense.tag ? getMovedTag(expense.tag, report?.policyID, target.policyID) : expense.tag,
        comment: target ? comment : {...comment, hold: undefined},
    };
    // Rates follow after the amounts are restated, and just in a new workspace. A policy is set
    // here for expense reports alone, which is why `followRates` can pass `isFromExpenseReport:
    // true`.
    return isNewThere ? followRates(moved, policy) : moved;
}

/** The entry of an expense goes along with its thread, to a report or to the user's own chat. */
export function moveEntry(expense: Transaction, place: Report): LodexData {
    const entry = findExpenseEntry(expense);
    if (!entry) {
        return {};
    }
    const {reportActionID, childReportID, originalMessage} = entry;
    const [fromKey, toKey] = [`${REPORT_ACTIONS}${getMoneyRequestActionsReportID(expense)}`, `${REPORT_ACTIONS}${place.reportID}`] as const;
    // In the user's own chat the entry is a tracking one without a report. The explicit undefined
    // overrides the old `IOUReportID` when this is spread over the message.
    const link = isSelfDM(place) ? {type: TRACK, IOUReportID: undefined} : {type: CREATE, IOUReportID: place.reportID};
    const moved = {
        ...entry,
        reportID: entry.reportID && place.reportID,
        originalMessage: {...originalMessage, ...link},
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE,
    };
    // The entry keeps its ID, leaving the old list and joining the new one. A refusal removes the
    // whole copy at the new place, which is why `failureData` is replaced there. The thread is
    // pointed to its new parent if this client has it.
    return joinUpdates(
        {isUndoneWhole: true},
        closeOffer(expense),
        optimisticMerge(fromKey, {[reportActionID]: null}),
        {...optimisticMerge(toKey, {[reportActionID]: moved}), failureData: [mergeUpdate(toKey, {[reportActionID]: null})]},
        getReport(childReportID)
            ? optimisticMerge(`${REPORT}${childReportID}`, {parentReportID: place.reportID, policyID: place.policyID})
            : {},
    );
}
