/*
 * Runs the card feed hooks against a real store that is filled once and then shared by the tests.
 * Each test changes a selection or a record and waits until the hook has followed. The order
 * matters: the last test removes the feed `cdf`, which the default for `OFF` relies on.
 */
import {renderHook, waitFor} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDefaultCardFeed} from './useDefaultCardFeed';
import {useFeed, useIsAllowedToIssueCompanyCard, useOpenedFeed} from './useFeed';

const workspace = (id: string, workspaceAccountID: number, areCompanyCardsEnabled = true) => ({
    id,
    workspaceAccountID,
    areCompanyCardsEnabled,
    type: 'team',
    role: 'admin',
});
const feedsOf = (preferredPolicy: string, ...feeds: string[]) => ({
    settings: {companyCards: Object.fromEntries(feeds.map((feed) => [feed, {preferredPolicy}]))},
});

// The records 12, 123 and 7 belong to the workspaces' own accounts. No workspace has the account
// 55, so its feeds come from a domain and reach B through `preferredPolicy`.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.multiSet({
        session: {accountID: 1, email: 'a@b.co'},
        policy_A: workspace('A', 12),
        policy_B: workspace('B', 123),
        policy_OFF: workspace('OFF', 7, false),
        sharedNVP_private_domain_member_12: feedsOf('A', 'vcf', 'cdf'),
        sharedNVP_private_domain_member_123: feedsOf('B', 'vcf'),
        sharedNVP_private_domain_member_7: feedsOf('OFF', 'gl1025'),
        sharedNVP_private_domain_member_55: feedsOf('B', 'vcf', 'stripe'),
        cards_55_stripe: {9: {cardID: 9, bank: 'stripe', state: 3}},
        cardList: {4: {cardID: 4, bank: 'Tallivo Card', fundID: '12', state: 3}},
    } as never);
});

// B is eligible, so its own feeds are sorted by name and `stripe` comes first. `OFF` has company
// cards switched off, so its `gl1025` is passed over and A's list is used. The card programme
// stays the same, since it doesn't depend on the default workspace.
test.each([
    ['B', '55_stripe'],
    ['OFF', '12_cdf'],
])('with the default workspace %s, the default feed is %s', async (policyID, feedID) => {
    await Lodex.set(LODEXKEYS.NVP_ACTIVE_POLICY_ID, policyID);
    const {result} = renderHook(useDefaultCardFeed, {wrapper: LocaleContextProvider});
    await waitFor(() =>
        expect([result.current.defaultCardFeed?.id, result.current.defaultTallivoCard?.id]).toEqual([feedID, '12_Tallivo Card']),
    );
});

test("a domain's feed brings its own cards, which only the domain's admins give out", async () => {
    const {result} = renderHook(() => {
        const {fundID, cards} = useFeed('B');
        return [fundID, cards.length, useIsAllowedToIssueCompanyCard({policyID: 'B'})];
    });
    // Nothing is selected yet: B shows its own feed of fund 123, which has no card list, and being
    // the workspace's admin is enough.
    await waitFor(() => expect(result.current).toEqual([123, 0, true]));
    await Lodex.set('lastSelectedFeed_B', 'stripe');
    await waitFor(() => expect(result.current).toEqual([55, 1, false]));
    // An empty record is enough, because the hook asks only whether one exists.
    await Lodex.multiSet({sharedNVP_private_admin_access_55: {}});
    await waitFor(() => expect(result.current).toEqual([55, 1, true]));
});

test('a pane that was opened for a feed never turns to another one', async () => {
    await Lodex.set('lastSelectedFeed_A', 'cdf');
    const {result} = renderHook(() => useOpenedFeed('A'));
    // The feed is remembered only once its entry is there and reading has ended, so wait for this
    // before changing the selection.
    await waitFor(() => expect(result.current).toMatchObject({feed: 'cdf', entry: {preferredPolicy: 'A'}}));
    await Lodex.set('lastSelectedFeed_A', 'vcf');
    await Lodex.merge('sharedNVP_private_domain_member_12', {settings: {companyCards: {cdf: null}}});
    await waitFor(() => expect(result.current).toMatchObject({feed: 'cdf', entry: undefined}));
});
