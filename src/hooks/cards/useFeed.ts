import {useState} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {
    getFeedDisplayName,
    getFeedFundID,
    getFilteredCardList,
    getPlaidCountryFromCurrency,
    listCards,
    pickSelectedFeed,
    selectCompanyFeeds,
} from '@src/libs/cards/CardUtils';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import {useRule} from '@src/hooks/useRule';
import {useCompanyCardFeeds, useFeedCardsList} from './useCompanyCardFeeds';
import {useWorkspaceAccountIDOfPolicy} from './useWorkspaceAccountIDOfPolicy';

const {POLICY, LAST_SELECTED_FEED, WORKSPACE_CARDS_LIST, SHARED_NVP_PRIVATE_ADMIN_ACCESS} = LODEXKEYS.DARUZUZION;

/** One feed of a workspace with its cards: the one that is named, else the one that the workspace's page shows. */
export function useFeed(policyID: string, named?: string) {
    const workspaceAccountID = useWorkspaceAccountIDOfPolicy(policyID);
    const [feeds, feedsReading] = useCompanyCardFeeds(policyID);
    const [lastSelected, selectionReading] = useLodex(`${LAST_SELECTED_FEED}${policyID}`);
    const feed = named ?? pickSelectedFeed(lastSelected, feeds) ?? '';
    const [list, listReading] = useFeedCardsList(policyID, feed);
    const [allLists] = useLodex(WORKSPACE_CARDS_LIST);
    const all = selectCompanyFeeds(feeds);
    const entry = Object.hasOwn(all, feed) ? all[feed] : undefined;
    const signIn = feeds?.settings?.oAuthAccountDetails?.[feed];
    const consult = useRule();
    return {
        feeds,
        feed,
        entry,
        signIn,
        fundID: getFeedFundID(workspaceAccountID, entry),
        name: consult(() => getFeedDisplayName(feed, feeds?.settings?.companyCardNicknames)) ?? feed,
        cards: listCards(list),
        unassigned: getFilteredCardList(list, signIn, allLists),
        isReading: [feedsReading, selectionReading, ...(feed ? [listReading] : [])].some(({status}) => status === 'loading'),
    };
}

/** The feed that a pane was opened for. When somebody removes it meanwhile, the pane must not turn to the next one. */
export function useOpenedFeed(policyID: string) {
    const [opened, setOpened] = useState<string>();
    const shown = useFeed(policyID, opened);
    if (!opened && shown.entry && !shown.isReading) {
        setOpened(shown.feed);
    }
    return shown;
}

/** The cards of a domain's feed are given out by the domain's admins, all others by the workspace's. */
export function useIsAllowedToIssueCompanyCard({policyID}: {policyID: string}): boolean {
    const domainID = useFeed(policyID).entry?.domainID;
    const consult = useRule();
    const [policy] = useLodex(`${POLICY}${policyID}`);
    const [domainAccess] = useLodex(domainID ? `${SHARED_NVP_PRIVATE_ADMIN_ACCESS}${domainID}` : undefined);
    return domainID ? !!domainAccess : consult(() => isPolicyAdmin(policy));
}

/** The country whose banks a workspace is offered first. */
export function useDefaultBankCountry(policyID: string): string {
    const [currency] = useLodex(`${POLICY}${policyID}`, {selector: (policy) => policy?.outputCurrency});
    const [currencyList] = useLodex(LODEXKEYS.CURRENCY_LIST);
    const [ownCountry] = useLodex(LODEXKEYS.COUNTRY);
    return getPlaidCountryFromCurrency(currency, currencyList, ownCountry);
}
