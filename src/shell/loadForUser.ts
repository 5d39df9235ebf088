import {lateDrawings} from '@src/assets/icons/lateDrawings';
import SCREENS from '@src/constants/SCREENS';
import {IntlStore} from '@src/languages/IntlStore';
import {preloadPage} from '@src/libs/Navigation/navigators/pages';
import {loadPersonalFormats} from './ClientLocaleProvider';

/** What the first page does without: everything that only users see. */
export async function loadForUser() {
    const [{AuthScreens}, {startForUser}] = await Promise.all([
        import('./AuthScreens'),
        import('@src/setup/startForUser'),
        IntlStore.loadAll(),
        loadPersonalFormats(),
        lateDrawings.load(),
    ]);
    return {AuthScreens, startForUser};
}

/** The store takes a moment to say who is signed in. Where somebody was the last time, everything loads meanwhile. */
const HINT = 'wasSignedIn';

export const rememberSignedIn = (isSignedIn: boolean) => localStorage.setItem(HINT, String(isSignedIn));

export const wasSignedIn = () => localStorage.getItem(HINT) === 'true';

export async function preloadForUser() {
    await Promise.all([loadForUser(), preloadPage(SCREENS.HOME), preloadPage(SCREENS.REPORT)]);
}
