/*
 * Turns one bill into what each person owes. `buildSplit` takes the payer out of the participants,
 * gets the chat, builds the shared record and hands its transaction ID to `buildShares`, which
 * makes an expense for each share other than 0 and joins their store updates. The splits then go
 * back into the shared record in a short form and, as JSON with their IDs, into the request
 * parameters. The caller passes `parameters` and `lodexData` on to the write. Completing a bill
 * later calls `buildShares` directly, with the record that is there already.
 */
import {omit, pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {PLAIN_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {splitShareAmount} from '@src/libs/expenses/splits/splitShareAmount';
import {getSmallestStep} from '@src/libs/formats/CurrencyUtils';
import {
    buildOptimisticIOUReportAction,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getParticipantAccountIDs,
    isOneOnOneChat,
    isPolicyExpenseChat,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates} from '@src/libs/server/API';
import {Parser} from '@src/libs/text/Parser';
import {describeTagLists} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import type {Split, SplitShares, Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {buildExpense, getExpenseParameters, getFlowDraft} from '../create/buildExpense';
import {getPerson} from '../create/expenseChat';
import {getMoneyRequestInformation} from '../create/getMoneyRequestInformation';
import {addExpense, addNewestEntry, within} from '../create/newRecords';
import type {ExpenseFields} from '../create/types';
import {getSplitChat} from './splitChat';

const getUserID = () => getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;

/** Whoever paid may be listed among those who share the bill, but owes nobody. */
export const withoutPayer = (participants: readonly TransactionParticipant[]) =>
    participants.filter((participant) => getPerson(participant).accountID !== getUserID());

/** What each of the others owes: the typed shares where they fit into the bill, or else even ones. */
function getAmounts(
    participants: readonly TransactionParticipant[],
    {amount, currency}: ExpenseFields,
    splitShares: SplitShares = {},
): number[] {
    const even = splitShareAmount(participants.length, amount, currency);
    // Only a missing share falls back to the even one. A typed 0 stays 0, so that person owes
    // nothing.
    const typed = participants.map((participant) => splitShares[getPerson(participant).accountID]?.amount ?? even);
    const rest = typed.reduce((left, share) => left - share, amount);
    // Every share and the payer's rest must have the sign of the bill or be 0. Of 1000, typed
    // shares of 700 and 200 leave 100 and are kept; 700 and 400 would leave -100, so all typed
    // shares give way to even ones, not just the last. For a refund of -1000, the shares must be
    // negative in the same way.
    const doFit = [...typed, rest].every((share) => Math.sign(share) === Math.sign(amount) || share === 0);
    return doFit ? typed : participants.map(() => even);
}

interface SharesParams {
    chatReport: Report;
    participants: readonly TransactionParticipant[];
    /** Of the whole bill, with the description as HTML. */
    fields: ExpenseFields;
    /**
     * Keyed by account ID. Without it, everybody gets the even share.
     */
    splitShares?: SplitShares;
    /**
     * Becomes the `originalTransactionID` of each share, which ties it to the bill.
     */
    sharedTransactionID: string;
}

/** One expense for each who owes a share, in their own chat with the user. A refusal leaves none: the error stands at the bill. */
export function buildShares({chatReport, participants, fields, splitShares, sharedTransactionID}: SharesParams) {
    const {amount, currency, created, merchant, comment, taxCode, taxAmount = 0, receipt} = fields;
    const coding = omit(pick(fields, PLAIN_FIELDS), ['attendees']);
    const amounts = getAmounts(participants, fields, splitShares);
    const step = getSmallestStep(currency);
    const shares = participants.map((participant, position) => {
        const share = amounts[position] ?? 0;
        const {accountID, login: email} = getPerson(participant);
        const isWorkspace = isPolicyExpenseChat(chatReport) && !accountID;
        // Whoever owes nothing stays in the list of splits but gets no expense, hence no IDs and
        // no store updates.
        if (share === 0) {
            return {split: {accountID, email, amount: share}, lodexData: {}};
        }
        // The bill's chat serves for a share only if it is the workspace's chat or the one-on-one
        // chat with this very person. In a group, no chat is passed on, since the debt belongs
        // between two people.
        const isOwnChat = isWorkspace || (isOneOnOneChat(chatReport) && getParticipantAccountIDs(chatReport).includes(accountID));
        // Only a workspace gets the coding and its part of the tax, rounded to the currency's
        // smallest step: with a step of 1, tax of 100 on 1000 gives a share of 333 the amount 33.
        const claimed = isWorkspace
            ? {...coding, taxCode, taxAmount: Math.round((taxAmount * share) / amount / step) * step}
            : {merchant, comment};
        const {ids, lodexData} = getMoneyRequestInformation({
            chat: isOwnChat ? {chatReport} : undefined,
            participantParams: {participant},
            transactionParams: {
                amount: share,
                currency,
                created,
                receipt,
                ...claimed,
                source: CONST.IOU.TYPE.SPLIT,
                originalTransactionID: sharedTransactionID,
            },
            errors: null,
        });
        return {split: {...ids, accountID, email, amount: share}, lodexData};
    });
    // The payer bears what is left after the others, so the splits add up to the bill exactly even
    // if the even shares were rounded: 1000 less twice 333 leaves 334.
    const own = {accountID: getUserID(), email: getCurrentUserEmail(), amount: amounts.reduce((left, share) => left - share, amount)};
    return {splits: [own, ...shares.map(({split}) => split)], lodexData: joinUpdates(...shares.map(({lodexData}) => lodexData))};
}

/** The shares as the bill's own record lists them. */
export const toStoredSplits = (splits: readonly Split[]) => splits.map(({accountID, email, amount}) => ({accountID, email, amount}));

export interface SplitParams {
    participants: readonly TransactionParticipant[];
    existingSplitChatReportID?: string;
    /** With the description as HTML. */
    fields: ExpenseFields;
    splitShares?: SplitShares;
    /**
     * Falls back to the draft of the current flow if it is undefined.
     */
    existingTransaction?: Transaction;
    policy?: Policy;
}

/** A split bill: its chat, its shared record with the entry that tells of it, and the shares. Without an amount nobody owes yet. */
export function buildSplit({
    existingSplitChatReportID,
    fields,
    splitShares,
    existingTransaction = getFlowDraft(),
    policy,
    ...params
}: SplitParams) {
    // The chat, the entry and the shares must all go by this same list, or the payer would turn up
    // as somebody who owes.
    const participants = withoutPayer(params.participants);
    const {chatReport, createdActionID, lodexData: chatData = {}} = getSplitChat(existingSplitChatReportID, participants);
    // Comes before the entry and the shares, as both refer to its transaction ID. Its own splits
    // can only be added once the shares exist.
    const bill = buildExpense(fields, {reportID: CONST.REPORT.SPLIT_REPORT_ID, policy, existingTransaction});
    const entry = buildOptimisticIOUReportAction({
        type: CONST.IOU.REPORT_ACTION_TYPE.SPLIT,
        amount: fields.amount,
        currency: fields.currency,
        comment: Parser.htmlToText(fields.comment ?? ''),
        participants: participants.map(getPerson),
        transactionID: bill.transactionID,
        isOwnPolicyExpenseChat: isPolicyExpenseChat(chatReport),
    });
    const shares = buildShares({chatReport, participants, fields, splitShares, sharedTransactionID: bill.transactionID});
    const transaction = {...bill, comment: {...bill.comment, splits: toStoredSplits(shares.splits)}};
    const errors = errorWithTranslationKey('iou.error.genericCreateFailureMessage');
    const lodexData: LodexData = within(
        chatData,
        joinUpdates(addExpense(transaction, errors), addNewestEntry(chatReport, entry, errors), shares.lodexData),
    );
    // The service gets the splits with the IDs made here, while the stored record keeps only
    // account, email and amount. `createdReportActionID` is undefined if the chat existed before.
    const parameters = {
        ...getExpenseParameters(fields, transaction),
        tagLists: describeTagLists(chatReport.policyID),
        description: fields.comment,
        splits: JSON.stringify(shares.splits),
        reportID: chatReport.reportID,
        reportActionID: entry.reportActionID,
        createdReportActionID: createdActionID,
        policyID: chatReport.policyID,
        chatType: chatReport.chatType,
    };
    return {chatReport, transaction, parameters, lodexData};
}
