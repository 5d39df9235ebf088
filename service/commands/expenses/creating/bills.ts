import {groupBy, isEqual, once, partition, sumBy, union} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {convert, currencyOf, isUnfinished, ownExpenseOf, reportOf, stored, type Books} from '../../../books';
import type {Handler} from '../../../Command';
import type {Home} from '../../../store/Directory';
import {fieldsAt, textOf} from '../../../store/records';
import type {World} from '../../../store/World';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Where the service notes the chat and the payer of a bill. */
export const billNote = (transactionID: string) => `bill_${transactionID}`;
export const peopleOf = (chat: Pick<Report, 'participants'>) => Object.keys(chat.participants ?? {}).map(Number);

/** The chat of a bill that this account has paid. */
export function chatOfBill(world: World, accountID: number, transactionID: string): Report | undefined {
    const {chatID, payerID} = fieldsAt(world.vault.read('service', billNote(transactionID)));
    return payerID === accountID ? reportOf(world, textOf(chatID)) : undefined;
}

/** The bills of those chats that `isMeant` picks. */
export const billsIn = (world: World, isMeant: (chat: Report) => boolean) =>
    world.vault.entries('service', billNote('')).flatMap(([key, note]) => {
        const {chatID, payerID} = fieldsAt(note);
        const chat = reportOf(world, textOf(chatID));
        const bill = chat && isMeant(chat) && ownExpenseOf(world, Number(payerID), key.slice(billNote('').length));
        return bill ? [{chat, bill}] : [];
    });

/** A bill is on no report, so everybody in its chat holds a copy, and so does whoever has left with a share in it. */
export function holdersOf(world: World, chat: Report, {comment}: Transaction): number[] {
    // A share without an account is the workspace's
    const sharers = (comment?.splits ?? []).flatMap(({accountID}) => (accountID && !world.isClosed(accountID) ? accountID : []));
    return union(peopleOf(chat), sharers);
}

/** A bill as it shows to somebody: until its receipt has been read, only whoever has paid sees that. */
const billFor = (world: World, accountID: number, bill: Transaction): Transaction =>
    isUnfinished(bill) && !chatOfBill(world, accountID, bill.transactionID)
        ? {...bill, receipt: {state: bill.receipt?.state}, filename: ''}
        : bill;

export function keepBill({service: {world}, change}: Books, chat: Report, bill: Transaction) {
    for (const accountID of holdersOf(world, chat, bill)) {
        change.setOwn(accountID, `${TRANSACTION}${bill.transactionID}`, billFor(world, accountID, bill));
    }
}

/** Lets a bill say what its payer asks of somebody now, in place of the share that it began with. The payer bears what is left. */
export function restateShare(books: Books, expense: Transaction, report: Report | undefined, asksFor: number) {
    const {world} = books.service;
    const {ownerAccountID: payerID = 0, managerID: debtorID, type} = report ?? {};
    const billID = expense.comment?.originalTransactionID ?? '';
    const chat = type === CONST.REPORT.TYPE.IOU ? chatOfBill(world, payerID, billID) : undefined;
    const bill = chat && ownExpenseOf(world, payerID, billID);
    const splits = bill?.comment?.splits ?? [];
    const share = splits.find(({accountID}) => accountID === debtorID);
    if (!chat || !bill || !share) {
        return;
    }
    const amount = convert(asksFor, currencyOf(expense), bill.currency);
    if (share.amount === amount) {
        return;
    }
    const [own, others] = partition(splits, ({accountID}) => accountID === payerID);
    const asked = others.map((one) => (one === share ? {...share, amount} : one));
    const rest = Math.max(bill.amount - sumBy(asked, (one) => one.amount ?? 0), 0);
    keepBill(books, chat, {...bill, comment: {...bill.comment, splits: [...own.map((one) => ({...one, amount: rest})), ...asked]}});
}

/** Gives whoever has come into a chat the bills that were split there before, and takes them from those who have gone and have no share. */
export function passBills({service: {world}, change}: Books) {
    const isTouched = ({reportID}: Report) => change.seenBefore.has(`${REPORT}${reportID}`);
    const findBills = once(() => groupBy(billsIn(world, isTouched), ({chat}): Home => `${REPORT}${chat.reportID}`));
    for (const [home, before] of change.seenBefore) {
        const people = peopleOf(stored<Report>(world, home) ?? {});
        const newcomers = people.filter((accountID) => !before.has(accountID));
        const leavers = [...before].filter((accountID) => !people.includes(accountID));
        const isConcerned = home.startsWith(REPORT) && newcomers.length + leavers.length > 0;
        for (const {bill} of (isConcerned && findBills()[home]) || []) {
            const key = `${TRANSACTION}${bill.transactionID}`;
            const ownOf = (accountID: number) => ownExpenseOf(world, accountID, bill.transactionID);
            const lacksBill = (accountID: number) => {
                const own = ownOf(accountID);
                // Somebody who comes back may have it as it was
                return !own || (own.reportID === bill.reportID && !isEqual(own, bill));
            };
            const onlyLooked = (accountID: number) =>
                ownOf(accountID)?.reportID === bill.reportID && !bill.comment?.splits?.some((share) => share.accountID === accountID);
            newcomers.filter(lacksBill).forEach((accountID) => change.setOwn(accountID, key, billFor(world, accountID, bill)));
            leavers.filter(onlyLooked).forEach((accountID) => change.setOwn(accountID, key, null));
        }
    }
}

/** Makes a handler let those see what was split in a chat who are in it after its command. */
export const sharingBills = (handler: Handler): Handler => ({
    ...handler,
    run: (call) => {
        const answer = handler.run(call);
        passBills(call);
        return answer;
    },
});
