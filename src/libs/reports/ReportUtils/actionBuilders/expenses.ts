/*
 * Describes an edit of an expense as pairs of old and new values, and also builds the entry for a
 * receipt that was detached. The edit's payload is filled in steps from the old transaction, the
 * requested changes and the policy, and each step runs only if its fields were touched. Order
 * matters, because the last step, for distance and rate edits, overwrites amounts that an earlier
 * one may have set. Both builders sign the entry with the current person.
 */
import CONST from '@src/constants/CONST';
import {EXPENSE_FIELDS, PLAIN_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import {
    getAmount,
    getCurrency,
    getFormattedCreated,
    getPlainFields,
    getStoredMerchant,
    toEntryValue,
} from '@src/libs/expenses/TransactionUtils';
import type {TransactionChanges} from '@src/libs/expenses/TransactionUtils';
import type {OriginalMessageModifiedExpense} from '@src/types/lodex/reports/OriginalMessage';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {build, comment, currentPersonOrID, strong} from './parts';

const {TYPE} = CONST.REPORT.ACTIONS;

export type {TransactionChanges};

/**
 * old and updated are the transaction before and after the edit. changes marks a field as edited
 * by having its key, whatever the value.
 */
interface ExpenseEdit {
    old: Transaction | undefined;
    changes: TransactionChanges;
    updated: Transaction | undefined;
    policy: Policy | undefined;
    isFromExpenseReport: boolean;
    allowNegative: boolean;
}

function getModifiedExpensePayload(edit: ExpenseEdit): OriginalMessageModifiedExpense {
    const {old, changes, updated, policy, isFromExpenseReport, allowNegative} = edit;
    const payload: OriginalMessageModifiedExpense = {};
    // Checks for the key and not for a value, so a field cleared to an empty string or undefined
    // still counts as an edit.
    const has = (field: keyof TransactionChanges) => field in changes;
    const hasNewMoney = has('amount') || has('currency');
    const oldFields = getPlainFields(old);
    // EXPENSE_FIELDS names the two payload keys for each field. Both values pass through the same
    // conversion, so old and new stay comparable.
    for (const field of PLAIN_FIELDS.filter(has)) {
        const {before, now} = EXPENSE_FIELDS[field];
        Object.assign(payload, {[before]: toEntryValue(field, oldFields[field]), [now]: toEntryValue(field, changes[field])});
    }
    if (has('created')) {
        Object.assign(payload, {oldCreated: getFormattedCreated(old), created: changes.created});
    }
    // Amount and currency are recorded together even if one of them changed. With changes of
    // {currency: 'EUR', oldAmount: 500}, amount falls back to 500 and currency is EUR.
    if (hasNewMoney) {
        payload.oldAmount = getAmount(old, isFromExpenseReport, false, allowNegative);
        payload.amount = changes.amount ?? changes.oldAmount;
        payload.oldCurrency = getCurrency(old);
        payload.currency = changes.currency ?? changes.oldCurrency;
    }
    // Stores the value of the tax rate and not its code. A missing policy or an unknown code gives
    // an empty string. A new amount or currency takes precedence and leaves the tax out of the
    // payload.
    if (has('taxCode') && !hasNewMoney) {
        const taxes = policy?.taxRates?.taxes;
        payload.oldTaxRate = taxes?.[old?.taxCode ?? '']?.value ?? '';
        payload.taxRate = taxes?.[changes.taxCode ?? '']?.value ?? '';
    }
    // Lowest in precedence: a tax amount is reported just when neither money nor tax code changed,
    // so a tax amount sent along with those does not show up as an edit of its own.
    if (has('taxAmount') && !hasNewMoney && !has('taxCode')) {
        Object.assign(payload, {oldTaxAmount: Math.abs(old?.taxAmount ?? 0), taxAmount: changes.taxAmount, currency: getCurrency(old)});
    }
    const customUnit = updated?.comment?.customUnit;
    // A new rate or distance changes the amount indirectly, so the new figures come from the
    // updated transaction and not from changes. The block is skipped if that transaction has no
    // rate ID or a zero quantity. A modifiedAmount of -1500 is stored as 1500, and a missing one
    // as 0.
    if ((has('customUnitRateID') && customUnit?.customUnitRateID) || (has('distance') && customUnit?.quantity)) {
        payload.oldAmount = getAmount(old, isFromExpenseReport, false, true);
        payload.oldCurrency = getCurrency(old);
        payload.oldMerchant = getStoredMerchant(old);
        payload.amount = Math.abs(updated?.modifiedAmount || 0);
        payload.currency = updated?.modifiedCurrency ?? CONST.CURRENCY.USD;
        payload.merchant = updated?.modifiedMerchant;
    }
    return payload;
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticModifiedExpenseReportAction(
    transactionThread: Report | undefined,
    oldTransaction: Transaction | undefined,
    transactionChanges: TransactionChanges,
    isFromExpenseReport: boolean,
    policy: Policy | undefined,
    updatedTransaction?: Transaction,
    allowNegative = false,
): ReportAction<'MODIFIEDEXPENSE'> {
    // The visible message is just the word "You"; what was edited sits in originalMessage.
    return build(TYPE.MODIFIED_EXPENSE, [strong('You')], {
        reportID: transactionThread?.reportID,
        person: currentPersonOrID(),
        originalMessage: getModifiedExpensePayload({
            old: oldTransaction,
            changes: transactionChanges,
            updated: updatedTransaction,
            policy,
            isFromExpenseReport,
            allowNegative,
        }),
        isAttachmentOnly: false,
    });
}

/**
 * The merchant appears both in the sentence and in the payload; when it is left out, both use the
 * constant for a partial transaction.
 */
export function buildOptimisticDetachReceipt(
    reportID: string | undefined,
    transactionID: string,
    merchant: string = CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
): ReportAction<'MANAGERDETACHRECEIPT'> {
    return build(TYPE.MANAGER_DETACH_RECEIPT, [{...comment(`detached a receipt from expense '${merchant}'`), whisperedTo: []}], {
        reportID,
        person: currentPersonOrID(),
        originalMessage: {transactionID, merchant},
        isAttachmentOnly: false,
    });
}
