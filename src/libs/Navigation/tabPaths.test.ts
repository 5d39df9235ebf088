/*
 * Saves tab paths to session storage and checks which screen or state they lead back to. The
 * storage outlives a single case, so it is cleared before each one: a path left over would change
 * what the next case opens.
 */
import {beforeEach, expect, it} from 'vitest';
import SCREENS from '@src/constants/SCREENS';
import {getAccountTabScreenToOpen} from './navigators/accountTab';
import {
    clearSessionStorage,
    getLastVisitedWorkspaceTabScreen,
    getSettingsTabStateFromSessionStorage,
    saveSettingsTabPathToSessionStorage,
    saveWorkspacesTabPathToSessionStorage,
} from './tabPaths';

beforeEach(clearSessionStorage);

// The last two rows share a path: a narrow window opens the root of the settings in spite of it.
it.each([
    [1280, undefined, {screen: SCREENS.SETTINGS.PROFILE.ROOT, params: {}}],
    [1280, '/settings/wallet', {screen: SCREENS.SETTINGS.WALLET.ROOT}],
    [420, '/settings/wallet', {screen: SCREENS.SETTINGS.ROOT}],
])('opens the account tab of a window %i wide, left at %s, where it should', (width, path, expected) => {
    Object.assign(window, {innerWidth: width});
    if (path) {
        saveSettingsTabPathToSessionStorage(path);
    }
    expect(getAccountTabScreenToOpen()).toEqual(expected);
});

it('remembers the page of the last workspace, and forgets a path that leads nowhere now', () => {
    expect(getLastVisitedWorkspaceTabScreen()).toBeUndefined();
    saveWorkspacesTabPathToSessionStorage('/workspaces/A/tags');
    expect(getLastVisitedWorkspaceTabScreen()).toBe(SCREENS.WORKSPACE.TAGS);
    // Saving accepts the path as it is. The reading finds no state for it and gives undefined.
    saveSettingsTabPathToSessionStorage('/settings/no/longer/there/at/all');
    expect(getSettingsTabStateFromSessionStorage()).toBeUndefined();
});
