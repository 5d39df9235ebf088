/*
 * Calls a feed broken when its sign-in has expired or when even one of its cards has a broken
 * connection.
 */
import {isCardConnectionBroken, needsBankReconnection} from './CardUtils';
import type {Card} from '@src/types/lodex/cards/Card';
import type {DirectCardFeedData} from '@src/types/lodex/cards/CardFeeds';

export const isFeedBroken = (cards: readonly Card[], signIn: DirectCardFeedData | undefined) =>
    needsBankReconnection(signIn) || cards.some((card) => isCardConnectionBroken(card));
