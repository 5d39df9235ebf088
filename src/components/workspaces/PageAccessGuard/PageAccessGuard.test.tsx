/*
 * Renders the guard against a store filled for each case and reads whether its child or the
 * fallback came out. The table covers decisions made on a first render; the last test changes the
 * workspace while the page is open, since the guard then decides differently.
 */
import {act, screen} from '@testing-library/react';
import {expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {PageAccessGuard} from './PageAccessGuard';
import type {PageAccess} from './PageAccessGuard';

// Vitest hoists these mocks above the imports, so the guard gets the replaced modules.
vi.mock('@src/libs/actions/workspaces/reads');
// One plain word in place of the whole view lets a single text query tell both outcomes apart.
vi.mock('./PageNotFoundFallback', () => ({PageNotFoundFallback: () => 'refused'}));

const KEY = `${LODEXKEYS.DARUZUZION.POLICY}A` as const;

async function open(policy: Partial<Policy>, access: PageAccess) {
    // Policies are merged below, so leftovers of an earlier case would otherwise mix into this
    // one.
    await Lodex.clear();
    await Lodex.set(LODEXKEYS.IS_LOADING_REPORT_DATA, false);
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1, email: 'ada@example.com'});
    await Lodex.set(LODEXKEYS.PERSONAL_DETAILS_LIST, {1: {accountID: 1, login: 'ada@example.com'}});
    // The case is spread last, so an explicit undefined counts too: {role: undefined} removes the
    // default admin role.
    await Lodex.merge(KEY, {id: 'A', type: 'team', role: 'admin', ...policy});
    renderWithLayers(
        <PageAccessGuard policyID="A" {...access}>
            shown
        </PageAccessGuard>,
    );
    // Waits until either word appears, and rejects if neither does in time.
    return (await screen.findByText(/shown|refused/)).textContent;
}

it.each<[string, Partial<Policy>, PageAccess, string]>([
    ['an admin', {}, {accessVariants: ['admin', 'paid']}, 'shown'],
    ['a member', {role: 'user'}, {accessVariants: ['admin']}, 'refused'],
    ['the lower tier', {}, {accessVariants: ['plenar']}, 'refused'],
    ['a personal workspace', {type: 'personal'}, {}, 'refused'],
    ['a workspace that is being deleted', {pendingAction: 'delete'}, {}, 'refused'],
    ['a new expense in a foreign workspace', {role: undefined}, {accessVariants: ['create'], iouType: 'submit'}, 'shown'],
    ['an invoice without a workspace that sends them', {}, {accessVariants: ['create'], iouType: 'invoice'}, 'refused'],
    ['an invoice from one that does', {areInvoicesEnabled: true}, {accessVariants: ['create'], iouType: 'invoice'}, 'shown'],
    ['a report that has not come yet', {role: undefined}, {reportID: '7'}, 'shown'],
])('decides for %s', async (_name, policy, access, outcome) => {
    expect(await open(policy, access)).toBe(outcome);
});

it('keeps the page that was open when the deletion began', async () => {
    await open({}, {});
    // The same pendingAction is refused in the table, where it is there from the start.
    await act(() => Lodex.merge(KEY, {pendingAction: 'delete'}));
    expect(screen.queryByText('shown')).not.toBeNull();
});
