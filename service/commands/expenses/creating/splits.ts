/*
 * Divides one bill between its payer and others, who may be people in a chat or the workspace
 * itself. A bill sent with its amount is shared at once through splitBill; one whose amount is
 * still 0 is kept with its sharers listed and is shared out later through completeBill. Both ways
 * end in shareOut, which stores the bill with the full list and files an expense for each of the
 * others who owes something. The payer's part is not carried along as a share but worked out there
 * as what is left.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {ExpenseRecords, SplitExpense} from '@src/types/commands/expenses';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {ALREADY_EXISTS, refuse} from '../../../access';
import {inheritLostTags, loginOf, ownExpenseOf, roundIn, smallestStep} from '../../../books';
import {chatBetween, newID} from '../../../chats/chats';
import type {Answer, Call, CallOf} from '../../../Command';
import {listOf, mergeUpdate, textOf} from '../../../store/records';
import {NO_ROUTE} from '../../../routes';
import {billNote, chatOfBill, keepBill, peopleOf} from './bills';
import {addEntry, expenseEntry, expenseWording, fileExpense, type Filer, type SentIDs} from './filing';
import {accountNamed, chatWith, isOwnWorkspaceChat, namedChat, openChat, type Place} from './places';
import {plainFieldsOf} from '../plainFields';
import {amountIn, readExpense, readTypedFields} from './readExpense';
import {advanceIfSubmitted, workspaceOf} from './request';
import {entryOfExpense} from './tracked';

const {REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {CHAT_TYPE, SPLIT_REPORT_ID} = CONST.REPORT;
const {SPLIT} = CONST.IOU.REPORT_ACTION_TYPE;
/** Stands for the workspace among those who share a bill. */
const WORKSPACE = 0;

/** What one of the others owes. */
interface Share {
    accountID: number;
    amount: number;
    /**
     * Gives the ID that the client sent for this share under a field name, so that several shares
     * in one call don't mix up their IDs.
     */
    ids: SentIDs<keyof ExpenseRecords | 'transactionID'>;
}

/** The shares of the others. All that were sent, the payer's too, must add up to the amount that was sent. */
function readShares(call: Call<'amount' | 'splits'>): Share[] {
    const total = amountIn(call.text('amount'));
    // An entry with neither an email nor an account ID stands for the workspace.
    const all = listOf(call.json('splits')).map((sent) => ({
        accountID: sent.email || sent.accountID ? accountNamed(call, textOf(sent.email), Number(sent.accountID)) : WORKSPACE,
        amount: amountIn(sent.amount),
        ids: (name: string) => textOf(sent[name]),
    }));
    // The payer's own entry counts in the checks below but is dropped from the result, since
    // shareOut works it out anew.
    const others = all.filter(({accountID}) => accountID !== call.accountID);
    // For a bill of 100, shares of 40, 30 and 30 pass, while 40, 30 and 20 don't. The test for
    // negative amounts is needed beside the sum, as 120 and -20 also make 100. A share of 0 is
    // allowed.
    const isSound = all.reduce((sum, {amount}) => sum + amount, 0) === total && all.every(({amount}) => amount >= 0);
    // A set drops repeated IDs, so a smaller size means that somebody, or the workspace, was
    // listed twice. A bill with nobody but the payer is refused too.
    if (!isSound || others.length === 0 || new Set(all.map(({accountID}) => accountID)).size < all.length) {
        refuse('The shares do not add up to the bill');
    }
    return others;
}

/**
 * Settles where the bill is shown. In a named chat each sharer must be a participant, and the
 * workspace may share only in the caller's own workspace chat. Without a named chat the workspace
 * can't share at all, so the list of people below holds real accounts only.
 */
function chatOfSplit(call: Call<'createdReportActionID' | 'reportID'>, shares: Share[]): Place {
    const {service, accountID, text} = call;
    const named = namedChat(call, text('reportID'));
    const canShare = ({accountID: sharer}: Share) =>
        sharer === WORKSPACE ? !!named && isOwnWorkspaceChat(call, named) : !named || !!named.participants?.[sharer];
    if (!shares.every(canShare)) {
        refuse('Only those in the chat can share a bill');
    }
    if (named) {
        return {chat: named, lodexData: []};
    }
    const people = [accountID, ...shares.map((share) => share.accountID)];
    const wanted = {reportID: text('reportID'), people, createdActionID: text('createdReportActionID')};
    // The payer counts among the people: with one other there are two, and the chat they already
    // have can be used. From three on, no existing chat is looked for and a group is asked for.
    return people.length > 2
        ? openChat(call, undefined, {...wanted, fields: {chatType: CHAT_TYPE.GROUP, reportName: ''}})
        : openChat(call, chatBetween(service.world, people), wanted);
}

/** Gives each of the others an expense of their share, and keeps the bill with all shares listed. */
function shareOut(filer: Filer, chat: Report, bill: Transaction, shares: Share[]): LodexUpdate[] {
    const {world} = filer.service;
    const {currency, created, inserted, taxCode, taxAmount = 0, receipt, filename} = bill;
    // The description and merchant go to every share, while the remaining coding goes to the
    // workspace's share alone. The attendees are taken out so that they reach neither.
    const {merchant, comment: description, attendees: _ofBill, ...coding} = plainFieldsOf(bill);
    // Of a bill of 1000 with two others at 300 each, 400 stays with the payer. Rounding
    // differences end up here too, so the listed splits add up to the bill exactly.
    const rest = shares.reduce((left, {amount}) => left - amount, bill.amount);
    const splits = [{accountID: filer.accountID, amount: rest}, ...shares].map(({accountID, amount}) => ({
        accountID,
        email: loginOf(world, accountID),
        amount,
    }));
    // The stored list also names those who owe 0. For a bill without an amount yet, othersOf reads
    // the sharers back from it.
    keepBill(filer, chat, {...bill, comment: {...bill.comment, splits}});
    const comment = {
        comment: description,
        attendees: [],
        source: CONST.IOU.TYPE.SPLIT,
        originalTransactionID: bill.transactionID,
    };
    // Somebody who owes 0 gets no expense. While the bill's amount is 0 so are the shares, which
    // also keeps the tax calculation below from dividing by 0.
    return shares
        .filter(({amount}) => amount > 0)
        .flatMap(({accountID, amount, ids}) => {
            const place = accountID === WORKSPACE ? {chat, lodexData: []} : chatWith(filer, accountID, ids);
            // Only the workspace's share carries coding and tax, the tax in proportion: with 200
            // tax on a bill of 1000, a share of 300 gets 60. For a person this is false, and
            // spreading false adds nothing.
            const claimed = accountID === WORKSPACE && {
                ...coding,
                taxCode,
                taxAmount: roundIn(currency, (taxAmount * amount) / bill.amount),
            };
            const transactionID = ids('transactionID') || newID();
            if (claimed) {
                inheritLostTags(filer, chat.policyID, bill.transactionID, transactionID);
            }
            const kept = {currency, created, inserted, merchant, comment, receipt, filename};
            // The claimed fields are spread last, so they win over the defaults before them.
            const share = {transactionID, amount, ...kept, reimbursable: true, ...claimed};
            advanceIfSubmitted(filer, fileExpense(filer, place.chat, share, ids));
            return place.lodexData;
        });
}

/** Even shares that the currency can show; the payer takes what is left. */
function evenShares(bill: Transaction, accountIDs: number[]): Share[] {
    const step = smallestStep(bill.currency);
    // Rounds down to whole steps, so the others together can't owe more than the bill. 1000 among
    // the payer and two others gives 333 each with a step of 1, leaving 334 to the payer; with a
    // step of 100 it gives 300 each and leaves 400.
    const amount = Math.floor(bill.amount / step / (accountIDs.length + 1)) * step;
    return accountIDs.map((accountID) => ({accountID, amount, ids: () => ''}));
}

export function splitBill(call: Call<keyof SplitExpense>): Answer {
    const {service, change, accountID, text} = call;
    const sent = readShares(call);
    const {chat, lodexData} = chatOfSplit(call, sent);
    // The workspace's rules are read only if the chat is the payer's own workspace chat. The fixed
    // report ID marks the bill as a split, not as an expense on a report.
    const bill = {...readExpense(call, isOwnWorkspaceChat(call, chat) ? workspaceOf(chat) : undefined), reportID: SPLIT_REPORT_ID};
    const {transactionID, errorFields} = bill;
    if (errorFields) {
        // Nobody can be told their share of a drive without a way.
        refuse({message: NO_ROUTE, lodexData: [mergeUpdate(`${TRANSACTION}${transactionID}`, {errorFields})]});
    }
    change.claimIDs(transactionID);
    if (
        service.world.vault.read('service', billNote(transactionID)) ||
        peopleOf(chat).some((id) => ownExpenseOf(service.world, id, transactionID))
    ) {
        refuse(ALREADY_EXISTS);
    }
    // The check above finds this note when the same bill is sent again.
    change.note(billNote(transactionID), {chatID: chat.reportID, payerID: accountID});
    const others = sent.map((share) => share.accountID);
    // The workspace has no account, so it is left out of the participants although it stays among
    // the sharers.
    const participantAccountIDs = [accountID, ...others.filter((id) => id !== WORKSPACE)];
    addEntry(call, chat.reportID, expenseEntry(call, SPLIT, bill, text('reportActionID'), {participantAccountIDs}));
    // A drive that was split offline has its amount only now.
    const shares = amountIn(text('amount')) === 0 ? evenShares(bill, others) : sent;
    // readShares compared the shares with the amount that was sent, but the bill has the amount
    // that readExpense came to. If that is smaller, the payer would be left with less than
    // nothing.
    if (shares.reduce((sum, {amount}) => sum + amount, 0) > bill.amount) {
        refuse('The shares do not add up to the bill');
    }
    return {lodexData: [...lodexData, ...shareOut(call, chat, bill, shares)]};
}

/**
 * The filer has to be the payer, as theirs is the entry left out here and the one that shareOut
 * gives the rest to.
 */
const othersOf = ({accountID}: Filer, bill: Transaction) =>
    (bill.comment?.splits ?? []).map((split) => split.accountID ?? WORKSPACE).filter((id) => id !== accountID);

/** Shares a bill whose amount has become known; evenly, unless the shares are given. */
export function completeBill(
    filer: Filer,
    chat: Report,
    bill: Transaction,
    shares = evenShares(bill, othersOf(filer, bill)),
): LodexUpdate[] {
    // The chat's entry was written while the amount was 0, so its wording is renewed before the
    // shares are filed. If there is no such entry, the shares are filed all the same.
    const entry = entryOfExpense(filer.service.world, chat.reportID, bill.transactionID);
    if (entry) {
        filer.change.merge(`${REPORT_ACTIONS}${chat.reportID}`, {[textOf(entry.reportActionID)]: expenseWording(SPLIT, bill)});
    }
    return shareOut(filer, chat, bill, shares);
}

export function completeSplitBill(call: CallOf<'CompleteSplitBill'>): Answer {
    const {service, accountID, text} = call;
    const chat = chatOfBill(service.world, accountID, text('transactionID'));
    const bill = ownExpenseOf(service.world, accountID, text('transactionID'));
    // An amount other than 0 means that the bill is not waiting, which keeps a repeated call from
    // sharing it a second time.
    if (!chat || !bill || bill.amount !== 0) {
        refuse('This bill does not wait to be shared');
    }
    const [typed, shares] = [readTypedFields(call), readShares(call)];
    // Shares may go only to those whom the bill already lists. Some of them may be left out, but
    // nobody can be added at this point.
    if (!typed.amount || !shares.every((share) => othersOf(call, bill).includes(share.accountID))) {
        refuse('The shares do not add up to the bill');
    }
    // Typed fields replace those of the bill, except for the time of insertion, which is put back
    // after them. The receipt keeps its other fields and changes only its state.
    const filledIn = {...bill, ...typed, inserted: bill.inserted, receipt: {...bill.receipt, state: CONST.IOU.RECEIPT_STATE.OPEN}};
    return {lodexData: completeBill(call, chat, filledIn, shares)};
}
