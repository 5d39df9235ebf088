/*
 * Checks how the search actions change the store, with the calls to the server replaced by mocks,
 * so that a test decides the answer itself. For saved searches, the update lists handed to `write`
 * are caught and applied by hand, first the optimistic one and then the one for success or
 * failure. Tests of `search` give the request a result for one call and look at the snapshot
 * afterwards. They share one parsed query and its snapshot key, and the store is cleared before
 * each test, so a test has to seed what it needs.
 */
import {beforeAll, beforeEach, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import * as API from '@src/libs/server/API';
import {buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import type {LodexData} from '@src/types/lodex/Request';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {deleteSavedSearch, dismissSavedSearchError, getLodexLoadingData, saveSearch, search, takeResultsAlong} from '.';

// Vitest lifts this above the imports, so the actions already get the mocks when they load.
// Without a result given by a test, the request resolves to nothing, while waiting for writes ends
// at once.
vi.mock('@src/libs/server/API', () => ({
    write: vi.fn<typeof API.write>(),
    waitForWrites: vi.fn<typeof API.waitForWrites>(() => Promise.resolve()),
    makeRequestWithSideEffects: vi.fn<typeof API.makeRequestWithSideEffects>(),
}));

const {SAVED_SEARCHES, REPORT_NAVIGATION_LAST_SEARCH_QUERY} = LODEXKEYS;
const queryJSON = buildSearchQueryJSON('type:expense-report amount>5') as SearchQueryJSON;
const key = `snapshot_${queryJSON.hash}` as const;

/** Sends a change, and lets the service accept or refuse it. */
async function answer(change: () => void, result: 'successData' | 'failureData') {
    // Filled while `change` runs, so the action has to call `write` before it returns. Otherwise
    // both updates below would apply empty lists.
    let lists: LodexData = {};
    vi.mocked(API.write).mockImplementationOnce((_command, _parameters, updates = {}) => {
        lists = updates;
        return Promise.resolve();
    });
    change();
    await Lodex.update(lists.optimisticData ?? []);
    // Has to be read between the two updates, as the second one overwrites what the user sees
    // while waiting.
    const shown = Lodex.getCached(SAVED_SEARCHES)?.[queryJSON.hash];
    await Lodex.update(lists[result] ?? []);
    return [shown, Lodex.getCached(SAVED_SEARCHES)?.[queryJSON.hash]];
}

beforeAll(() => Lodex.init({keys: LODEXKEYS}));
beforeEach(() => Lodex.clear());

it('keeps a saved search as it was when the service refuses a change, and says so', async () => {
    const query = queryJSON.inputQuery;
    // Matches any object of errors, so the wording and the keys of the errors are left open.
    const failed = {errors: expect.objectContaining({}) as object};
    const [shown, refused] = await answer(() => saveSearch({queryJSON, newName: 'Big'}), 'failureData');
    expect(shown).toEqual({name: 'Big', query, pendingAction: 'add'});
    expect(refused).toEqual({...shown, ...failed});
    // The service has never accepted this entry, so putting the error away removes it altogether.
    await dismissSavedSearchError(`${queryJSON.hash}`);
    expect(Lodex.getCached(SAVED_SEARCHES)?.[queryJSON.hash]).toBeUndefined();

    expect((await answer(() => saveSearch({queryJSON, newName: 'Big'}), 'successData'))[1]).toEqual({name: 'Big', query});
    expect((await answer(() => saveSearch({queryJSON, newName: 'Bigger'}), 'failureData'))[1]).toEqual({name: 'Big', query, ...failed});
    expect((await answer(() => deleteSavedSearch(queryJSON.hash), 'failureData'))[1]).toEqual({name: 'Big', query, ...failed});
    // Here the entry is known to the service, so only the error goes and the search itself stays.
    await dismissSavedSearchError(`${queryJSON.hash}`);
    expect(Lodex.getCached(SAVED_SEARCHES)?.[queryJSON.hash]).toEqual({name: 'Big', query});
    expect((await answer(() => deleteSavedSearch(queryJSON.hash), 'successData'))[1]).toBeUndefined();
});

// The columns are the offset, whether the client is offline, and whether earlier results survive.
// Only a first page that fails online loses them.
it.each([
    ['online', 0, false, false],
    ['on a later page', 50, false, true],
    ['offline', 0, true, true],
])('a search that fails %s', async (_, offset, isOffline, isKept) => {
    await Lodex.merge(key, {data: {report_1: {reportID: '1'}}});
    const {optimisticData, failureData} = getLodexLoadingData(queryJSON.hash, queryJSON, offset, isOffline);
    await Lodex.update([...optimisticData, ...failureData]);
    const snapshot = Lodex.getCached(key);
    expect(!!snapshot?.data.report_1).toBe(isKept);
    expect(snapshot?.search.isLoading).toBe(false);
    expect(Object.values(snapshot?.errors ?? {})).toEqual(['common.genericErrorMessage']);
});

it('is no longer a failure once it is tried again, also while writes go first', async () => {
    await Lodex.merge(key, {search: {isLoading: false}, errors: {1: 'common.genericErrorMessage'}});
    let meanwhile: unknown;
    // Looks into the store at the moment when `search` waits for the writes. The old error has to
    // be gone and the loading mark set by then, not only when the request starts.
    vi.mocked(API.waitForWrites).mockImplementationOnce(() => {
        meanwhile = Lodex.getCached(key);
        return Promise.resolve();
    });
    vi.mocked(API.makeRequestWithSideEffects).mockResolvedValueOnce({jsonCode: 200});
    await search({queryJSON});
    expect(meanwhile).toEqual({search: {isLoading: true}});
});

it('is a failure again when a refresh fails, too, and keeps the results in sight', async () => {
    const data = {report_1: {reportID: '1'}};
    await Lodex.merge(key, {data, search: {offset: 50}, errors: {1: 'common.genericErrorMessage'}});
    vi.mocked(API.makeRequestWithSideEffects).mockResolvedValueOnce({jsonCode: 400});
    await search({queryJSON, offset: 50, isRefresh: true});
    expect(Lodex.getCached(key)).toMatchObject({data, search: {isLoading: false, offset: 50}, errors: expect.objectContaining({})});
});

it('remembers how many reports a search has found', async () => {
    // Two of the three records are reports, so the length remembered below is 2; the policy does
    // not count.
    const value = {data: {report_1: {}, report_2: {}, policy_1: {}}, search: {hasMoreResults: true}};
    vi.mocked(API.makeRequestWithSideEffects).mockResolvedValueOnce({jsonCode: 200, lodexData: [{lodexMethod: 'set', key, value}]});
    expect(await search({queryJSON})).toBe(200);
    expect(Lodex.getCached(REPORT_NAVIGATION_LAST_SEARCH_QUERY)).toMatchObject({
        hasMoreResults: true,
        previousLengthOfResults: 2,
        allowPostSearchRecount: true,
    });
    // A request that throws makes `search` resolve to nothing instead of rejecting.
    vi.mocked(API.makeRequestWithSideEffects).mockRejectedValueOnce(new Error('offline'));
    expect(await search({queryJSON})).toBeUndefined();
});

it('shows the results at hand in another order, too, while the client is offline', async () => {
    const query = `${queryJSON.inputQuery} sortBy:from`;
    const data = {report_1: {reportID: '1'}};
    await Lodex.multiSet({[LODEXKEYS.NETWORK]: {isOffline: true}, [key]: {data, search: {}}});
    // Another order gives another hash and so another snapshot. The next line reads it without
    // waiting, so the results have to be in the cache when this call returns.
    takeResultsAlong(queryJSON.hash, query);
    expect(Lodex.getCached(`snapshot_${buildSearchQueryJSON(query)?.hash}`)?.data).toEqual(data);
});
