import {lateDrawings} from '@src/assets/icons/lateDrawings';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {IntlStore} from '@src/languages/IntlStore';
import Log from '@src/libs/diagnostics/Log';
import {loadPersonalFormats} from './ClientLocaleProvider';
import {noteForNextStart} from './noteForNextStart';

const preloadPage = async (screen: string) => (await import('@src/libs/Navigation/navigators/pages')).preloadPage(screen);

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

export const rememberSignedIn = (isSignedIn: boolean) => noteForNextStart(HINT, String(isSignedIn));

export const wasSignedIn = () => localStorage.getItem(HINT) === 'true';

export function preloadForUser() {
    Promise.all([loadForUser(), preloadPage(SCREENS.HOME), preloadPage(SCREENS.REPORT)]).catch((error: unknown) =>
        Log.warn('[setup] The signed-in client did not load ahead', {error: String(error)}),
    );
}

/** What people begin without a connection. A page can't be fetched then, nor afterwards once that has failed. */
const OFFLINE_SCREENS = [
    SCREENS.REPORT,
    // The setup questions end in it
    SCREENS.TEST_DRIVE_MODAL.ROOT,
    'SearchRouter',
    SCREENS.REPORT_ADD_ATTACHMENT,
    SCREENS.REPORT_DETAILS.ROOT,
    SCREENS.REPORT_DESCRIPTION_ROOT,
    SCREENS.REPORT_CHANGE_WORKSPACE_ROOT,
    SCREENS.NEW_CHAT.ROOT,
    ...Object.values(SCREENS.NEW_TASK),
    ...Object.values(SCREENS.TASK),
    ...Object.values(SCREENS.PRIVATE_NOTES),
    ...Object.values(SCREENS.MONEY_REQUEST),
    ...Object.values(SCREENS.MERGE_TRANSACTION),
    ...Object.values(SCREENS.TRANSACTION_DUPLICATE),
    SCREENS.SPLIT_DETAILS.ROOT,
    SCREENS.NEW_REPORT_WORKSPACE_SELECTION,
    SCREENS.ADD_UNREPORTED_EXPENSES_ROOT,
    SCREENS.EDIT_REQUEST.REPORT_FIELD,
    SCREENS.SEARCH.ROOT,
    NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR,
    SCREENS.SEARCH.ADVANCED_FILTERS_RHP,
    // One page draws every filter
    SCREENS.SEARCH.ADVANCED_FILTERS_TYPE_RHP,
    SCREENS.SEARCH.SAVED_SEARCH_RENAME_RHP,
    SCREENS.SEARCH.MONEY_REQUEST_REPORT,
    SCREENS.SEARCH.MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS,
];

/** The longest that these wait for a quiet moment. */
const IDLE_TIMEOUT = 2000;

export function preloadForOffline() {
    const load = async () => {
        for (const screen of OFFLINE_SCREENS) {
            if (!navigator.onLine) {
                window.addEventListener('online', preloadForOffline, {once: true});
                return;
            }
            await preloadPage(screen);
        }
    };
    const start = () => void load().catch((error: unknown) => Log.warn('[setup] Pages did not load ahead', {error: String(error)}));
    requestIdleCallback(start, {timeout: IDLE_TIMEOUT});
}
