import type {Card} from '@src/types/lodex/cards/Card';
import type {Books} from '../../../books';
import {withdrawFraudAlert} from '../alerts';
import {cardsHeldBy, cardsOfFund, changeCard} from '../records';

export function closeCard(books: Books, card: Card) {
    changeCard(books, card, null);
    withdrawFraudAlert(books, card);
    books.change.note(`cardSecrets_${card.cardID}`, null);
}

/** Only members spend a workspace's money, and each with the account that they have now. */
export function closeCardsOfOthers(books: Books, fundID: number | undefined, memberIDs: ReadonlySet<number>) {
    for (const card of cardsOfFund(books.service.world, fundID ?? 0)) {
        if (!memberIDs.has(card.accountID ?? 0)) {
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
