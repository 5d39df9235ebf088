/** The tabs of the main navigation. */
export const NAVIGATION_TABS = {
    HOME: 'HOME',
    SEARCH: 'SEARCH',
    WORKSPACES: 'WORKSPACES',
    SETTINGS: 'SETTINGS',
} as const;
