import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {ownExpenseOf, reportOf, type Books} from '../../../books';
import {fieldsAt, textOf} from '../../../store/records';
import type {World} from '../../../store/World';

const {TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Where the service notes the chat and the payer of a bill. */
export const billNote = (transactionID: string) => `bill_${transactionID}`;
export const peopleOf = (chat: Report) => Object.keys(chat.participants ?? {}).map(Number);

/** The chat of a bill that this account has paid. */
export function chatOfBill(world: World, accountID: number, transactionID: string): Report | undefined {
    const {chatID, payerID} = fieldsAt(world.vault.read('service', billNote(transactionID)));
    return payerID === accountID ? reportOf(world, textOf(chatID)) : undefined;
}

/** The bills in the chats of a workspace. */
export const billsIn = (world: World, policyID: string) =>
    world.vault.entries('service', billNote('')).flatMap(([key, note]) => {
        const {chatID, payerID} = fieldsAt(note);
        const chat = reportOf(world, textOf(chatID));
        const bill = chat?.policyID === policyID && ownExpenseOf(world, Number(payerID), key.slice(billNote('').length));
        return bill ? [{chat, bill}] : [];
    });

/** The bill is on no report, so everybody in its chat holds a copy. */
export function keepBill({change}: Books, chat: Report, bill: Transaction) {
    for (const accountID of peopleOf(chat)) {
        change.setOwn(accountID, `${TRANSACTION}${bill.transactionID}`, bill);
    }
}
