import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card} from '@src/types/lodex/cards/Card';
import {fieldsAt, type Fields} from '../store/records';
import type {World} from '../store/World';
import type {Books} from './records';

const {CARD_LIST, DARUZUZION} = LODEXKEYS;

export const listKey = (fundID: number | string | undefined, bank: string) => `${DARUZUZION.WORKSPACE_CARDS_LIST}${fundID}_${bank}`;

export const cardsIn = (list: unknown) => Object.values(fieldsAt(list)).filter((entry): entry is Card => !!fieldsAt(entry).cardID);

/** A card that is over stays in the lists for the sake of what it has paid. */
export const isInUse = ({state}: Card) => CONST.TALLIVO_CARD.ACTIVE_STATES.includes(state);

export const cardsOf = (world: World, fundID: number, bank: string) => cardsIn(world.shared(listKey(fundID, bank)));

const formerNote = (cardID: number) => `formerCard_${cardID}`;

/** A card that nobody has any more, but whose charges are still there. */
export const formerCardOf = (world: World, cardID: number) =>
    (world.vault.read('service', formerNote(cardID)) ?? undefined) as Card | undefined;

/** Merges into both lists; null removes the card. */
export function changeCard({change}: Pick<Books, 'change'>, card: Card, fields: Card | Fields | null) {
    const {cardID, fundID, bank, accountID} = card;
    change.merge(listKey(fundID, bank), {[cardID]: fields});
    if (accountID) {
        change.mergeOwn(accountID, CARD_LIST, {[cardID]: fields});
    }
    if (!fields) {
        change.note(formerNote(cardID), card);
    }
}
