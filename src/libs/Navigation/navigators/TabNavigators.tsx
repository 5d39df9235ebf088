/*
 * Makes the four tabs that pair a sidebar with pages, from one factory and a definition for each.
 * The factory runs as the module loads and returns a component, which registers the sidebar screen
 * and the pages with the split navigator and hands it the route it is drawn under. Which sidebar
 * belongs to a tab follows from its name through SPLIT_TO_SIDEBAR.
 */
import {useRoute} from '@react-navigation/core';
import {useState} from 'react';
import {FocusTrapForScreen} from '@src/components/layers/FocusTrap/FocusTrapForScreen';
import CONST from '@src/constants/CONST';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {getCurrentUrl, shouldOpenOnAdminRoom} from '../currentUrl';
import type {SplitNavigatorName} from '../helpers/routeNames';
import {SPLIT_TO_SIDEBAR} from '../helpers/routeNames';
import {createSplitNavigator} from './createSplitNavigator';
import {getPage} from './pages';
import {usePreloadFullScreenNavigators} from './usePreloadFullScreenNavigators';
import {useSlideAnimationAfterFirstTransition} from './screenOptions/useSlideAnimationAfterFirstTransition';
import {useSplitNavigatorScreenOptions} from './screenOptions/useSplitNavigatorScreenOptions';

type TabDefinition = {
    name: SplitNavigatorName;
    /** Pages in order; the first is shown beside the sidebar until another is chosen. */
    pages: readonly [string, ...string[]];
    /**
     * Takes the place of the first page as the central screen. It is a plain string, so the
     * compiler does not check that pages contains it.
     */
    defaultPage?: string;
    shouldPreloadOthers?: boolean;
    isOpenedFromTab?: boolean;
    hasOwnFocusTrap?: boolean;
    /**
     * Asked once for each page, but not for the sidebar, when the tab mounts. Undefined leaves the
     * page without initial params.
     */
    getInitialParams?: (screen: string) => object | undefined;
};

const Split = createSplitNavigator();

/** Makes the view of a tab that has a sidebar. */
function createTabNavigator({
    name,
    pages,
    defaultPage = pages[0],
    shouldPreloadOthers = false,
    isOpenedFromTab = false,
    hasOwnFocusTrap = true,
    getInitialParams,
}: TabDefinition) {
    const sidebarScreen = SPLIT_TO_SIDEBAR[name];

    function TabNavigator() {
        const route = useRoute();
        const screenOptions = useSplitNavigatorScreenOptions();
        // Kept in state so that the params are worked out once per mounted tab. They may come from
        // the current address, which moves on as the user navigates, and a later render must not
        // hand out different ones.
        const [initialParams] = useState(() => Object.fromEntries(pages.map((page) => [page, getInitialParams?.(page)])));
        usePreloadFullScreenNavigators(shouldPreloadOthers);
        useSlideAnimationAfterFirstTransition(route.key, isOpenedFromTab);

        const navigator = (
            <Split.Navigator
                sidebarScreen={sidebarScreen}
                defaultCentralScreen={defaultPage}
                parentRoute={route}
                screenOptions={screenOptions}
            >
                {[sidebarScreen, ...pages].map((screen) => (
                    <Split.Screen key={screen} name={screen} getComponent={() => getPage(screen)} initialParams={initialParams[screen]} />
                ))}
            </Split.Navigator>
        );
        return hasOwnFocusTrap ? <FocusTrapForScreen>{navigator}</FocusTrapForScreen> : navigator;
    }
    // Without it, React's tools would show each of these tabs as TabNavigator.
    TabNavigator.displayName = name;
    return TabNavigator;
}

/** The chat that the page's own address asks for. */
function getInitialReportParams() {
    // On a path that does not match, exec returns null, which the optional chaining turns into
    // undefined. new URL throws on a bare path, so this relies on getCurrentUrl giving an absolute
    // address.
    const reportID = CONST.REGEX.REPORT_ID_FROM_PATH.exec(new URL(getCurrentUrl()).pathname)?.[1];
    // Spreading undefined or false adds nothing, so a key is there only when it has a value. If
    // the expression captures '123' and no admin room is asked for, the result is {reportID:
    // '123'}; with neither it is {}.
    return {...(reportID && {reportID}), ...(shouldOpenOnAdminRoom() && {openOnAdminRoom: true})};
}

/**
 * getInitialReportParams ignores which page it is asked for, which fits as long as this tab has a
 * single page.
 */
export const ReportsSplitNavigator = createTabNavigator({
    name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR,
    pages: [SCREENS.REPORT],
    shouldPreloadOthers: true,
    hasOwnFocusTrap: false,
    getInitialParams: getInitialReportParams,
});

/**
 * The profile stands third in the list, so without defaultPage the preferences would be the
 * central screen.
 */
export const SettingsSplitNavigator = createTabNavigator({
    name: NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR,
    pages: [
        SCREENS.SETTINGS.PREFERENCES.ROOT,
        SCREENS.SETTINGS.SECURITY,
        SCREENS.SETTINGS.PROFILE.ROOT,
        SCREENS.SETTINGS.WALLET.ROOT,
        SCREENS.SETTINGS.ABOUT,
        SCREENS.SETTINGS.TROUBLESHOOT,
        SCREENS.SETTINGS.WORLDMEND,
    ],
    defaultPage: SCREENS.SETTINGS.PROFILE.ROOT,
    shouldPreloadOthers: true,
});

/**
 * With no defaultPage, the first entry is the central screen; putting another page in front
 * changes what the tab opens with.
 */
export const WorkspaceSplitNavigator = createTabNavigator({
    name: NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR,
    pages: [
        SCREENS.WORKSPACE.PROFILE,
        SCREENS.WORKSPACE.WORKFLOWS,
        SCREENS.WORKSPACE.INVOICES,
        SCREENS.WORKSPACE.MEMBERS,
        SCREENS.WORKSPACE.ACCOUNTING.ROOT,
        SCREENS.WORKSPACE.CATEGORIES,
        SCREENS.WORKSPACE.MORE_FEATURES,
        SCREENS.WORKSPACE.TAGS,
        SCREENS.WORKSPACE.TAXES,
        SCREENS.WORKSPACE.REPORTS,
        SCREENS.WORKSPACE.TALLIVO_CARD,
        SCREENS.WORKSPACE.COMPANY_CARDS,
        SCREENS.WORKSPACE.PER_DIEM,
        SCREENS.WORKSPACE.RECEIPT_PARTNERS,
        SCREENS.WORKSPACE.DISTANCE_RATES,
        SCREENS.WORKSPACE.RULES,
    ],
    shouldPreloadOthers: true,
    isOpenedFromTab: true,
});

export const DomainSplitNavigator = createTabNavigator({
    name: NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR,
    pages: [SCREENS.DOMAIN.SAML],
    isOpenedFromTab: true,
});
