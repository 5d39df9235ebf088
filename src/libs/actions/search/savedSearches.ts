import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {write} from '@src/libs/server/API';
import Log from '@src/libs/diagnostics/Log';
import type {SavedSearches, SearchQueryJSON} from '@src/types/lodex/Search';

const change = (hash: string | number, value: Partial<SavedSearches[string]> | null) =>
    mergeUpdate(LODEXKEYS.SAVED_SEARCHES, {[hash]: value});

const logFailure = (error: unknown) => Log.warn('[Search] A saved search was not queued', {error: String(error)});

const refusal = () => ({errors: errorWithMessage('common.genericErrorMessage')});

/** Whether the service has never had it. */
const isUnsaved = (saved: SavedSearches[string] | undefined) => !saved || saved.pendingAction === 'add';

/**
 * Keeps a search under a name; one that is kept already gets the new name, and its old one back when the service refuses. A refused new one
 * stays with its error until the user puts it away, so that what was typed can be tried again.
 */
export function saveSearch({queryJSON, newName}: {queryJSON: SearchQueryJSON; newName?: string}) {
    const {hash, inputQuery} = queryJSON;
    const name = newName || inputQuery || '';
    const saved = Lodex.getCached(LODEXKEYS.SAVED_SEARCHES)?.[hash];
    write(
        WRITE_COMMANDS.SAVE_SEARCH,
        {jsonQuery: JSON.stringify(queryJSON), newName: name},
        {
            optimisticData: [change(hash, {pendingAction: 'add', name, query: inputQuery, errors: null})],
            successData: [change(hash, {pendingAction: null})],
            failureData: [
                change(hash, isUnsaved(saved) ? refusal() : {pendingAction: null, name: saved?.name, query: saved?.query, ...refusal()}),
            ],
        },
    ).catch(logFailure);
}

export function deleteSavedSearch(hash: string | number) {
    write(
        WRITE_COMMANDS.DELETE_SAVED_SEARCH,
        {hash},
        {
            optimisticData: [change(hash, {pendingAction: 'delete', errors: null})],
            successData: [change(hash, null)],
            failureData: [change(hash, {pendingAction: null, ...refusal()})],
        },
    ).catch(logFailure);
}

export function dismissSavedSearchError(hash: string) {
    const saved = Lodex.getCached(LODEXKEYS.SAVED_SEARCHES)?.[hash];
    return Lodex.update([change(hash, isUnsaved(saved) ? null : {errors: null})]);
}
