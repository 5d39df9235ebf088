/*
 * Changes single fields of an expense draft, nearly always by merging a small patch through
 * `mergeDraft`, so that fields left out of the patch stay as they are. A null in a patch removes
 * the field. The setters don't wait for the write and return nothing, so a caller can't tell from
 * them when it has landed. Where one choice affects others, more goes along: a currency touches
 * amount, tax and split shares, a category its tax, and a report the other drafts of the flow.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getCategoryTaxCodeAndAmount, getUsualTaxCode, isUnreported} from '@src/libs/expenses/TransactionUtils';
import {convertToBackendAmount, convertToFrontendAmountAsString} from '@src/libs/formats/CurrencyUtils';
import {getPolicy, getTagListNames} from '@src/libs/workspaces/PolicyUtils';
import type {PendingFields} from '@src/types/lodex/OfflineFeedback';
import type {Accountant, Attendee, Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {mergeDraft} from './mergeDraft';
import {resetSplitShares} from './participants';

/**
 * Used bare, this key reads all drafts at once; with an ID behind it, just one.
 */
const {TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

/**
 * Leaving out the last argument writes false, so a plain call also resets a flag that was set
 * before.
 */
export function setMoneyRequestAmount(transactionID: string, amount: number, currency: string, shouldShowOriginalAmount = false) {
    void mergeDraft(transactionID, {amount, currency, shouldShowOriginalAmount});
}

/** During an edit the choice stands beside the saved currency until the amount is saved. */
export function setDraftCurrency(transactionID: string, currency: string, isEditing = false) {
    void mergeDraft(transactionID, isEditing ? {modifiedCurrency: currency} : {currency});
}

/** What follows from the amount must fit the new currency's decimals and default tax. Only a tax rate that somebody has chosen stays. */
export function changeDraftCurrency(expense: Transaction, currency: string, policy: Policy | undefined) {
    const {transactionID} = expense;
    // Both codes come from the same expense with only the currency swapped, so `expense` must
    // still be in its state before the change.
    const [usualCode, newCode] = [expense, {...expense, currency}].map((one) => getUsualTaxCode(policy, one));
    // The amount is written out in the new currency's format and read back, which drops decimals
    // it doesn't have. No exchange rate is applied.
    const amount = convertToBackendAmount(Number(convertToFrontendAmountAsString(expense.amount, currency)));
    setMoneyRequestAmount(transactionID, amount, currency);
    setMoneyRequestTaxAmount(transactionID, null);
    // A code equal to the old default was not chosen by hand and goes if the default differs now:
    // "ten" gives way where the foreign default is "none", while "twenty" would stay.
    if (expense.taxCode === usualCode && usualCode !== newCode) {
        setMoneyRequestTaxRate(transactionID, null);
    }
    // The new amount and currency are passed separately because `expense` still holds the old
    // ones.
    resetSplitShares(expense, amount, currency);
}

export function setMoneyRequestCreated(transactionID: string, created: string, isDraft = true) {
    void mergeDraft(transactionID, {created}, isDraft);
}

export function setMoneyRequestMerchant(transactionID: string, merchant: string, isDraft = true) {
    void mergeDraft(transactionID, {merchant}, isDraft);
}

/** As it was typed; it becomes HTML when the expense is made. */
export function setMoneyRequestDescription(transactionID: string, description: string, isDraft = true) {
    void mergeDraft(transactionID, {comment: {comment: description.trim()}}, isDraft);
}

export function setDraftTag(transactionID: string, tag: string, policyID?: string) {
    void mergeDraft(transactionID, {tag, tagLists: getTagListNames(policyID)});
}

export function setMoneyRequestBillable(transactionID: string, billable: boolean) {
    void mergeDraft(transactionID, {billable});
}

export function setMoneyRequestReimbursable(transactionID: string, reimbursable: boolean) {
    void mergeDraft(transactionID, {reimbursable});
}

/**
 * Null removes the code, which leaves room for the default to be filled in later.
 */
export function setMoneyRequestTaxRate(transactionID: string, taxCode: string | null) {
    void mergeDraft(transactionID, {taxCode});
}

export function setMoneyRequestTaxAmount(transactionID: string, taxAmount: number | null) {
    void mergeDraft(transactionID, {taxAmount});
}

/** A category brings its tax along. Outside a workspace there is none. */
export function setMoneyRequestCategory(transactionID: string, category: string, policyID?: string) {
    if (!policyID) {
        void mergeDraft(transactionID, {category, taxCode: '', taxAmount: null});
        return;
    }
    const draft = Lodex.getCached(`${TRANSACTION_DRAFT}${transactionID}`);
    const {categoryTaxCode: taxCode, categoryTaxAmount: taxAmount} = getCategoryTaxCodeAndAmount(category, draft, getPolicy(policyID));
    // Code and amount are written together or not at all, so they can't disagree. The check
    // against undefined lets a tax of 0 through. For a category that brings no tax, the draft
    // keeps the one it had.
    void mergeDraft(transactionID, {category, ...(taxCode && taxAmount !== undefined ? {taxCode, taxAmount} : {})});
}

export function setDraftAttendees(transactionID: string, attendees: Attendee[], isDraft = true) {
    void mergeDraft(transactionID, {comment: {attendees}}, isDraft);
}

export function setDraftAccountant(transactionID: string, accountant: Accountant, isDraft = true) {
    void mergeDraft(transactionID, {accountant}, isDraft);
}

function setTransactionReport(transactionID: string, {reportID}: {reportID: string | undefined}, isDraft = true) {
    void mergeDraft(transactionID, {reportID}, isDraft);
}

/** The expenses of one flow go onto one report. Only those that are to be on none stay off it. */
export function setReportOfFlow(transactionID: string, reportID: string) {
    const others = reportID === CONST.REPORT.UNREPORTED_REPORT_ID ? [] : Object.values(Lodex.getCached(TRANSACTION_DRAFT) ?? {});
    const moving = others.flatMap((draft) => (draft && !isUnreported(draft) ? [draft.transactionID] : []));
    // The chosen expense moves even if it was on no report until now, and the set keeps it from
    // being written twice when it is also among the others.
    for (const id of new Set([transactionID, ...moving])) {
        setTransactionReport(id, {reportID});
    }
}

/** An empty source takes the receipt away. */
export function setMoneyRequestReceipt(transactionID: string, source: string, filename: string, isDraft = true, type = '') {
    // A merge would keep what an earlier receipt left behind, so its state and test drive mark are
    // cleared explicitly.
    const receipt = {source, filename, type, state: null, isTestDriveReceipt: null};
    void mergeDraft(transactionID, {receipt: source ? receipt : null, filename}, isDraft);
}

/** @public */
export function setMoneyRequestPendingFields(transactionID: string, pendingFields: PendingFields) {
    void mergeDraft(transactionID, {pendingFields});
}
