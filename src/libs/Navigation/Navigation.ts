import {CommonActions, StackActions} from '@react-navigation/core';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import Log from '@src/libs/diagnostics/Log';
import {startSpan} from '@src/libs/diagnostics/spans';
import type {Account} from '@src/types/lodex/people/Account';
import {getSession} from '@src/libs/people/SessionUtils';
import {findNavigationStateFromPath} from './helpers/getNavigationStateFromPath';
import {getPathFromState} from './helpers/getPathFromState';
import {expectScreenOf} from './helpers/goingOn';
import {goUp} from './helpers/goUp';
import {linkTo} from './helpers/linkTo';
import {onModalDismissedOnce} from './helpers/modalDismissal';
import {maskPath, normalizePath} from './helpers/paths';
import {isFullScreenName, isOnboardingFlowName, isRightModalNavigatorName, isSplitNavigatorName} from './helpers/routeNames';
import {isStackedOverSidebar} from './helpers/sidebarReturn';
import {
    findTopmostReportRoute,
    getFocusedRoute,
    getNestedState,
    getParam,
    isReportOpenInRightModal,
    listScreens,
    removeRoutes,
} from './helpers/state';
import {isTwoFactorSetupRoute, mustSetUpTwoFactor} from './helpers/twoFactorGate';
import {navigationRef} from './navigationRef';
import type {AnyRoute, AnyState, GoBackOptions, NavigateOptions, RootState} from './types';

type Destination = {route?: string; backToRoute?: string};

/** Pages that change who is signed in. Only an address from outside opens them for a user, never a link or a target inside. */
const SIGN_IN_SCREENS = new Set<string>([
    SCREENS.TRANSITION_BETWEEN_APPS,
    SCREENS.VALIDATE_LOGIN,
    SCREENS.UNLINK_LOGIN,
    SCREENS.DESKTOP_SIGN_IN_REDIRECT,
]);

let account: Account | undefined;
Lodex.connectWithoutView({
    key: LODEXKEYS.ACCOUNT,
    callback: (value) => {
        account = value;
    },
});

/** The last route asked for before there was anything to show it in. */
let pendingRoute: {route: string; options?: NavigateOptions} | undefined;

/** Whether the next container leaves the page's address, which the one before has left behind. */
let shouldBeginAtHome = false;

let markReady: () => void = () => {};
const readiness = new Promise<void>((resolve) => {
    markReady = resolve;
});

/** Called when the next container has mounted. Signing in brings one, and whatever listens to the one before goes with that. */
const waitingForContainer: Array<() => void> = [];

const getRootState = () => (navigationRef.isReady() ? (navigationRef.getRootState() as RootState | undefined) : undefined);

/** Whether an operation may go ahead now. */
function canNavigate(operationName: string, {route, backToRoute}: Destination = {}): boolean {
    const destination = route ?? backToRoute;
    if (mustSetUpTwoFactor(account) && destination !== undefined && !isTwoFactorSetupRoute(destination)) {
        Log.info(`[Navigation] Blocked navigation because 2FA is required to be set up to access route: ${maskPath(destination)}`);
        return false;
    }
    if (navigationRef.isReady()) {
        return true;
    }
    Log.hmmm(`[Navigation] ${operationName} failed because navigation ref was not yet ready`, {
        route: route && maskPath(route),
        backToRoute: backToRoute && maskPath(backToRoute),
    });
    return false;
}

/** Routes come from links and from parameters such as `backTo` too, and anybody can write those. */
function leadsToPage(route: string): boolean {
    const state = findNavigationStateFromPath(route);
    if (state && !(getSession()?.authToken && state.routes.some(({name}) => SIGN_IN_SCREENS.has(name)))) {
        return true;
    }
    Log.warn('[Navigation] The route leads to no page that may be opened', {route: maskPath(route)});
    return false;
}

/** Begins to measure how long a report takes to open; the report ends it when it is drawn. */
function measureReportOpening(route: string) {
    const reportID = /^(?:search\/)?r\/(\w+)/.exec(route)?.[1];
    if (reportID) {
        startSpan(`${CONST.TELEMETRY.SPAN_OPEN_REPORT}_${reportID}`, {
            name: route.startsWith('r/') ? '/r/*' : '/search/r/*',
            op: CONST.TELEMETRY.SPAN_OPEN_REPORT,
            attributes: {reportID},
        });
    }
}

/** Shows the screen of a route made by `ROUTES`. */
function navigate(route: string, options?: NavigateOptions) {
    if (!canNavigate('navigate', {route})) {
        if (!navigationRef.isReady()) {
            Log.hmmm(`[Navigation] Container not yet ready, storing route as pending: ${maskPath(route)}`);
            pendingRoute = {route, options};
        }
        return;
    }
    if (!leadsToPage(route)) {
        if (options?.forceReplace) {
            goBack();
        } else {
            navigationRef.dispatch(StackActions.push(SCREENS.NOT_FOUND));
        }
        return;
    }
    measureReportOpening(route);
    linkTo(navigationRef.current, route, options);
}

/**
 * The same for the button of a page that shows what is chosen, to the page that commits it (`PAGES_BEFORE`). Never for a route that a link
 * or a parameter has named.
 */
function goOn(route: string, options?: NavigateOptions) {
    expectScreenOf(route);
    navigate(route, options);
}

/** Goes back one step, or to the given route. */
function goBack(backToRoute?: string, {compareParams = true}: GoBackOptions = {}) {
    if (!canNavigate('goBack', {backToRoute})) {
        return;
    }
    if (backToRoute && leadsToPage(backToRoute)) {
        if (!navigationRef.current) {
            Log.hmmm("[Navigation] Unable to go up. Can't navigate.");
            return;
        }
        goUp(navigationRef.current, backToRoute, compareParams);
        return;
    }
    if (!navigationRef.canGoBack()) {
        Log.hmmm('[Navigation] Unable to go back');
        return;
    }
    navigationRef.goBack();
}

/** Leaves the choice of an export account: back to the company cards where the user came from, else one step. */
function goBackFromExportConnection(shouldGoBackToSpecificRoute: boolean, backTo?: string) {
    if (!shouldGoBackToSpecificRoute || !backTo?.includes('company-cards')) {
        goBack();
        return;
    }
    goBack(backTo.replace(/\/edit\/export$/, ''), {compareParams: false});
}

/** Called by the container each time it has mounted. A route that waited goes through `navigate`, and so through its gate. */
function handleReady() {
    markReady();
    // A page that a link has opened stays.
    if (shouldBeginAtHome && getRootState()?.routes.at(-1)?.name === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR) {
        resetToHome();
    }
    shouldBeginAtHome = false;
    const waiting = pendingRoute;
    pendingRoute = undefined;
    if (waiting) {
        navigate(waiting.route, waiting.options);
    }
    waitingForContainer.splice(0).forEach((goOn) => goOn());
}

const isNavigationReady = () => readiness;

/** Resolves once the signed-in screens are there, so that a link to one of them can be followed. */
async function waitForProtectedRoutes(): Promise<void> {
    if (getRootState()?.routeNames.includes(NAVIGATORS.RIGHT_MODAL_NAVIGATOR)) {
        return;
    }
    await new Promise<void>((resolve) => {
        waitingForContainer.push(resolve);
    });
    await waitForProtectedRoutes();
}

/** Closes everything that lies over the full-screen view. */
function dismissModal() {
    if (canNavigate('dismissModal')) {
        navigationRef.dispatch({type: CONST.NAVIGATION.ACTION_TYPE.DISMISS_MODAL, target: navigationRef.getRootState()?.key});
    }
}

function dismissModalWithReport({reportID, reportActionID}: {reportID: string; reportActionID?: string}) {
    dismissModal();
    navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID, reportActionID));
}

/** Closes the right-hand pane with all its steps, and nothing else. */
function closeRHPFlow() {
    const state = getRootState();
    if (state && isRightModalNavigatorName(state.routes[state.index]?.name)) {
        navigationRef.dispatch({...StackActions.pop(), target: state.key});
    }
}

/** The address shown now, query included. */
function getActiveRoute(): string {
    const state = getRootState();
    return state ? normalizePath(getPathFromState(state)) : '';
}

const getActiveRouteWithoutParams = () => getActiveRoute().split('?')[0] ?? '';

const isActiveRoute = (route: string) => getActiveRoute() === normalizePath(route);

/** The address to come back to when a report is read in the right-hand pane; empty otherwise. */
const getReportRHPActiveRoute = () => (isReportOpenInRightModal(getRootState()) ? getActiveRoute() : '');

const getTopmostReportId = (state: AnyState | undefined = getRootState()) => getParam(findTopmostReportRoute(state), 'reportID');

const getTopmostReportActionId = () => getParam(findTopmostReportRoute(getRootState()), 'reportActionID');

function getReportRouteByID(reportID: string): AnyRoute | undefined {
    return listScreens(getRootState()).find((route) => route.name === SCREENS.REPORT && getParam(route, 'reportID') === reportID);
}

function removeFromState(shouldRemove: (route: AnyRoute) => boolean) {
    const state = getRootState();
    const next = state && removeRoutes(state, shouldRemove);
    if (next && next !== state && next.routes.length > 0) {
        navigationRef.dispatch({...CommonActions.reset(next), target: next.key});
    }
}

const removeScreenByKey = (key: string) => removeFromState((route) => route.key === key);

const removeScreenFromNavigationState = (screen: string) => removeFromState((route) => route.name === screen);

/** The split navigator that is shown, if the topmost view is one. */
const getFocusedSplitState = () => {
    const view = getRootState()?.routes.findLast(({name}) => isFullScreenName(name));
    return view && isSplitNavigatorName(view.name) ? getNestedState(view) : undefined;
};

/** Returns the shown split navigator to its sidebar. */
function popToSidebar() {
    const state = getFocusedSplitState();
    if (state?.key) {
        navigationRef.dispatch({...StackActions.popToTop(), target: state.key});
    }
}

/** Whether the back button of the shown page leads to its sidebar, and not to the page below. */
function getShouldPopToSidebar(): boolean {
    const state = getFocusedSplitState();
    const focusedKey = getFocusedRoute(getRootState())?.key;
    return !!state?.key && !!focusedKey && isStackedOverSidebar(state.key, focusedKey);
}

function popRootToTop() {
    const state = getRootState();
    if (state) {
        navigationRef.dispatch({...StackActions.popToTop(), target: state.key});
    }
}

/** Removes the top screen of one navigator. */
function pop(stateKey: string) {
    if (canNavigate('pop')) {
        navigationRef.dispatch({...StackActions.pop(), target: stateKey});
    }
}

const goBackToHome = () => goBack(ROUTES.HOME);

function resetToHome() {
    if (canNavigate('resetToHome')) {
        navigationRef.resetRoot({index: 0, routes: [{name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR}]});
    }
}

/** For a window that moves to another account: what its tabs show belongs to the one before. The settings, where people switch, stay. */
function leaveForAccount() {
    const state = getRootState();
    const view = state?.routes.findLast(({name}) => isFullScreenName(name));
    if (state && view?.name === NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR) {
        const rest = removeRoutes(state, ({name, key}) => isFullScreenName(name) && key !== view.key);
        // Also where nothing goes: the browser's history hears by this whose page it is now
        navigationRef.dispatch({...CommonActions.reset({...rest}), target: rest.key});
    } else {
        // A new inbox begins with the chat that the address names, which is still the one to leave
        window.history.replaceState(window.history.state, '', '/');
        resetToHome();
    }
}

/** For signing out: the pages for visitors may load for a while, and whoever signs in there does not go on where this user was. */
function beginNextAtHome() {
    shouldBeginAtHome = true;
}

/** Changes parameters of the shown screen; an empty one goes. */
function setParams(params: Record<string, unknown>) {
    const key = getFocusedRoute(getRootState())?.key;
    if (!key) {
        return;
    }
    const cleaned = Object.fromEntries(
        Object.entries(params).map(([name, value]) => [name, value === '' || value === null ? undefined : value]),
    );
    navigationRef.dispatch({...CommonActions.setParams(cleaned), source: key});
}

/** Shows another report wherever this one is open. A new expense keeps the address that it was begun under, which its draft knows. */
function replaceReport(reportID: string, nextID: string, state: AnyState | undefined = getRootState()) {
    for (const route of state?.routes ?? []) {
        if (route.state) {
            replaceReport(reportID, nextID, route.state);
        } else if (getParam(route, 'reportID') === reportID && !getParam(route, 'iouType')) {
            navigationRef.dispatch({...CommonActions.setParams({reportID: nextID}), source: route.key, target: state?.key});
        }
    }
}

/** Forgets the screens that were made ahead of use, before the records behind them go. */
function clearPreloadedRoutes() {
    const state = getRootState();
    if (state?.preloadedRoutes.length) {
        const next: RootState = {...state, preloadedRoutes: []};
        navigationRef.dispatch({...CommonActions.reset(next), target: state.key});
    }
}

const isOnboardingFlow = () => isOnboardingFlowName(getFocusedRoute(getRootState())?.name);

const getRouteNameFromStateEvent = ({state}: {state?: AnyState}) => getFocusedRoute(state)?.name;

/** For a navigation out of another navigation or a store callback: it starts when that one is done. */
const setNavigationActionToMicrotaskQueue = (callback: () => void) => queueMicrotask(callback);

/** The one way to change what is shown, and to ask what that is. */
const Navigation = {
    navigate,
    goOn,
    goBack,
    canNavigate,
    goBackFromExportConnection,
    dismissModal,
    dismissModalWithReport,
    closeRHPFlow,
    onModalDismissedOnce,
    isNavigationReady,
    waitForProtectedRoutes,
    getActiveRoute,
    getActiveRouteWithoutParams,
    isActiveRoute,
    getReportRHPActiveRoute,
    getTopmostReportId,
    getTopmostReportActionId,
    getReportRouteByID,
    removeScreenByKey,
    removeScreenFromNavigationState,
    popToSidebar,
    getShouldPopToSidebar,
    popRootToTop,
    pop,
    goBackToHome,
    resetToHome,
    leaveForAccount,
    beginNextAtHome,
    setParams,
    replaceReport,
    clearPreloadedRoutes,
    isOnboardingFlow,
    getRouteNameFromStateEvent,
    setNavigationActionToMicrotaskQueue,
    handleReady,
};

export default Navigation;
