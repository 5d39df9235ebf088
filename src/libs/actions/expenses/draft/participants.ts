/*
 * Writes into a draft whom an expense is for and how a bill is split, all of it through
 * mergeDraft. The participant setters record whether the user or the app made the choice, and
 * return the merge so that callers can wait for it. The split functions start their merge without
 * waiting; resetSplitShares reads the present shares and hands their accounts to setSplitShares
 * for a new division.
 */
import {getMoneyRequestParticipantsFromReport} from '@src/libs/expenses/flow/getMoneyRequestParticipantsFromReport';
import {splitShareAmount} from '@src/libs/expenses/splits/splitShareAmount';
import {isDistanceRequest} from '@src/libs/expenses/TransactionUtils';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {SplitShares, Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {mergeDraft} from './mergeDraft';

/** The test drive chooses its own approver, so its confirmation offers no other. */
export function setMoneyRequestParticipants(
    transactionID: string,
    participants: TransactionParticipant[] = [],
    isTestDrive = false,
): Promise<void> {
    // Outside a test drive the key is left out altogether, so the merge keeps the draft's own
    // value.
    return mergeDraft(transactionID, {participants, participantsAutoAssigned: false, ...(isTestDrive && {isFromGlobalCreate: false})});
}

export function setMoneyRequestParticipantsFromReport(transactionID: string, report: Report | undefined): Promise<void> {
    return mergeDraft(transactionID, {participants: getMoneyRequestParticipantsFromReport(report), participantsAutoAssigned: true});
}

/** @public */
export async function setMultipleMoneyRequestParticipantsFromReport(
    transactionIDs: readonly string[],
    report: Report | undefined,
): Promise<void> {
    await Promise.all(transactionIDs.map((transactionID) => setMoneyRequestParticipantsFromReport(transactionID, report)));
}

/** Shares a bill evenly between the user and these accounts; whoever else had a share loses it. */
export function setSplitShares(transaction: Transaction | undefined, amount: number, currency: string, accountIDs: readonly number[]) {
    if (!transaction) {
        return;
    }
    // A distance without an amount has nothing to divide yet, so its shares are dropped. Other
    // expenses get shares even of zero.
    if (isDistanceRequest(transaction) && !amount) {
        void mergeDraft(transaction.transactionID, {splitShares: null});
        return;
    }
    const userID = getCurrentUserAccountID() ?? 0;
    // The set drops repeated accounts, and the filter drops the user, who is added once below. For
    // user 1, the accounts 1, 2, 2 and 3 leave 2 and 3.
    const others = new Set(accountIDs.filter((accountID) => accountID !== userID));
    // A merge keeps keys that it is not given, so earlier shares start as null and the loop
    // overwrites those that stay. With shares for 1, 2 and 4 and new accounts 2 and 3, user 1 ends
    // with shares for 1, 2 and 3 and a null for 4.
    const splitShares: SplitShares = Object.fromEntries(Object.keys(transaction.splitShares ?? {}).map((accountID) => [accountID, null]));
    for (const accountID of [userID, ...others]) {
        splitShares[accountID] = {amount: splitShareAmount(others.size, amount, currency, accountID === userID), isModified: false};
    }
    void mergeDraft(transaction.transactionID, {splitShares});
}

/** Shares a new amount evenly between those who have a share. */
export function resetSplitShares(
    transaction: Transaction | undefined,
    amount = transaction?.amount ?? 0,
    currency = transaction?.currency ?? '',
) {
    // A null share belongs to somebody who was taken out, so it does not count. Object keys are
    // text, hence the conversion.
    const accountIDs = Object.entries(transaction?.splitShares ?? {}).flatMap(([accountID, share]) => (share ? [Number(accountID)] : []));
    if (accountIDs.length > 0) {
        setSplitShares(transaction, amount, currency, accountIDs);
    }
}
