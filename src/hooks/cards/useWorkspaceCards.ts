import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getCardListKey, getFeedFundID, isActiveCard, listCards, selectCompanyFeeds} from '@src/libs/cards/CardUtils';
import {isFeedBroken} from '@src/libs/cards/isFeedBroken';
import {hasErrors} from '@src/libs/basics/hasErrors';
import type {Card} from '@src/types/lodex/cards/Card';
import {useCompanyCardFeeds} from './useCompanyCardFeeds';
import {useDefaultFundID} from './useTallivoCardFund';
import {useWorkspaceAccountIDOfPolicy} from './useWorkspaceAccountIDOfPolicy';

/** The feeds and the cards that a workspace has given out, of both kinds. */
export function useWorkspaceCards(policyID: string | undefined) {
    const workspaceAccountID = useWorkspaceAccountIDOfPolicy(policyID);
    const fundID = useDefaultFundID(policyID);
    const [allFeeds] = useCompanyCardFeeds(policyID);
    const [lists] = useLodex(LODEXKEYS.DARUZUZION.WORKSPACE_CARDS_LIST);
    const feeds = Object.entries(selectCompanyFeeds(allFeeds));

    const cardsOf = (fund: number, feed: string) => listCards(lists?.[getCardListKey(fund, feed)]);

    return {
        hasCompanyFeeds: feeds.length > 0,
        /** What the page of the feeds asks an admin to look at. */
        hasFeedInTrouble: feeds.some(
            ([name, feed]) =>
                hasErrors({errors: feed.errors}) ||
                isFeedBroken(cardsOf(getFeedFundID(workspaceAccountID, feed), name), allFeeds?.settings?.oAuthAccountDetails?.[name]),
        ),
        companyCards: feeds.flatMap(([name, feed]) => cardsOf(getFeedFundID(workspaceAccountID, feed), name)),
        tallivoCards: cardsOf(fundID, CONST.TALLIVO_CARD.BANK).filter(isActiveCard),
    };
}

/** Such a limit renews as expenses are approved, so it needs approvals. */
export const hasSmartLimit = ({nameValuePairs}: Card) => nameValuePairs?.limitType === CONST.TALLIVO_CARD.LIMIT_TYPES.SMART;
