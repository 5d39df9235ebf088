/*
 * Joins the workspace's own feed record with those of other accounts, and from the merged feeds
 * finds the account whose card list belongs to a feed.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {cardsListSelector, getCardListKey, getFeedFundID, mergeWorkspaceFeeds, selectCompanyFeeds} from '@src/libs/cards/CardUtils';
import {useWorkspaceAccountIDOfPolicy} from './useWorkspaceAccountIDOfPolicy';

const {SHARED_NVP_PRIVATE_DOMAIN_MEMBER: FEEDS} = LODEXKEYS.DARUZUZION;

/** All feeds that a workspace shows, whether they are loaded, and its own record as it is stored. */
export function useCompanyCardFeeds(policyID: string | undefined) {
    const workspaceAccountID = useWorkspaceAccountIDOfPolicy(policyID);
    const [allFeeds, reading] = useLodex(FEEDS);
    const own = allFeeds?.[`${FEEDS}${workspaceAccountID}`];
    // Undefined until the store has been read, so callers can tell that from a workspace without
    // feeds.
    const feeds = policyID && reading.status === 'loaded' ? mergeWorkspaceFeeds(policyID, own, allFeeds ?? {}) : undefined;
    return [feeds, reading, own] as const;
}

export function useFeedCardsList(policyID: string | undefined, feed: string | undefined) {
    const workspaceAccountID = useWorkspaceAccountIDOfPolicy(policyID);
    const [feeds] = useCompanyCardFeeds(policyID);
    // The fund may be a domain's: for a workspace with account 123, a feed `stripe` of domain 55
    // leads to the list `cards_55_stripe`.
    const fundID = getFeedFundID(workspaceAccountID, selectCompanyFeeds(feeds)[feed ?? '']);
    return useLodex(feed ? getCardListKey(fundID, feed) : undefined, {selector: cardsListSelector});
}
