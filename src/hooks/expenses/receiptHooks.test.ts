/*
 * Checks two hooks that do their work in effects: one asks for a route when the stops of a draft
 * change, the other clears a receipt that can no longer be read. Requests are counted on a mocked
 * getRoute, while the receipt test makes fetch fail and watches both the store and the navigation.
 */
import {renderHook} from '@testing-library/react';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getRoute} from '@src/libs/actions/expenses/distance';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {useFetchRoute} from './useFetchRoute';
import {useUnreadableReceiptRestart} from './useUnreadableReceiptRestart';

// Just getRoute is replaced; the hook also needs the module's real sanitizeWaypoints to compare
// stops.
vi.mock(import('@src/libs/actions/expenses/distance'), async (original) => ({...(await original()), getRoute: vi.fn<typeof getRoute>()}));

const DRAFT: Transaction = {transactionID: '1', amount: 0, currency: 'USD', created: '2026-01-05', merchant: ''};

beforeEach(() => Lodex.init({keys: LODEXKEYS}));
afterEach(() => vi.restoreAllMocks());

test('a route is asked for once for each set of stops, one request at a time', () => {
    const drive = (addresses: string[], isLoading = false): Transaction => ({
        ...DRAFT,
        iouRequestType: 'distance-map',
        comment: {isLoading, waypoints: Object.fromEntries(addresses.map((address, index) => [`waypoint${index}`, {address}]))},
    });
    const {rerender} = renderHook((draft: Transaction) => useFetchRoute(draft, draft.comment?.waypoints), {
        initialProps: drive(['A', 'A']),
    });
    // Turns each recorded request into the string of its addresses, so a call with stops A and B
    // reads 'AB'.
    const asked = () =>
        vi.mocked(getRoute).mock.calls.map(([, stops]) =>
            Object.values(stops)
                .map(({address}) => address)
                .join(''),
        );

    // The change to A and B sends the first request. The switch to C comes while that one is
    // loading, so it has to wait.
    rerender(drive(['A', 'B']));
    rerender(drive(['A', 'B'], true));
    rerender(drive(['A', 'C'], true));
    expect(asked()).toEqual(['AB']);

    // The answer is that of the old stops
    rerender({...drive(['A', 'C']), routes: {route0: {distance: 5, geometry: {coordinates: []}}}});
    // The route that arrived belonged to A and B, so AC has been requested by now. When loading
    // then ends without a route, the same stops must not be asked for again.
    rerender(drive(['A', 'C'], true));
    // This request fails
    rerender(drive(['A', 'C']));
    expect(asked()).toEqual(['AB', 'AC']);
});

test.each([
    ['scan', true],
    ['manual', false],
] as const)('a %s draft loses a receipt whose file is gone', async (iouRequestType, isRestarted) => {
    // A rejected fetch stands for a blob address whose file no longer exists.
    vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
    const goBack = vi.spyOn(Navigation, 'goBack').mockImplementation(() => {});
    const draft = {...DRAFT, iouRequestType, filename: 'a.png', receipt: {source: 'blob:gone'}};
    // The second draft shows the difference between a restart, which removes it too, and merely
    // losing the receipt, which leaves it alone.
    await Lodex.multiSet({transactionsDraft_1: draft, transactionsDraft_2: {...draft, transactionID: '2'}});

    renderHook(() => useUnreadableReceiptRestart(draft, '7', 'submit', 'create'));

    await expect.poll(() => Lodex.getCached('transactionsDraft_1')?.receipt).toBeUndefined();
    expect(goBack.mock.calls).toEqual(isRestarted ? [['create/submit/start/1/7/scan']] : []);
    expect(!Lodex.getCached('transactionsDraft_2')).toBe(isRestarted);
});
