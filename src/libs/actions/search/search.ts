import Lodex, {mergeUpdate} from '@lodex';
import {isRecord} from '@lodex/values';
import {READ_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LODEX_METHOD} from '@src/constants/wire';
import {makeRequestWithSideEffects, waitForWrites} from '@src/libs/server/API';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import Log from '@src/libs/diagnostics/Log';
import {buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import type {SearchKey} from '@src/libs/search/SearchUIUtils';
import {recheckConnection} from '@src/libs/server/Network/connection';
import {keepRefusedExpenses} from '@src/libs/actions/expenses/create/getSearchLodexUpdate';
import {isOffline as isClientOffline} from '@src/libs/server/Network/NetworkStore';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexData} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {saveLastSearchParams} from './lastSearch';

const {SNAPSHOT, REPORT} = LODEXKEYS.DARUZUZION;

/** Changes records among the results of one search, by their keys. */
export const changeResults = (hash: number, data: Record<string, object | null>): LodexUpdate => ({
    lodexMethod: LODEX_METHOD.MERGE,
    key: `${SNAPSHOT}${hash}`,
    value: {data},
});

/** Without a connection, the results at hand stand in for those of the same search in another order that was never fetched. */
export function takeResultsAlong(hash: number, query: string) {
    const results = Lodex.getCached(`${SNAPSHOT}${hash}`);
    const reordered = buildSearchQueryJSON(query);
    if (isClientOffline() && results && reordered && isEmptyObject(Lodex.getCached(`${SNAPSHOT}${reordered.hash}`)?.data)) {
        void Lodex.set(`${SNAPSHOT}${reordered.hash}`, results);
    }
}

/** What every command on a search's results does to them: loading, ready, or failed. */
export function getLodexLoadingData(
    hash: number,
    queryJSON?: SearchQueryJSON,
    offset?: number,
    isOffline = false,
): Required<Pick<LodexData, 'optimisticData' | 'finallyData' | 'failureData'>> {
    const key = `${SNAPSHOT}${hash}` as const;
    // Results that are in sight stay when the next page of them can't be fetched, and that page is still to come.
    const before = offset ? {offset: Math.max(0, offset - CONST.SEARCH.RESULTS_PAGE_SIZE)} : {};
    const emptied: LodexUpdate[] = isOffline || offset ? [] : [{lodexMethod: LODEX_METHOD.MERGE, key, value: {data: []}}];
    return {
        optimisticData: [mergeUpdate(key, {search: {isLoading: true, ...(offset ? {offset} : {})}}), mergeUpdate(key, {errors: null})],
        finallyData: [mergeUpdate(key, {search: {isLoading: false}})],
        failureData: [
            ...emptied,
            mergeUpdate(key, {
                search: {status: queryJSON?.status, type: queryJSON?.type, isLoading: false, ...before},
                errors: errorWithMessage('common.genericErrorMessage'),
            }),
        ],
    };
}

export interface SearchParams {
    queryJSON: SearchQueryJSON;
    searchKey?: SearchKey;
    offset?: number;
    shouldCalculateTotals?: boolean;
    /** How many reports are known from the pages before. */
    prevReportsLength?: number;
    isOffline?: boolean;
    /** Fetches anew all that lies up to the offset's page. The results in sight stay when that fails. */
    isRefresh?: boolean;
}

/** A report's chat comes along with it. */
const isChat = (report: unknown) => isRecord(report) && report.type === CONST.REPORT.TYPE.CHAT;

/** The results as the service has sent them. */
function readSnapshot(response: Response, hash: number) {
    const updates = response.lodexData ?? [];
    const value = (updates.find(({key}) => key === `${SNAPSHOT}${hash}`) ?? updates[0])?.value;
    const {data, search} = isRecord(value) ? value : {};
    const results = isRecord(search) ? search : {};
    return {
        reportCount: Object.entries(isRecord(data) ? data : {}).filter(([key, record]) => key.startsWith(REPORT) && !isChat(record)).length,
        offset: Number(results.offset) || 0,
        hasMoreResults: !!results.hasMoreResults,
    };
}

/** Asks the service for the results of a query. They arrive in the store under the query's hash. */
export async function search({
    queryJSON,
    searchKey,
    offset,
    shouldCalculateTotals = false,
    prevReportsLength,
    isOffline = false,
    isRefresh = false,
}: SearchParams): Promise<Response['jsonCode']> {
    const {hash, filters} = queryJSON;
    // The service reads the tree; the flat list says the same.
    const jsonQuery = JSON.stringify({...queryJSON, flatFilters: undefined, searchKey, offset, filters, shouldCalculateTotals, isRefresh});
    const last = Lodex.getCached(LODEXKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY);
    const remembered = {queryJSON, searchKey, offset};
    await saveLastSearchParams({...remembered, allowPostSearchRecount: false});
    const {optimisticData, finallyData} = getLodexLoadingData(hash, queryJSON, isRefresh ? undefined : offset);
    const isAfterFailure = !!Lodex.getCached(`${SNAPSHOT}${hash}`)?.errors;
    if (isAfterFailure) {
        // On a slow line the writes before it take long, and meanwhile the old failure would stand there as if nobody tried again
        await Lodex.update(optimisticData);
    }
    await waitForWrites(READ_COMMANDS.SEARCH);
    // A page that has failed is loading until the failure shows, for the list would ask for the one after it
    const successData = keepRefusedExpenses(queryJSON);
    // Without its old failure, a list that has nothing to show would load for ever
    const canFailUnseen = isRefresh && !isAfterFailure;
    const updates = canFailUnseen
        ? {optimisticData, successData, finallyData}
        : {optimisticData, successData: [...successData, ...finallyData]};
    const response = await makeRequestWithSideEffects(READ_COMMANDS.SEARCH, {hash, jsonQuery}, updates).catch((error: unknown) => {
        Log.info('[Search] No answer to a search', false, {error: String(error)});
        return undefined;
    });
    if (response?.jsonCode !== CONST.JSON_CODE.SUCCESS && !canFailUnseen) {
        // Without a connection the old results are better than none
        const isLost = !response && (await recheckConnection());
        const failed = getLodexLoadingData(hash, queryJSON, isRefresh ? undefined : offset, isRefresh || isOffline || isLost);
        await Lodex.update(failed.failureData, {isBeneath: true});
    }
    // A slow answer must not lead the steps between reports back into a search that has been left.
    if (Lodex.getCached(LODEXKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY)?.queryJSON?.hash !== hash) {
        return response?.jsonCode;
    }
    if (response?.jsonCode !== CONST.JSON_CODE.SUCCESS) {
        if (last?.queryJSON?.hash === hash) {
            await saveLastSearchParams(last);
        }
        return response?.jsonCode;
    }
    const {reportCount, hasMoreResults, offset: answeredOffset} = readSnapshot(response, hash);
    const isWhole = isRefresh || !answeredOffset;
    if (isWhole || prevReportsLength) {
        await saveLastSearchParams({
            ...remembered,
            hasMoreResults,
            previousLengthOfResults: isWhole ? reportCount : prevReportsLength,
            allowPostSearchRecount: isWhole,
        });
    }
    return response.jsonCode;
}
