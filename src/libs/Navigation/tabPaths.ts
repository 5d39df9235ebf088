/*
 * Keeps the place where the workspaces and settings tabs were left, as one path each in session
 * storage. Saving stores the path unchecked; reading parses it into a navigation state again, so
 * it is judged by the routes known at that time.
 */
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {findNavigationStateFromPath} from './helpers/getNavigationStateFromPath';
import {maskPath} from './helpers/paths';
import type {AnyState} from './types';

const {WORKSPACES_TAB, SETTINGS_TAB} = CONST.SESSION_STORAGE_KEYS.LAST_VISITED_PATH;

const saveTabPathToSessionStorage = (key: string, path: string) => sessionStorage.setItem(key, path);

function getTabStateFromSessionStorage(key: string): AnyState | undefined {
    const path = sessionStorage.getItem(key);
    // Without a saved path there is nothing to parse, and nothing is logged either.
    const state = path ? findNavigationStateFromPath(path) : undefined;
    if (path && !state) {
        Log.hmmm(`[Navigation] Forgetting a remembered path that leads nowhere: ${maskPath(path)}`);
    }
    return state;
}

/** Where each tab was left, so that it opens there again. A path that no longer leads anywhere counts as none. */
export const saveWorkspacesTabPathToSessionStorage = (path: string) => saveTabPathToSessionStorage(WORKSPACES_TAB, path);
export const getWorkspacesTabStateFromSessionStorage = () => getTabStateFromSessionStorage(WORKSPACES_TAB);
export const saveSettingsTabPathToSessionStorage = (path: string) => saveTabPathToSessionStorage(SETTINGS_TAB, path);
export const getSettingsTabStateFromSessionStorage = () => getTabStateFromSessionStorage(SETTINGS_TAB);

export function getLastVisitedWorkspaceTabScreen(): string | undefined {
    // Goes from the last root route to the last screen inside it, so '/workspaces/A/tags' gives
    // the tags screen. A missing level gives undefined.
    return getWorkspacesTabStateFromSessionStorage()?.routes.at(-1)?.state?.routes.at(-1)?.name;
}

export const clearSessionStorage = () => sessionStorage.clear();
