/*
 * Gathers the page maps of the settings sections for import from one place, and adds the map with
 * the tab's own root page.
 */
import SCREENS from '@src/constants/SCREENS';

export {aboutPages} from './about/screens';
export {exitSurveyPages} from './exit-survey/screens';
export {preferencesPages} from './preferences/screens';
export {profilePages} from './profile/screens';
export {securityPages} from './security/screens';
export {troubleshootPages} from './troubleshoot/screens';
export {worldmendPages} from './worldmend/screens';

/** The account tab. */
export const settingsPages = {
    // A function, so the page's module is loaded only once it is called.
    [SCREENS.SETTINGS.ROOT]: () => import('./InitialSettingsPage'),
};
