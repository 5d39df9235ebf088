import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {isExpenseReport, isFinishedReport} from '@src/libs/reports/ReportUtils/kinds';
import {getDetailsOfAccount, getReportOrDraftReport} from '@src/libs/reports/ReportUtils/store';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Attendee, Transaction} from '@src/types/lodex/expenses/Transaction';
import {getCurrency, getRateID, getStoredMerchant, isAmountMissing, isCreatedMissing, isMerchantMissing} from './fields';
import {hasReceipt, isDistanceRequest, isFetchingRoute, isReceiptBeingScanned} from './kinds';
import type {MaybeTransaction} from './kinds';
import {getTransaction, isUnreported} from './records';

/** What is known of an expense only together with its report, its workspace or the expense it came from. */

const getPolicyOf = (transaction: MaybeTransaction) => getPolicy(getReportOrDraftReport(transaction?.reportID)?.policyID);

/** A drive on no report names no workspace, only a rate of one. */
function getPolicyOfRate(transaction: MaybeTransaction) {
    const customUnitRateID = getRateID(transaction);
    const policies = Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY) ?? {});
    return policies.find((policy) => DistanceRequestUtils.getRateByCustomUnitRateID({policy, customUnitRateID}));
}

export function isUnreportedAndHasInvalidDistanceRateTransaction(transaction: MaybeTransaction, policy?: Policy | null): boolean {
    if (!transaction || !isDistanceRequest(transaction)) {
        return false;
    }
    const isOnNoReport = isUnreported(transaction) || transaction.reportID === CONST.REPORT.SPLIT_REPORT_ID;
    return isOnNoReport && DistanceRequestUtils.getRate({transaction, policy: policy ?? getPolicyOfRate(transaction)}).rate === undefined;
}

/** The merchant as it shows. Of a drive that names no price yet, it is the way and the rate by which it would be priced now. */
export function getMerchant(transaction: MaybeTransaction, givenPolicy?: Policy | null): string {
    const isUnpriced = isDistanceRequest(transaction) && !DistanceRequestUtils.getOwnRate(transaction);
    const policy = isUnpriced ? (givenPolicy ?? getPolicyOf(transaction)) : undefined;
    const {rate, unit} = policy?.customUnits ? DistanceRequestUtils.getRate({transaction, policy}) : {};
    if (rate === undefined) {
        return getStoredMerchant(transaction);
    }
    const distance = DistanceRequestUtils.getDistanceInMeters(transaction, unit);
    const isKnown = distance > 0 || !isFetchingRoute(transaction);
    return DistanceRequestUtils.getDistanceMerchant(isKnown, distance, unit, rate, getCurrency(transaction));
}

export function getDistanceInMeters(...parameters: Parameters<typeof DistanceRequestUtils.getDistanceInMeters>): number {
    return DistanceRequestUtils.getDistanceInMeters(...parameters);
}

export function personToAttendee(person: PersonalDetails | null | undefined): Attendee | undefined {
    if (!person?.login) {
        return undefined;
    }
    const {login, accountID} = person;
    const displayName = person.displayName || login;
    const avatarUrl = person.avatarThumbnail ?? (typeof person.avatar === 'string' ? person.avatar : '');
    return {email: login, login, displayName, accountID, text: displayName, searchText: displayName, avatarUrl, selected: true};
}

function getReportOwnerAsAttendee(transaction: MaybeTransaction): Attendee | undefined {
    return personToAttendee(getDetailsOfAccount(getReportOrDraftReport(transaction?.reportID)?.ownerAccountID));
}

/** Who was present; whoever submits the expense, where nobody is named. */
export function getAttendees(transaction: MaybeTransaction): Attendee[] {
    const attendees = transaction?.comment?.attendees ?? [];
    const owner = attendees.length === 0 ? getReportOwnerAsAttendee(transaction) : undefined;
    return owner ? [owner] : attendees;
}

/** Amount and date are always needed; a merchant only by a workspace. */
export function areRequiredFieldsEmpty(
    transaction: MaybeTransaction,
    report: Report | undefined = getReportOrDraftReport(transaction?.reportID),
): boolean {
    const isForWorkspace = isExpenseReport(report) || !!transaction?.participants?.some(({isPolicyExpenseChat}) => isPolicyExpenseChat);
    return isAmountMissing(transaction) || isCreatedMissing(transaction) || (isForWorkspace && isMerchantMissing(transaction));
}

/** Whether the scan of a receipt is over and left something out that the expense needs. */
export function hasMissingScanFields(transaction: MaybeTransaction, report?: Report): boolean {
    const isOver = hasReceipt(transaction) && !isReceiptBeingScanned(transaction);
    return isOver && !isDistanceRequest(transaction) && areRequiredFieldsEmpty(transaction, report);
}

/** Those that may still be changed. What is on a closed report is as final as what has been approved. */
export const removeSettledAndApprovedTransactions = (transactions: readonly MaybeTransaction[]): Transaction[] =>
    transactions.flatMap((transaction) => (transaction && !isFinishedReport(transaction.reportID) ? [transaction] : []));

const isPartOfSplit = (transaction: MaybeTransaction) =>
    !!transaction?.comment?.originalTransactionID && transaction.comment.source === CONST.IOU.TYPE.SPLIT;
const hasShares = (transaction: MaybeTransaction) => !!transaction?.comment?.splits?.length;

/** Whether an expense is one of the parts that another was cut into, rather than somebody's share of a bill. */
export function isExpenseSplit(
    transaction: MaybeTransaction,
    originalTransaction: MaybeTransaction = getTransaction(transaction?.comment?.originalTransactionID),
): boolean {
    return isPartOfSplit(transaction) && !hasShares(originalTransaction);
}

export function getOriginalTransactionWithSplitInfo(
    transaction: Transaction | undefined,
    source: Transaction | undefined = getTransaction(transaction?.comment?.originalTransactionID),
) {
    if (!hasShares(transaction) && !isPartOfSplit(transaction)) {
        return {isBillSplit: false, isExpenseSplit: false, originalTransaction: transaction};
    }
    const isBillSplit = hasShares(transaction) || hasShares(source);
    return {isBillSplit, isExpenseSplit: !isBillSplit, originalTransaction: source ?? transaction};
}
