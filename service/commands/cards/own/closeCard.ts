import CONST from '@src/constants/CONST';
import type {Card} from '@src/types/lodex/cards/Card';
import type {Books} from '../../../books';
import {withdrawFraudAlert} from '../alerts';
import {cardsHeldBy, cardsOfFund, changeCard, isInUse} from '../records';

const {BANK, FRAUD_TYPES, STATE} = CONST.TALLIVO_CARD;

/**
 * People still search for what a card has paid, and chats say that it was sent, so only one that never left goes. The others are sent whole,
 * since clients may have removed them.
 */
export function closeCard(books: Books, card: Card) {
    const hasLeft = card.bank === BANK && card.state !== STATE.STATE_NOT_ISSUED;
    changeCard(books, card, hasLeft ? {...card, state: STATE.CLOSED, fraud: FRAUD_TYPES.NONE} : null);
    withdrawFraudAlert(books, card);
    books.change.note(`cardSecrets_${card.cardID}`, null);
}

/** Only members spend a workspace's money, and each with the account that they have now. */
export function closeCardsOfOthers(books: Books, fundID: number | undefined, memberIDs: ReadonlySet<number>) {
    for (const card of cardsOfFund(books.service.world, fundID ?? 0)) {
        if (isInUse(card) && !memberIDs.has(card.accountID ?? 0)) {
            closeCard(books, card);
        }
    }
}

/** For somebody who closes their account, and may come back with another. */
export function closeCardsOf(books: Books, accountID: number) {
    for (const card of cardsHeldBy(books.service.world, accountID)) {
        closeCard(books, card);
    }
}
