import {isEqual, pick, uniq} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {PLAIN_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import {withBooking} from '@src/libs/expenses/receipts/withBooking';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {
    calculateTaxAmount,
    getAmount,
    getCurrency,
    getFormattedCreated,
    getPlainFields,
    getStoredMerchant,
    getSwitchesAfterMove,
    getTaxAfterMove,
    getTaxOfAmount,
    isCardTransaction,
    isDistanceRequest,
    isMerchantMissing,
    isTaxTracked,
    NO_EDITS,
    SWITCH_FIELDS,
    withPlainFields,
} from '@src/libs/expenses/TransactionUtils';
import {convertToBackendAmount} from '@src/libs/formats/CurrencyUtils';
import {getReport, isBoundToWorkspace, isExpenseReport, isIOUReport} from '@src/libs/reports/ReportUtils';
import {getFixedReimbursable, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {MergeTransaction} from '@src/types/lodex/expenses/MergeTransaction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** In the order in which they are asked for. */
const MERGE_FIELDS = uniq(['amount', 'merchant', 'created', ...PLAIN_FIELDS, 'reportID'] as const);

export type MergeField = (typeof MERGE_FIELDS)[number];

/** An expense's values as a merge draft holds them: the amount as people read it. */
export function getMergeValues(expense: Transaction) {
    return {
        ...getPlainFields(expense),
        amount: toStoredAmount(getAmount(expense, false, false, true), getReport(expense.reportID)),
        currency: getCurrency(expense),
        merchant: isMerchantMissing(expense) ? '' : getStoredMerchant(expense),
        created: getFormattedCreated(expense),
        reportID: expense.reportID ?? CONST.REPORT.UNREPORTED_REPORT_ID,
    };
}

const getDraftFields = (field: MergeField): Array<MergeField | 'currency'> => (field === 'amount' ? [field, 'currency'] : [field]);
const getShownChoice = (expense: Transaction, field: MergeField) => pick(getMergeValues(expense), getDraftFields(field));

/** What goes into the draft when a field is taken from this expense. An amount comes with its currency, and a category with its tax rate. */
export function getMergeChoice(expense: Transaction, field: MergeField): MergeTransaction {
    return {...getShownChoice(expense, field), ...(field === 'category' && {taxCode: expense.taxCode ?? ''})};
}

/** What a bank has reported, or what follows from a way and a rate, is not for choosing. Nobody owes somebody what the company has paid. */
function getFixedFields(target: Transaction, source: Transaction): MergeField[] {
    if (isCardTransaction(target)) {
        const staysThere = isBoundToWorkspace(target) || (!!target.managedCard && isIOUReport(source.reportID));
        return ['amount', 'created', 'reimbursable', ...(staysThere ? (['reportID'] as const) : [])];
    }
    const [policy, otherPolicy] = [target, source].map(({reportID}) => getPolicy(getReport(reportID)?.policyID));
    // Where a workspace says what is paid back, nothing becomes an exception
    const isRuled = policy === otherPolicy && getFixedReimbursable(policy) === getPlainFields(target).reimbursable;
    const ruled: MergeField[] = isRuled ? ['reimbursable'] : [];
    return isDistanceRequest(target) ? ['amount', 'merchant', ...ruled] : ruled;
}

/** The fields in which both expenses say something different, and the values of all others. */
export function getMergeConflicts(target: Transaction, source: Transaction) {
    const conflictFields: MergeField[] = [];
    const mergeableData: MergeTransaction = {};
    for (const field of MERGE_FIELDS) {
        const isBlank = (expense: Transaction) => ['', 0, []].some((blank) => isEqual(getMergeValues(expense)[field], blank));
        const [own, other] = [getMergeChoice(target, field), getMergeChoice(source, field)];
        const isSame = isEqual(getShownChoice(target, field), getShownChoice(source, field));
        if (getFixedFields(target, source).includes(field) || isBlank(source) || isSame) {
            Object.assign(mergeableData, own);
        } else if (isBlank(target)) {
            Object.assign(mergeableData, other);
        } else {
            conflictFields.push(field);
        }
    }
    return {conflictFields, mergeableData};
}

/** The target's rate stays, and its tax follows the amount, unless another one has come with the category. */
function getMergedTax(target: Transaction, taxCode: string | undefined, to: Policy | undefined, amount: number, currency: string) {
    const percentage = taxCode !== target.taxCode && !isDistanceRequest(target) && to?.taxRates?.taxes[taxCode ?? '']?.value;
    return percentage && isTaxTracked(to, target)
        ? {taxCode, taxAmount: convertToBackendAmount(calculateTaxAmount(percentage, amount, currency))}
        : {taxCode: target.taxCode, taxAmount: getTaxOfAmount(target, amount, currency)};
}

/** The target as it will be stored after the merge; what the draft does not say stays as it is. */
export function buildMergedTransactionPreview(target: Transaction, draft: MergeTransaction): Transaction {
    const own = getMergeValues(target);
    const values = {...own, ...draft};
    const {amount, currency, merchant, created, reportID} = values;
    const report = getReport(reportID);
    const stored = toStoredAmount(amount, report);
    const [from, to] = [target.reportID, reportID].map((id) => getPolicy(getReport(id)?.policyID));
    const ruled = to && isExpenseReport(report) ? getSwitchesAfterMove({...target, ...pick(values, SWITCH_FIELDS)}, to) : values;
    // Where a workspace says what is paid back or billable, only the exceptions that it had stay
    const exceptions = SWITCH_FIELDS.filter((field) => from === to && values[field] === own[field]);
    const receipt = withBooking(draft.receipt ?? target.receipt, target.receipt);
    return {
        ...withPlainFields(target, {...values, ...ruled, ...pick(values, exceptions)}),
        ...NO_EDITS,
        reportID,
        amount: stored,
        currency,
        merchant: merchant || CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
        created,
        ...getMergedTax({...target, ...getTaxAfterMove(target, from, to)}, draft.taxCode, to, stored, currency),
        receipt,
        filename: receipt?.filename,
    };
}

/** Whether a draft holds this expense's value of a field. */
export function isMergeChoice(draft: MergeTransaction | undefined, expense: Transaction, field: MergeField): boolean {
    return isEqual(pick(draft ?? {}, getDraftFields(field)), getShownChoice(expense, field));
}

/** Whether a draft says of every field in which the two expenses disagree which of both values stays. */
export const isMergeDecided = (draft: MergeTransaction | undefined, target: Transaction, source: Transaction): boolean =>
    getMergeConflicts(target, source).conflictFields.every((field) =>
        [target, source].some((expense) => isMergeChoice(draft, expense, field)),
    );
