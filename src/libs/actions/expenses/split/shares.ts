import Lodex from '@lodex';
import type {ChangeOf} from '@lodex';
import {sumBy} from 'es-toolkit';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {splitShareAmount} from '@src/libs/expenses/splits/splitShareAmount';
import {getTransaction, getUpdatedTransaction} from '@src/libs/expenses/TransactionUtils';
import type {TransactionChanges} from '@src/libs/expenses/TransactionUtils';
import {getTagListNames} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {SPLIT_TRANSACTION_DRAFT, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

function mergeShares(transactionID: string, splitShares: ChangeOf<Transaction>['splitShares']) {
    void Lodex.merge(`${TRANSACTION_DRAFT}${transactionID}`, {splitShares});
}

/** Stores the share of a bill that the user typed for one person. */
export function setIndividualShare(transactionID: string, accountID: number, amount: number) {
    mergeShares(transactionID, {[accountID]: {amount, isModified: true}});
}

/** Spreads what the typed shares leave of a bill over the others. */
export function adjustRemainingSplitShares({transactionID, amount, currency, splitShares = {}}: Transaction) {
    const shares = Object.entries(splitShares).flatMap(([accountID, share]) => (share ? [{accountID, ...share}] : []));
    const untyped = shares.filter(({isModified}) => !isModified);
    const remainder = amount - sumBy(shares, (share) => (share.isModified ? (share.amount ?? 0) : 0));
    if (untyped.length === shares.length || remainder < 0) {
        return;
    }
    const shareAt = (position: number) => ({amount: splitShareAmount(untyped.length - 1, remainder, currency, position === 0)});
    mergeShares(transactionID, Object.fromEntries(untyped.map(({accountID}, position) => [accountID, shareAt(position)])));
}

/** Edits a split that is not yet sent, or a scanned bill whose details the user fills in. */
export function setDraftSplitTransaction(
    transactionID: string | undefined,
    splitDraft: Transaction | undefined,
    changes: TransactionChanges = {},
    policy?: Policy,
) {
    const transaction = splitDraft ?? getTransaction(transactionID);
    if (!transactionID || !transaction) {
        return;
    }
    const updated = getUpdatedTransaction({
        transaction,
        transactionChanges: changes,
        isFromExpenseReport: false,
        shouldUpdateReceiptState: false,
        policy,
    });
    // Tags that are left as they are go on by the lists of before
    const tagLists = splitDraft && changes.tag === undefined ? splitDraft.tagLists : getTagListNames(policy?.id);
    // Nothing is on its way to the service yet.
    void Lodex.set(`${SPLIT_TRANSACTION_DRAFT}${transactionID}`, {...updated, tagLists, pendingFields: transaction.pendingFields});
}
