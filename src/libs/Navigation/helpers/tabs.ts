/*
 * Links the four tabs to the root views they own, in both directions. Only the list from tab to
 * views is written by hand; the reverse lookup is built from it, and a name in no list gives
 * undefined there.
 */
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';

/**
 * Each value must equal its key, because the values are used to index `TAB_TO_FULLSCREEN`.
 */
export const NAVIGATION_TABS = {
    HOME: 'HOME',
    SEARCH: 'SEARCH',
    WORKSPACES: 'WORKSPACES',
    SETTINGS: 'SETTINGS',
} as const;

export type NavigationTab = keyof typeof NAVIGATION_TABS;

/** The full-screen views of each tab. */
export const TAB_TO_FULLSCREEN: Record<NavigationTab, readonly string[]> = {
    HOME: [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR],
    SEARCH: [NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR],
    WORKSPACES: [SCREENS.WORKSPACES_LIST, NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR],
    SETTINGS: [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR],
};

/** The tab of a full-screen view. */
export const FULLSCREEN_TO_TAB: Record<string, NavigationTab | undefined> = Object.fromEntries(
    Object.values(NAVIGATION_TABS).flatMap((tab) => TAB_TO_FULLSCREEN[tab].map((name) => [name, tab])),
);
