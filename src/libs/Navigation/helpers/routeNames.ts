/*
 * Sorts route names into groups and answers which group a name is in. The sets are built once from
 * the sidebar table and a few names listed by hand, and the small checks look names up in them.
 * Two functions go beyond names: one inspects a state that it is given, the other reads the live
 * root state from `navigationRef`.
 */
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {navigationRef} from '../navigationRef';
import type {AnyState} from '../types';

/** Each split navigator by the screen that stands in its sidebar. */
export const SIDEBAR_TO_SPLIT = {
    [SCREENS.HOME]: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR,
    [SCREENS.SETTINGS.ROOT]: NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR,
    [SCREENS.WORKSPACE.INITIAL]: NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR,
    [SCREENS.DOMAIN.INITIAL]: NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR,
} as const;

export type SidebarScreen = keyof typeof SIDEBAR_TO_SPLIT;
export type SplitNavigatorName = (typeof SIDEBAR_TO_SPLIT)[SidebarScreen];

/**
 * The reverse of the table above, kept by hand. The type demands an entry for each split
 * navigator, but it does not notice a sidebar paired with the wrong one.
 */
export const SPLIT_TO_SIDEBAR: Record<SplitNavigatorName, SidebarScreen> = {
    [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR]: SCREENS.HOME,
    [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR]: SCREENS.SETTINGS.ROOT,
    [NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR]: SCREENS.WORKSPACE.INITIAL,
    [NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR]: SCREENS.DOMAIN.INITIAL,
};

const splitNames = new Set<string>(Object.values(SIDEBAR_TO_SPLIT));
const sidebarNames = new Set<string>(Object.values(SPLIT_TO_SIDEBAR));
/**
 * A split navigator added to `SIDEBAR_TO_SPLIT` becomes full-screen by itself; a view without a
 * sidebar there has to be named here.
 */
const fullScreenNames = new Set<string>([...splitNames, NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.WORKSPACES_LIST]);
/** The navigator stands for its first question, which may be missing from the state. */
const onboardingNames = new Set<string>([NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR, ...Object.values(SCREENS.ONBOARDING)]);
/**
 * Not derived from the table, so a new navigator of this tab must be added here, or its path is
 * not remembered as the tab's.
 */
const workspacesTabNames = new Set<string>([
    NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR,
    SCREENS.WORKSPACES_LIST,
    NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR,
]);

/**
 * The sets hold plain strings so that the name of any route can be asked about. A missing name
 * belongs to no group.
 */
function checkIfScreenHasMatchingNameToSetValues(name: string | undefined, names: ReadonlySet<string>): boolean {
    return !!name && names.has(name);
}

export const isFullScreenName = (name: string | undefined) => checkIfScreenHasMatchingNameToSetValues(name, fullScreenNames);
export const isSplitNavigatorName = (name: string | undefined) => checkIfScreenHasMatchingNameToSetValues(name, splitNames);
export const isSidebarScreenName = (name: string | undefined) => checkIfScreenHasMatchingNameToSetValues(name, sidebarNames);
export const isOnboardingFlowName = (name: string | undefined) => checkIfScreenHasMatchingNameToSetValues(name, onboardingNames);
export const isWorkspacesTabScreenName = (name: string | undefined) => checkIfScreenHasMatchingNameToSetValues(name, workspacesTabNames);
export const isRightModalNavigatorName = (name: string | undefined) => name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR;

/** Whether a report found by search lies open in the right-hand pane. */
export function isSearchReportOpenInRightModal(state: AnyState | undefined): boolean {
    // Only the last route counts, so a report in a pane that has something else over it is not
    // found.
    const last = state?.routes.at(-1);
    if (!last) {
        return false;
    }
    const isSearchReport = (name: unknown) => name === SCREENS.RIGHT_MODAL.SEARCH_REPORT;
    // A navigator may carry its screen in its parameters before it has a state of its own, so both
    // places are checked. The parameters count whatever the route is called.
    return (
        (!!last.params && 'screen' in last.params && isSearchReport(last.params.screen)) ||
        (isRightModalNavigatorName(last.name) && !!last.state?.routes.some((route) => isSearchReport(route.name)))
    );
}

export function isSearchTopmostFullScreenRoute(): boolean {
    // Before the container is ready there is no state to ask for, and the answer is false. Panes
    // above the view are skipped by the search from the end.
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    return state?.routes.findLast((route) => isFullScreenName(route.name))?.name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR;
}

/** The screens that show a file or a picture: windows over everything, with a veil of their own. */
export const FILE_SCREENS = [
    SCREENS.REPORT_ATTACHMENTS,
    SCREENS.REPORT_ADD_ATTACHMENT,
    SCREENS.PROFILE_AVATAR,
    SCREENS.REPORT_AVATAR,
    SCREENS.TRANSACTION_RECEIPT,
    SCREENS.MONEY_REQUEST.RECEIPT_PREVIEW,
    SCREENS.ERECEIPT,
    SCREENS.SHARE.SHARE_DETAILS_ATTACHMENT,
    SCREENS.WORKSPACE.AVATAR,
] as const;

/**
 * Compared one by one because `includes` on this list of literals would not accept an arbitrary
 * string. An undefined name gives false.
 */
export const isFileScreen = (name: string | undefined) => FILE_SCREENS.some((screen) => screen === name);
