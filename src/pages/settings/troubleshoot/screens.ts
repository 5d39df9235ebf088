/*
 * Maps screen names to functions that import their page when called; the console page serves both
 * the settings and the public screen.
 */
import SCREENS from '@src/constants/SCREENS';

/** Tools for finding out what is wrong. */
export const troubleshootPages = {
    [SCREENS.SETTINGS.TROUBLESHOOT]: () => import('./TroubleshootPage'),
    [SCREENS.SETTINGS.CONSOLE]: () => import('./ConsolePage'),
    [SCREENS.PUBLIC_CONSOLE_DEBUG]: () => import('./ConsolePage'),
    [SCREENS.SETTINGS.SHARE_LOG]: () => import('./ShareLogPage'),
    [SCREENS.TEST_TOOLS_MODAL.ROOT]: () => import('./TestToolsModalPage'),
};
