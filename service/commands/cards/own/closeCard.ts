import type {Card} from '@src/types/lodex/cards/Card';
import type {Books} from '../../../books';
import {cardsOfFund, changeCard} from '../records';

export function closeCard(books: Books, card: Card) {
    changeCard(books, card, null);
    books.change.note(`cardSecrets_${card.cardID}`, null);
}

/** Whoever leaves a workspace spends none of its money any more. */
export function closeCardsOf(books: Books, fundID: number | undefined, accountIDs: readonly number[]) {
    for (const card of cardsOfFund(books.service.world, fundID ?? 0)) {
        if (accountIDs.includes(card.accountID ?? 0)) {
            closeCard(books, card);
        }
    }
}
