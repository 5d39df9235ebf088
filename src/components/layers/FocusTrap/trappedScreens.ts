import CONST from '@src/constants/CONST';
import SCREENS from '@src/constants/SCREENS';
import {isSidebarScreenName, isSplitNavigatorName} from '@src/libs/Navigation/helpers/routeNames';

/** Tabs of the creation pages: they lie in the pane on every window. */
const TRAPPED_TABS = new Set<string>([
    CONST.TAB.NEW_CHAT,
    CONST.TAB.NEW_ROOM,
    CONST.TAB_REQUEST.DISTANCE,
    CONST.TAB_REQUEST.MANUAL,
    CONST.TAB_REQUEST.SCAN,
]);

/** Screens that stand beside their sidebar on a wide window, so that the focus must be free to move between both. */
const CENTRAL_SCREENS = new Set<string>([
    SCREENS.HOME,
    SCREENS.SETTINGS.ROOT,
    SCREENS.REPORT,
    SCREENS.SETTINGS.PROFILE.ROOT,
    SCREENS.SETTINGS.PREFERENCES.ROOT,
    SCREENS.SETTINGS.SECURITY,
    SCREENS.SETTINGS.WALLET.ROOT,
    SCREENS.SETTINGS.ABOUT,
    SCREENS.WORKSPACES_LIST,
    SCREENS.WORKSPACE.ACCOUNTING.ROOT,
    SCREENS.WORKSPACE.INITIAL,
    SCREENS.WORKSPACE.PROFILE,
    SCREENS.WORKSPACE.WORKFLOWS,
    SCREENS.WORKSPACE.INVOICES,
    SCREENS.WORKSPACE.MEMBERS,
    SCREENS.WORKSPACE.CATEGORIES,
    SCREENS.WORKSPACE.MORE_FEATURES,
    SCREENS.WORKSPACE.TAGS,
    SCREENS.WORKSPACE.TAXES,
    SCREENS.WORKSPACE.REPORTS,
    SCREENS.WORKSPACE.TALLIVO_CARD,
    SCREENS.WORKSPACE.COMPANY_CARDS,
    SCREENS.WORKSPACE.DISTANCE_RATES,
    SCREENS.SEARCH.ROOT,
    SCREENS.SETTINGS.TROUBLESHOOT,
    SCREENS.SETTINGS.WORLDMEND,
    SCREENS.WORKSPACE.RULES,
    SCREENS.WORKSPACE.PER_DIEM,
    SCREENS.WORKSPACE.RECEIPT_PARTNERS,
]);

/** Whether a focused screen keeps the keyboard focus to itself. */
export function isTrappedScreen(routeName: string, shouldUseNarrowLayout: boolean) {
    // The tab bar stands beside a whole tab, and must be within reach from it
    if (isSidebarScreenName(routeName) || isSplitNavigatorName(routeName)) {
        return false;
    }
    return TRAPPED_TABS.has(routeName) || shouldUseNarrowLayout || !CENTRAL_SCREENS.has(routeName);
}
