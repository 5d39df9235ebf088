import SCREENS from '@src/constants/SCREENS';

/** What this client is, and how to use it. */
export const aboutPages = {
    [SCREENS.SETTINGS.ABOUT]: () => import('./AboutPage'),
    [SCREENS.SETTINGS.APP_DOWNLOAD_LINKS]: () => import('./AppDownloadLinksPage'),
    [SCREENS.KEYBOARD_SHORTCUTS]: () => import('./KeyboardShortcutsPage'),
};
