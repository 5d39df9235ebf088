/*
 * Runs both routers as plain functions from a state and an action to the next state, without
 * mounting a navigator. States are built by hand with predictable keys, and most results are
 * compared by the names of their routes, bottom first. The split router also depends on the width
 * of the window, so tests that need a certain layout set it and afterEach returns it to 1280.
 * Checks with toBe rest on identity: a state that must not change has to come back as the same
 * object.
 */
import type {ParamListBase, RouterConfigOptions, StackNavigationState} from '@react-navigation/core';
import {afterEach, describe, expect, it, vi} from 'vitest';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {Growl} from '@src/libs/platform/Growl';
import type {AnyRoute} from '../types';
import {createRouter} from './createRouter';
import {createSplitRouter} from './createSplitRouter';

type State = StackNavigationState<ParamListBase>;
/**
 * The second parameter of the root router's method, so the client's own actions are covered along
 * with the stock ones.
 */
type Action = Parameters<ReturnType<typeof createRouter>['getStateForAction']>[1];

const {REPORTS_SPLIT_NAVIGATOR, SETTINGS_SPLIT_NAVIGATOR, WORKSPACE_SPLIT_NAVIGATOR, RIGHT_MODAL_NAVIGATOR, ONBOARDING_MODAL_NAVIGATOR} =
    NAVIGATORS;

const configFor = (routeNames: string[]): RouterConfigOptions => ({routeNames, routeParamList: {}, routeGetIdList: {}});

/**
 * The last route is the focused one. Keys follow the position and overwrite a key given with a
 * route, so the second route is 'k1' in each test. Routes preloaded through the second argument
 * keep their own keys.
 */
const stateOf = (routes: Array<string | AnyRoute>, more?: Partial<State>): State => ({
    stale: false,
    type: 'stack',
    key: 'state',
    index: routes.length - 1,
    routeNames: [],
    preloadedRoutes: [],
    routes: routes.map((route, index) => ({...(typeof route === 'string' ? {name: route} : route), key: `k${index}`})),
    ...more,
});

/**
 * A null state gives undefined, which is how a case below expects an action that the router did
 * not handle.
 */
const names = (state: {routes: AnyRoute[]} | null) => state?.routes.map((route) => route.name);

describe('the root router', () => {
    const config = configFor([...Object.values(NAVIGATORS), SCREENS.WORKSPACES_LIST]);
    const router = createRouter({});
    // stateOf leaves routeNames empty, and the stock router refuses to open a name that the state
    // doesn't list. The names are therefore filled in before the action is applied.
    const apply = (state: State, action: Action) => router.getStateForAction({...state, routeNames: config.routeNames}, action, config);

    // Each row holds a title, the state before, the action, and the names expected after it.
    it.each<[string, State, Action, string[]]>([
        [
            'closes all modals over a view',
            stateOf([REPORTS_SPLIT_NAVIGATOR, RIGHT_MODAL_NAVIGATOR, ONBOARDING_MODAL_NAVIGATOR]),
            {type: 'DISMISS_MODAL'},
            [REPORTS_SPLIT_NAVIGATOR],
        ],
        ['closes nothing when nothing is open', stateOf([REPORTS_SPLIT_NAVIGATOR]), {type: 'DISMISS_MODAL'}, [REPORTS_SPLIT_NAVIGATOR]],
        [
            'opens a workspace over the view',
            stateOf([REPORTS_SPLIT_NAVIGATOR]),
            {type: 'OPEN_WORKSPACE_SPLIT', payload: {policyID: 'A', screenName: SCREENS.WORKSPACE.TAGS}},
            [REPORTS_SPLIT_NAVIGATOR, WORKSPACE_SPLIT_NAVIGATOR],
        ],
        [
            'replaces the top by the reports',
            stateOf([SETTINGS_SPLIT_NAVIGATOR, RIGHT_MODAL_NAVIGATOR]),
            {type: 'REPLACE', payload: {name: REPORTS_SPLIT_NAVIGATOR}},
            [SETTINGS_SPLIT_NAVIGATOR, REPORTS_SPLIT_NAVIGATOR],
        ],
    ])('%s', (_name, state, action, expected) => {
        expect(names(apply(state, action))).toEqual(expected);
    });

    it('makes a route ahead of use, unless it is the one on top', () => {
        const state = stateOf([REPORTS_SPLIT_NAVIGATOR, SETTINGS_SPLIT_NAVIGATOR]);
        const preload = (name: string) => apply(state, {type: 'PRELOAD', payload: {name}}) as State;
        // The settings are on top already, so nothing is made ready. The workspace in the next
        // check is not, and its route waits in preloadedRoutes without joining the stack.
        expect(preload(SETTINGS_SPLIT_NAVIGATOR).preloadedRoutes).toEqual([]);
        expect(names({routes: preload(WORKSPACE_SPLIT_NAVIGATOR).preloadedRoutes})).toEqual([WORKSPACE_SPLIT_NAVIGATOR]);
    });

    it('shows a view that was made ahead of use instead of a new one', () => {
        // The key tells the prepared route from a new one, which would have got a generated key.
        const preloadedRoutes = [{key: 'ready', name: SETTINGS_SPLIT_NAVIGATOR}];
        const next = apply(stateOf([REPORTS_SPLIT_NAVIGATOR], {preloadedRoutes}), {
            type: 'PUSH',
            payload: {name: SETTINGS_SPLIT_NAVIGATOR},
        }) as State;
        // The route has moved from the preloaded list to the stack, so a second push can't take it
        // again.
        expect([next.routes.at(-1)?.key, next.preloadedRoutes]).toEqual(['ready', []]);
    });

    it('adds a screen to the open pane instead of a second pane', () => {
        const params = {screen: SCREENS.RIGHT_MODAL.SETTINGS, params: {screen: SCREENS.SETTINGS.CLOSE}};
        const next = apply(stateOf([REPORTS_SPLIT_NAVIGATOR, RIGHT_MODAL_NAVIGATOR]), {
            type: 'PUSH',
            payload: {name: RIGHT_MODAL_NAVIGATOR, params},
        });
        // Key 'k1' shows that the pane is the one that was open, with new parameters.
        // toMatchObject also compares the length of a list, so a second pane would fail here.
        expect(next?.routes).toMatchObject([{name: REPORTS_SPLIT_NAVIGATOR}, {key: 'k1', name: RIGHT_MODAL_NAVIGATOR, params}]);
    });

    it('keeps the open help panel as the latest entry of the history', () => {
        // This state has no history yet, so opening the panel also covers the start from a missing
        // list.
        const open = apply(stateOf([REPORTS_SPLIT_NAVIGATOR]), {
            type: 'TOGGLE_SIDE_PANEL_WITH_HISTORY',
            payload: {isVisible: true},
        }) as State;
        expect(open.history?.at(-1)).toBe('CUSTOM_HISTORY-SIDE_PANEL');
        const closed = apply(open, {type: 'TOGGLE_SIDE_PANEL_WITH_HISTORY', payload: {isVisible: false}}) as State;
        // The list stays, empty, when its one entry is gone.
        expect(closed.history).toEqual([]);
    });

    it('lets nobody slip out of the setup questions by going back', () => {
        // The nested state tells which question is open. The guard looks at the focused route
        // inside the modal, not just at the modal.
        const onboarding = (screen: string) =>
            stateOf([REPORTS_SPLIT_NAVIGATOR, {name: ONBOARDING_MODAL_NAVIGATOR, state: {routes: [{name: screen}]}}]);
        const state = {...onboarding(SCREENS.ONBOARDING.PURPOSE), routeNames: config.routeNames};
        // The mock keeps the real notice from showing and counts the calls.
        const notice = vi.spyOn(Growl, 'error').mockReturnValue();
        const outside = {...stateOf([REPORTS_SPLIT_NAVIGATOR]), routeNames: config.routeNames};
        expect(router.getStateForAction(state, {type: 'RESET', payload: outside}, config)).toBe(state);
        // One refused reset gives one notice, and the address is back at the question that stays
        // open.
        expect([notice.mock.calls.length, window.location.pathname]).toEqual([1, '/onboarding/purpose']);
        // A modal that has just been opened has no nested state yet, so it is itself the focused
        // route. The guard must hold in that moment too.
        const opening = {...stateOf([REPORTS_SPLIT_NAVIGATOR, ONBOARDING_MODAL_NAVIGATOR]), routeNames: config.routeNames};
        expect(router.getStateForAction(opening, {type: 'RESET', payload: outside}, config)).toBe(opening);

        const inside = {...onboarding(SCREENS.ONBOARDING.EMPLOYEES), routeNames: config.routeNames};
        // Going from one question to another passes the guard. Just the change of the state is
        // checked, not its content.
        expect(router.getStateForAction(state, {type: 'RESET', payload: inside}, config)).not.toBe(state);
    });
});

describe('the router of a sidebar with pages', () => {
    const {INITIAL, PROFILE, TAGS, MEMBERS} = SCREENS.WORKSPACE;
    const config = configFor([INITIAL, PROFILE, TAGS, MEMBERS]);
    // Without a parentRoute there is no preserved state to start from and no parent parameters to
    // hand down.
    const router = createSplitRouter({sidebarScreen: INITIAL, defaultCentralScreen: PROFILE});
    // The router asks for the layout again on each call, so setting the width is enough and no
    // resize event is needed.
    const setWidth = (width: number) => Object.assign(window, {innerWidth: width});
    afterEach(() => setWidth(1280));

    it.each([
        ['wide', 1280, [], [INITIAL, PROFILE]],
        ['wide', 1280, [TAGS], [INITIAL, TAGS]],
        ['narrow', 420, [], [INITIAL]],
        ['narrow', 420, [TAGS], [INITIAL, TAGS]],
    ])('always has its sidebar, and on a %s window (%i) a page where one belongs', (_name, width, routes, expected) => {
        setWidth(width);
        // An empty list starts the navigator afresh. The others go the way of a state without
        // keys, which has to be rehydrated.
        const state =
            routes.length > 0
                ? router.getRehydratedState({routes: routes.map((name) => ({name, params: {policyID: 'A'}}))}, config)
                : router.getInitialState(config);
        expect(names(state)).toEqual(expected);
        // A sidebar that was missing takes policyID from the page it is put beside. With no page
        // to take it from, params is undefined rather than an empty object.
        expect(state.routes[0]?.params).toEqual(routes.length > 0 ? {policyID: 'A'} : undefined);
    });

    it('leaves a page alone that has lost its sidebar, until the next step', () => {
        const state = {...stateOf([TAGS]), routeNames: config.routeNames};
        // A reset to the state itself asks for a new look at the layout, but without a sidebar
        // among the routes it changes nothing.
        expect(router.getStateForAction(state, {type: 'RESET', payload: state}, config)).toBe(state);
        // An ordinary action, here new parameters for route 'k0', ends in the layout step, which
        // puts the sidebar back in front.
        const next = router.getStateForAction(state, {type: 'SET_PARAMS', payload: {params: {}}, source: 'k0'}, config);
        expect(names(next)).toEqual([INITIAL, TAGS]);
    });

    // Undefined stands for a null state: on a wide window, going back from index 1 is left to the
    // parent navigator, while index 2 still pops one page. On a narrow window the replaced sidebar
    // is gone for a moment, and the layout step puts it back below the new page.
    it.each<[string, number, string[], Parameters<typeof router.getStateForAction>[1], string[] | undefined]>([
        ['leaves a wide navigator from its last page', 1280, [INITIAL, TAGS], {type: 'GO_BACK'}, undefined],
        ['goes from page to page', 1280, [INITIAL, TAGS, MEMBERS], {type: 'GO_BACK'}, [INITIAL, TAGS]],
        ['returns to the sidebar of a narrow window', 420, [INITIAL, TAGS], {type: 'GO_BACK'}, [INITIAL]],
        ['pops to the sidebar when it is asked for', 420, [INITIAL, TAGS, MEMBERS], {type: 'PUSH', payload: {name: INITIAL}}, [INITIAL]],
        ['keeps the sidebar when it is replaced', 420, [INITIAL], {type: 'REPLACE', payload: {name: TAGS}}, [INITIAL, TAGS]],
    ])('%s', (_name, width, routes, action, expected) => {
        setWidth(width);
        expect(names(router.getStateForAction({...stateOf(routes), routeNames: config.routeNames}, action, config))).toEqual(expected);
    });

    it('brings a page in when a narrow window grows wide', () => {
        const state = {...stateOf([INITIAL]), routeNames: config.routeNames};
        // The reset changes no route by itself. The window is at the 1280 that afterEach restores,
        // so the lone sidebar gets the default page.
        expect(names(router.getStateForAction(state, {type: 'RESET', payload: state}, config))).toEqual([INITIAL, PROFILE]);
    });
});
