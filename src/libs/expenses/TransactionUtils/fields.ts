import CONST from '@src/constants/CONST';
import {EXPENSE_REPORT, toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {withLocalDecimals} from '@src/libs/formats/withLocalDecimals';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils/categories';
import type {MaybeTransaction} from './kinds';

/** What an expense shows in each of its fields; an edited value wins over the one from before. */

/**
 * The amount as people read it. Expense reports and invoices store spending negative, so that money given back is negative here.
 * Everywhere else (IOU, no report, draft) it is stored as it reads.
 */
export function getAmount(
    transaction: MaybeTransaction,
    isFromExpenseReport = false,
    isUnreportedExpense = false,
    allowNegative = false,
    keepStoredSign = false,
): number {
    const stored = transaction?.modifiedAmount || (transaction?.amount ?? 0);
    if (keepStoredSign) {
        return stored;
    }
    if (isFromExpenseReport && !isUnreportedExpense) {
        return toStoredAmount(stored, EXPENSE_REPORT);
    }
    return allowNegative || isUnreportedExpense ? stored : Math.abs(stored);
}

export function getCurrency(transaction: MaybeTransaction): string {
    return transaction?.modifiedCurrency || transaction?.currency || CONST.CURRENCY.USD;
}

/** Lies over an expense whose first values are new: no earlier edit wins over them. */
export const NO_EDITS = {modifiedAmount: undefined, modifiedCurrency: undefined, modifiedCreated: undefined, modifiedMerchant: undefined};

/** Comment HTML. */
export function getDescription(transaction: MaybeTransaction): string {
    return transaction?.comment?.comment ?? '';
}

export function getFormattedCreated(transaction: MaybeTransaction, dateFormat: string = CONST.DATE.FNS_FORMAT_STRING): string {
    const created = transaction?.modifiedCreated || transaction?.created;
    return created ? DateUtils.formatWithUTCTimeZone(created, dateFormat) : '';
}

/** The tax as people read it, with the sign of the amount. */
export function getTaxAmount(transaction: MaybeTransaction, isFromExpenseReport = false): number {
    const stored = transaction?.taxAmount ?? 0;
    return isFromExpenseReport ? toStoredAmount(stored, EXPENSE_REPORT) : Math.abs(stored);
}

/** The merchant as it was saved. */
export function getStoredMerchant(transaction: MaybeTransaction): string {
    return transaction?.modifiedMerchant || transaction?.merchant || '';
}

/** The merchants that stand in until somebody or a scan names one. */
const NO_MERCHANTS = new Set<string>(['', CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, CONST.TRANSACTION.DEFAULT_MERCHANT]);

export function isPartialMerchant(merchant: string | undefined): boolean {
    return NO_MERCHANTS.has(merchant ?? '');
}

export function isMerchantMissing(transaction: MaybeTransaction): boolean {
    return isPartialMerchant(getStoredMerchant(transaction));
}

const DRIVE = /^[\d.,]+ (?:mi|km) @ /;

/** A merchant as it shows. That of a drive is known by its text, since the parts of a split one count no distance. */
export const formatMerchant = (merchant = ''): string => (DRIVE.test(merchant) ? withLocalDecimals(merchant) : merchant);

/** A scan that is still running and an expense nobody has named have no merchant to show. */
export function getMerchantToShow(transaction: MaybeTransaction): string {
    return isMerchantMissing(transaction) ? '' : formatMerchant(getStoredMerchant(transaction));
}

export function isAmountMissing(transaction: MaybeTransaction): boolean {
    return getAmount(transaction) === 0;
}

export function getCreated(transaction: MaybeTransaction): string {
    return transaction?.modifiedCreated || transaction?.created || '';
}

export function isCreatedMissing(transaction: MaybeTransaction): boolean {
    return !getCreated(transaction);
}

export function isTransactionDateInPastYear(transaction: MaybeTransaction): boolean {
    return !isCreatedMissing(transaction) && DateUtils.doesDateBelongToAPastYear(DateUtils.extractDate(getCreated(transaction)));
}

/** The day on which the bank posted a card's charge. */
export function getFormattedPostedDate(transaction: MaybeTransaction, dateFormat: string = CONST.DATE.FNS_FORMAT_STRING): string {
    // Banks send the day with or without its dashes.
    const day = /^(\d{4})-?(\d{2})-?(\d{2})/.exec(transaction?.posted ?? '');
    return day ? DateUtils.formatWithUTCTimeZone(day.slice(1).join('-'), dateFormat) : '';
}

export function getCategory(transaction: MaybeTransaction): string {
    return transaction?.category ?? '';
}

export {isCategoryMissing} from '@src/libs/workspaces/PolicyUtils/categories';

/** The levels of a tag, each still escaped: "East:10\:30" has two. */
export function getTagArrayFromName(tag: string): string[] {
    return tag.split(/(?<!\\):/);
}

/** The whole tag as it is stored, or one level of it. */
export function getTag(transaction: MaybeTransaction, tagIndex?: number): string {
    const tag = transaction?.tag ?? '';
    return tagIndex === undefined ? tag : (getTagArrayFromName(tag)[tagIndex] ?? '');
}

/** A stored tag as people read it: its levels with commas between them. */
export function formatTag(tag: string): string {
    return getTagArrayFromName(tag).filter(Boolean).map(getCleanedTagName).join(', ');
}

export function getTagForDisplay(transaction: MaybeTransaction, tagIndex?: number): string {
    return formatTag(getTag(transaction, tagIndex));
}

/** The stored tag with one level replaced. */
export function insertTagIntoTransactionTagsString(tag: string, levelTag: string, tagIndex: number): string {
    const levels = getTagArrayFromName(tag);
    levels[tagIndex] = levelTag;
    const lastUsed = levels.findLastIndex(Boolean);
    return levels.slice(0, lastUsed + 1).join(':');
}

export function getBillable(transaction: MaybeTransaction): boolean {
    return transaction?.billable ?? false;
}

export function getReimbursable(transaction: MaybeTransaction): boolean {
    return transaction?.reimbursable ?? true;
}

export function getTaxCode(transaction: MaybeTransaction): string {
    return transaction?.taxCode ?? '';
}

export function getMCCGroup(transaction: MaybeTransaction) {
    return transaction?.modifiedMCCGroup || transaction?.mccGroup;
}

export function getWaypoints(transaction: MaybeTransaction) {
    const modified = transaction?.modifiedWaypoints;
    return modified && Object.keys(modified).length > 0 ? modified : transaction?.comment?.waypoints;
}

export function getRateID(transaction: MaybeTransaction): string | undefined {
    return transaction?.comment?.customUnit?.customUnitRateID;
}

/** Whether a distance expense has the rate that holds outside workspaces. */
export function isCustomUnitRateIDForP2P(transaction: MaybeTransaction): boolean {
    return getRateID(transaction) === CONST.CUSTOM_UNITS.FAKE_P2P_ID;
}
