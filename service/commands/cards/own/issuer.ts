import {createHmac, randomInt, randomUUID} from 'node:crypto';
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card} from '@src/types/lodex/cards/Card';
import type {PrivatePersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import {continueLine, nameOf} from '../../../books';
import type {Books} from '../../../books';
import {addAction, comment} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {fieldsAt} from '../../../store/records';
import type {Fields} from '../../../store/records';
import type {World} from '../../../store/World';
import {expenseChatOf} from '../charges';
import {addCard, changeCard, newCardID, policyIDOfFund} from '../records';
import {closeCard} from './closeCard';

/** Plays the issuer of the maker's own cards. Its numbers begin with zeros, so that no shop anywhere takes them. */

const {BANK, STATE, FRAUD_TYPES} = CONST.TALLIVO_CARD;
const {TYPE} = CONST.REPORT.ACTIONS;
const YEARS_OF_A_CARD = 4;

const randomDigits = (count: number) => String(randomInt(10 ** count)).padStart(count, '0');

/** What only the holder may learn. The service's files lie in the user's profile, so they keep a seed and never the digits. */
export function secretsOf({service, change}: Books, {cardID, lastFourPAN}: Card) {
    const note = `cardSecrets_${cardID}`;
    const now = new Date();
    const month = `${String(now.getUTCMonth() + 1).padStart(2, '0')}/${now.getUTCFullYear() + YEARS_OF_A_CARD}`;
    const {seed, lastMonth} = {seed: randomUUID(), lastMonth: month, ...fieldsAt(service.world.vault.read('service', note))};
    change.note(note, {seed, lastMonth});
    const digits = (name: string, count: number) =>
        String(createHmac('sha256', seed).update(name).digest().readUIntBE(0, 6) % 10 ** count).padStart(count, '0');
    return {pan: `0000${digits('pan', 8)}${lastFourPAN}`, expiration: lastMonth, cvv: digits('cvv', 3), pin: digits('pin', 4)};
}

export const holderDetailsOf = (world: World, accountID: number | undefined): PrivatePersonalDetails =>
    fieldsAt(world.view(accountID ?? 0, LODEXKEYS.PRIVATE_PERSONAL_DETAILS));

export function knowsHolder(world: World, accountID: number | undefined): boolean {
    const {legalFirstName, legalLastName, dob, phoneNumber, addresses = []} = holderDetailsOf(world, accountID);
    return [legalFirstName, legalLastName, dob, phoneNumber].every(Boolean) && addresses.some(({current, street}) => current && street);
}

/** Writes into the chat that the holder has with the card's workspace. */
function tellHolder({service: {world}, change}: Books, card: Card, entry: Fields) {
    const chat = expenseChatOf(world, policyIDOfFund(world, card.fundID), card.accountID);
    if (chat) {
        addAction(world, change, chat.reportID, entry);
    }
}

/** No card travels by post here, so the support agent says what the envelope would hold. */
export function ship(books: Books, card: Card) {
    changeCard(books, card, {state: STATE.NOT_ACTIVATED});
    const text = `This is a trial, so no card comes by post. To activate the one that would have come, enter its last four digits: ${card.lastFourPAN}.`;
    tellHolder(books, card, comment(books.service.world, CONST.ACCOUNT_ID.VALETOR, text));
}

type CardOrder = Pick<Card, 'accountID' | 'fundID' | 'domainName' | 'availableSpend' | 'unapprovedSpend' | 'nameValuePairs'>;

function makeCard(books: Books, order: CardOrder): Card {
    const state = order.nameValuePairs?.isVirtual ? STATE.OPEN : STATE.STATE_NOT_ISSUED;
    const card = {...order, cardID: newCardID(books), bank: BANK, lastFourPAN: randomDigits(4), state, fraud: FRAUD_TYPES.NONE};
    addCard(books, card);
    return card;
}

const canBeShipped = ({service}: Books, card: Card) => card.state === STATE.STATE_NOT_ISSUED && knowsHolder(service.world, card.accountID);

/** A virtual card works at once. A physical one leaves as soon as its holder is known. */
export function issueCard(call: Call, order: CardOrder) {
    const {world} = call.service;
    const card = makeCard(call, order);
    const isLeaving = canBeShipped(call, card);
    const physicalAction = isLeaving ? TYPE.CARD_ISSUED : TYPE.CARD_MISSING_ADDRESS;
    const entry = comment(world, call.accountID, escapeText(`issued ${nameOf(world, card.accountID)} a Tallivo Card`), {
        actionName: order.nameValuePairs?.isVirtual ? TYPE.CARD_ISSUED_VIRTUAL : physicalAction,
        originalMessage: {assigneeAccountID: card.accountID, cardID: card.cardID},
    });
    tellHolder(call, card, entry);
    if (isLeaving) {
        ship(call, card);
    }
}

/** A card with another number that goes on where the given one stands. The given one is left as it is. */
export function copyCard(books: Books, former: Card): Card {
    const {accountID, fundID, domainName, availableSpend, unapprovedSpend, nameValuePairs} = former;
    const card = makeCard(books, {accountID, fundID, domainName, availableSpend, unapprovedSpend, nameValuePairs});
    continueLine(books, former, card);
    // Whoever has been sent a card is known well enough for the next
    if (card.state === STATE.STATE_NOT_ISSUED && former.state !== STATE.STATE_NOT_ISSUED) {
        ship(books, card);
    }
    return card;
}

/** Ends a card for good, and gives its holder a new one. */
export function replaceCard(books: Books, card: Card): Card {
    closeCard(books, card);
    return copyCard(books, card);
}
