/*
 * Builds the entries of the card filter, for single cards and for whole feeds, and turns chosen
 * feeds back into card IDs. Both kinds share one item shape and are split into selected and
 * unselected. Feeds have no selection of their own: their state is worked out from the selected
 * card IDs. Choosing a feed therefore means adding the IDs of its cards to the selection.
 */
import {partition, uniq} from 'es-toolkit';
import type {ImageAsset} from '@src/assets/icons';
import type {ThemedIllustrations} from '@src/assets/illustrations/themed';
import CONST from '@src/constants/CONST';
import type {Card, CardList} from '@src/types/lodex/cards/Card';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import {getCardFeedIcon, getFeedPlaidLogoUrl, isCardExcludedFromFilters, isCardListedApart, listCards} from '../CardUtils';
import type {AllCardLists} from '../CardUtils';
import {createCardFeedKey, getCardFeedKey, getWorkspaceCardFeedKey} from './keys';
import {filterOutDomainCards, generateDomainFeedData, getDomainCardFeedData, getRepeatingBanks, getWorkspaceCardFeedData} from './names';
import type {DomainFeeds, Translate} from './names';

/** A card, or a whole feed, in the search's card filter. */
export interface CardFilterItem {
    keyForList: string;
    text: string | undefined;
    isSelected: boolean;
    isCardFeed: boolean;
    /**
     * Empty for a single card; for a feed, its fund and bank as one key.
     */
    cardFeedKey: string;
    bankIcon: {icon: ImageAsset};
    plaidUrl: string;
    shouldShowOwnersAvatar: boolean;
    /**
     * Set for single cards only, like the three fields after it.
     */
    lastFourPAN?: string;
    isVirtual?: boolean;
    cardName?: string;
    cardOwnerPersonalDetails?: PersonalDetails;
    /**
     * Set for feeds only: the IDs that decide whether the feed is selected.
     */
    correspondingCards?: string[];
}

/**
 * Cards carry numeric IDs while selections hold text, so IDs must pass through here before they
 * are compared.
 */
const getID = ({cardID}: Card) => `${cardID}`;

const picturesOf = (bank: string, illustrations: ThemedIllustrations) => ({
    bankIcon: {icon: getCardFeedIcon(bank, illustrations)},
    plaidUrl: getFeedPlaidLogoUrl(bank),
});

function split(items: CardFilterItem[]) {
    // The order within each half stays as it was, so what the builders put first is still first in
    // both.
    const [selected, unselected] = partition(items, ({isSelected}) => isSelected);
    return {selected, unselected};
}

function createCardFilterItem(
    card: Card,
    personalDetails: PersonalDetailsList | undefined,
    selectedCards: readonly string[],
    illustrations: ThemedIllustrations,
): CardFilterItem {
    // The last `?? undefined` turns a null entry into undefined, the one absent value that the
    // item's type allows.
    const holder = personalDetails?.[card.accountID ?? CONST.DEFAULT_NUMBER_ID] ?? undefined;
    const {cardTitle, isVirtual} = card.nameValuePairs ?? {};
    return {
        ...picturesOf(card.bank, illustrations),
        keyForList: getID(card),
        text: holder?.displayName ?? cardTitle,
        isSelected: selectedCards.includes(getID(card)),
        isCardFeed: false,
        cardFeedKey: '',
        shouldShowOwnersAvatar: true,
        lastFourPAN: card.lastFourPAN,
        isVirtual,
        cardName: cardTitle,
        cardOwnerPersonalDetails: holder,
    };
}

/** The user's own cards first. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildCardsData(
    lists: AllCardLists | undefined,
    cardList: CardList | undefined,
    personalDetails: PersonalDetailsList | undefined,
    selectedCards: readonly string[],
    illustrations: ThemedIllustrations,
    isSeparateList = false,
) {
    // A card that is also in the user's own list is dropped here, or it would appear twice under
    // the same key.
    const others = Object.values(lists ?? {})
        .flatMap(listCards)
        .filter((card) => !cardList?.[card.cardID]);
    // The two settings never share a card: the separate list takes just the closed ones, the usual
    // list takes the others without those that are kept out of filters.
    const isTaken = (card: Card) =>
        isSeparateList ? isCardListedApart(card) : !isCardExcludedFromFilters(card) && !isCardListedApart(card);
    return split(
        [...listCards(cardList), ...others]
            .filter(isTaken)
            .map((card) => createCardFilterItem(card, personalDetails, selectedCards, illustrations)),
    );
}

interface FeedItemParams {
    cardName: string;
    bank: string;
    keyForList: string;
    cardFeedKey: string;
    correspondingCardIDs: string[];
    selectedCards: readonly string[];
    illustrations: ThemedIllustrations;
}

function createCardFeedItem({
    cardName,
    bank,
    keyForList,
    cardFeedKey,
    correspondingCardIDs,
    selectedCards,
    illustrations,
}: FeedItemParams): CardFilterItem {
    // `every` would hold for a feed without cards, but none gets here: a domain feed is created
    // together with its first card, and a workspace feed needs at least one card that isn't
    // excluded.
    return {
        ...picturesOf(bank, illustrations),
        keyForList,
        text: cardName,
        isSelected: correspondingCardIDs.every((cardID) => selectedCards.includes(cardID)),
        isCardFeed: true,
        cardFeedKey,
        shouldShowOwnersAvatar: false,
        correspondingCards: correspondingCardIDs,
    };
}

/** The feeds of domains first. */
export function buildCardFeedsData(
    lists: AllCardLists | undefined,
    domainFeeds: DomainFeeds,
    selectedCards: readonly string[],
    translate: Translate,
    illustrations: ThemedIllustrations,
) {
    // Counted over both kinds of feed, so a bank that occurs once as a domain feed and once in a
    // workspace also gets labels.
    const repeatingBanks = getRepeatingBanks(Object.keys(lists ?? {}), domainFeeds);
    const ofDomains = Object.values(domainFeeds).map((feed) => ({
        ...getDomainCardFeedData(feed, repeatingBanks, translate),
        keyForList: `${feed.domainName}-${feed.bank}`,
        cardFeedKey: createCardFeedKey(feed.fundID, feed.bank),
        correspondingCardIDs: feed.correspondingCardIDs,
    }));
    const ofWorkspaces = filterOutDomainCards(lists).flatMap(([keyForList, list]) => {
        // Undefined when the list has no card to offer; the feed is then left out below.
        const data = getWorkspaceCardFeedData(list, repeatingBanks, translate);
        // Excluded cards can't be picked one by one, so counting them here would keep the feed
        // unselected even when all the cards on offer are chosen.
        const correspondingCardIDs = listCards(list)
            .filter((card) => !isCardExcludedFromFilters(card))
            .map(getID);
        return data ? [{...data, keyForList, cardFeedKey: getCardFeedKey(lists, keyForList) ?? '', correspondingCardIDs}] : [];
    });
    return split([...ofDomains, ...ofWorkspaces].map((feed) => createCardFeedItem({...feed, selectedCards, illustrations})));
}

function getSelectedCardsFromFeeds(
    cardList: CardList | undefined,
    lists: AllCardLists | undefined,
    selectedFeeds: readonly string[] = [],
): string[] {
    // Without the lists no feed is expanded, not even a domain feed, whose cards come from
    // `cardList`.
    if (!lists) {
        return [];
    }
    const domainFeeds = generateDomainFeedData(cardList);
    const cards = selectedFeeds.flatMap((key) => {
        // The key may come with or without the store's prefix.
        const list = lists[getWorkspaceCardFeedKey(key)];
        // A stored list wins. Otherwise the key is looked up among the domain feeds, and their IDs
        // are turned back into cards because the next step needs each card's state.
        return list ? listCards(list) : (domainFeeds[key]?.correspondingCardIDs ?? []).flatMap((cardID) => cardList?.[cardID] ?? []);
    });
    // Cards not yet issued are never selected through their feed, though `generateSelectedCards`
    // keeps one that was picked by itself.
    return uniq(cards.filter(({state}) => state !== CONST.TALLIVO_CARD.STATE.STATE_NOT_ISSUED).map(getID));
}

export function generateSelectedCards(
    cardList: CardList | undefined,
    lists: AllCardLists | undefined,
    selectedFeeds: readonly string[] | undefined,
    selectedCards: readonly string[] = [],
): string[] {
    // A card may be picked both alone and through its feed: ['1', '2'] from feeds and ['2', '3']
    // by hand give ['1', '2', '3'].
    return uniq([...getSelectedCardsFromFeeds(cardList, lists, selectedFeeds), ...selectedCards]);
}
