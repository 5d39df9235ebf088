/*
 * Turns the stored feeds into flat entries that carry an ID, a feed, a fund and a name to show. A
 * shared listing step reads the record of each fund. Its result is either merged with the funds of
 * the user's own cards and keyed by ID, or grouped by preferred policy.
 */
import {groupBy, keyBy, uniqBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import type {CardList} from '@src/types/lodex/cards/Card';
import type {CardFeeds} from '@src/types/lodex/cards/CardFeeds';
import {getFeedDisplayName, isTallivoCard, selectCompanyFeeds} from '../CardUtils';

/** By store key. */
export type AllCardFeeds = Record<string, CardFeeds | undefined>;

export interface CardFeedForDisplay {
    id: string;
    feed: string;
    fundID: string;
    name: string;
}

const describe = (fundID: string, feed: string, name = feed): CardFeedForDisplay => ({id: `${fundID}_${feed}`, feed, fundID, name});

function listFeeds(allFeeds: AllCardFeeds = {}) {
    return Object.entries(allFeeds).flatMap(([key, record]) => {
        // The fund is what follows the last underscore of the store key. When nothing follows it,
        // the record is passed over, as its feeds could not be given an ID.
        const fundID = key.slice(key.lastIndexOf('_') + 1);
        return Object.entries(fundID ? selectCompanyFeeds(record, true, true) : {}).map(([feed, {preferredPolicy = ''}]) => ({
            preferredPolicy,
            shown: describe(fundID, feed, getFeedDisplayName(feed, record?.settings?.companyCardNicknames, false)),
        }));
    });
}

/** Every company feed, and one entry for each fund of which the user holds an own card. */
export function getCardFeedsForDisplay(allFeeds: AllCardFeeds | undefined, cardList: CardList = {}): Record<string, CardFeedForDisplay> {
    const ownFeeds = Object.values(cardList).flatMap((card) =>
        isTallivoCard(card) && card.fundID ? [describe(`${card.fundID}`, CONST.TALLIVO_CARD.BANK)] : [],
    );
    const getID = ({id}: CardFeedForDisplay) => id;
    // `uniqBy` keeps the first entry of an ID, so a listed feed wins over one made from an own
    // card; `keyBy` alone would keep the last.
    return keyBy(uniqBy([...listFeeds(allFeeds).map(({shown}) => shown), ...ownFeeds], getID), getID);
}

export function getCardFeedsForDisplayPerPolicy(allFeeds: AllCardFeeds | undefined): Record<string, CardFeedForDisplay[]> {
    // Feeds that name no preferred policy end up together under the empty key.
    const groups = Object.entries(groupBy(listFeeds(allFeeds), ({preferredPolicy}) => preferredPolicy));
    return Object.fromEntries(groups.map(([policyID, feeds]) => [policyID, feeds.map(({shown}) => shown)]));
}
