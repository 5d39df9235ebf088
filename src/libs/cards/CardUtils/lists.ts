/*
 * Reads the stored card lists, in which cards lie by ID beside a record of the numbers that a feed
 * offers. Cards are taken out through listCards, which drops entries that are not cards, and byID
 * turns the result back into a record. From these come a feed's unassigned numbers and a
 * workspace's active cards, for which list keys are rebuilt from an account ID and a feed name.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card, CardList, TallivoCardSettings, WorkspaceCardsList} from '@src/types/lodex/cards/Card';
import type {CardFeeds, DirectCardFeedData} from '@src/types/lodex/cards/CardFeeds';
import {isActiveCard, isCardEntry} from './cards';
import {fundIDOfSettingsKey} from './feeds';

const {WORKSPACE_CARDS_LIST} = LODEXKEYS.DARUZUZION;

/** By store key. */
export type AllCardLists = Record<string, WorkspaceCardsList | undefined>;
export type AllCardSettings = Record<string, TallivoCardSettings | undefined>;

export const getCardListKey = (fundID: number | string, feed: string) => `${WORKSPACE_CARDS_LIST}${fundID}_${feed}` as const;

export const listCards = (list: WorkspaceCardsList | undefined): Card[] => Object.values(list ?? {}).filter(isCardEntry);

/**
 * Where two cards share an ID the later one stays, so in combineCardLists a feed's list wins over
 * `cardList`.
 */
const byID = (cards: Card[]): CardList => Object.fromEntries(cards.map((card) => [card.cardID, card]));

const filterInactiveCards = (list: WorkspaceCardsList | undefined) => byID(listCards(list).filter(isActiveCard));

/** A feed's active cards, beside the numbers that it offers. */
export const cardsListSelector = (list: WorkspaceCardsList | undefined): WorkspaceCardsList | undefined =>
    list && Object.assign(filterInactiveCards(list), list.cardList && {cardList: list.cardList});

export const combineCardLists = (lists: AllCardLists | undefined, cardList?: CardList) =>
    byID([...listCards(cardList), ...Object.values(lists ?? {}).flatMap(listCards)]);

/** The cards that a feed offers and nobody has anywhere, each with what "AssignCard" must name. */
export function getFilteredCardList(
    list: WorkspaceCardsList | undefined,
    details: DirectCardFeedData | undefined,
    lists: AllCardLists | undefined,
): Record<string, string> {
    // Takes in `list` itself, so its own cards count even when `lists` is undefined.
    const assigned = new Set([list, ...Object.values(lists ?? {})].flatMap(listCards).map(({cardName}) => cardName));
    // With sign-in details the account name is both key and value, and the list's own record is
    // not consulted, even when `accountList` is missing. Otherwise {A: 'secret-a', B: 'secret-b'}
    // with A assigned leaves {B: 'secret-b'}.
    const offered = details ? (details.accountList ?? []).map((name) => [name, name] as const) : Object.entries(list?.cardList ?? {});
    return Object.fromEntries(offered.filter(([name]) => !assigned.has(name)));
}

export const isSingleUnassignedCard = (unassigned: Record<string, string>) => Object.keys(unassigned).length === 1;

/** The active cards of a workspace's own account, of the domain feeds that it shows, and of the given programmes of own cards. */
export function getAllCardsForWorkspace(
    workspaceAccountID: number,
    lists: AllCardLists | undefined,
    feeds?: CardFeeds,
    settings: AllCardSettings = {},
): CardList {
    // The workspace's own feeds carry no `domainID` and add nothing here; isOwn finds them by
    // prefix.
    const others = new Set<string>([
        ...Object.entries(feeds?.settings?.companyCards ?? {}).flatMap(([feed, {domainID}]) =>
            domainID ? [getCardListKey(domainID, feed)] : [],
        ),
        ...Object.keys(settings).map((key) => getCardListKey(fundIDOfSettingsKey(key) ?? '', CONST.TALLIVO_CARD.BANK)),
    ]);
    // The empty feed name leaves the underscore at the end of the prefix, so account 12 matches
    // "12_vcf" but not "123_vcf".
    const isOwn = (key: string) => workspaceAccountID !== CONST.DEFAULT_NUMBER_ID && key.startsWith(getCardListKey(workspaceAccountID, ''));
    return byID(
        Object.entries(lists ?? {}).flatMap(([key, list]) => (isOwn(key) || others.has(key) ? listCards(list).filter(isActiveCard) : [])),
    );
}
