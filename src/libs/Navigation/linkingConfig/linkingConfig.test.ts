/*
 * Checks how addresses become navigation states and back, against the real screen tree rather than
 * a mock. The opening cases go through `getStateFromPath`, which puts a view under a modal and
 * answers an unknown address with a not-found state. The round trips use
 * `getNavigationStateFromPath`, which throws instead. The rest covers the pieces both rest on:
 * patterns, parameter names, old addresses and masking for the log.
 */
import {describe, expect, it} from 'vitest';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {getNavigationStateFromPath} from '../helpers/getNavigationStateFromPath';
import {getPathFromState} from '../helpers/getPathFromState';
import {getMatchingNewRoute, maskPath} from '../helpers/paths';
import {listScreens} from '../helpers/state';
import type {AnyState} from '../types';
import {getStateFromPath} from './getStateFromPath';
import {createNormalizedConfigs, getParamsFromRoute, normalizedConfigs} from './normalizedConfigs';

/**
 * Reduces a state to names so that a whole tree fits in one expected value. A route with a state
 * becomes an array led by its own name, one without stays a bare string: a split navigator holding
 * one screen gives `[[navigator, screen]]`.
 */
const namesOf = (state: AnyState): unknown[] =>
    state.routes.map((route) => (route.state ? [route.name, ...namesOf(route.state)] : route.name));

/**
 * Flattens the nested screen constants to their strings, however deep they lie.
 */
function leaves(value: unknown): string[] {
    return typeof value === 'string' ? [value] : Object.values(value as object).flatMap(leaves);
}

describe('addresses', () => {
    it('gives every screen exactly one', () => {
        // These two groups are left out before the check; every other screen name must have an
        // entry in `normalizedConfigs`.
        const {RIGHT_MODAL: _stacks, NOT_FOUND: _notFound, ...screens} = SCREENS;
        // Comparing the filtered list with an empty one, instead of counting, makes a failure
        // print the names of the screens that lack an address.
        expect(leaves(screens).filter((screen) => !normalizedConfigs[screen])).toEqual([]);
        const patterns = Object.values(normalizedConfigs).map((item) => item?.pattern);
        // `indexOf` finds the first place of a pattern, so what remains are its second and later
        // uses. For a, b, a the last a is kept, since 0 is not 2.
        expect(patterns.filter((pattern, index) => patterns.indexOf(pattern) !== index)).toEqual([]);
    });

    // Each row pairs an address with the expected names, lowest view first. Modal pages give two
    // root entries: the view under them, then the modal. The row for `a/7` returns to
    // `/search?q=x`, and so expects the search view underneath.
    it.each([
        ['home', [[NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, SCREENS.HOME]]],
        ['/r/12?backTo=%2Fhome', [[NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, SCREENS.REPORT]]],
        ['/', [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR]],
        [
            'settings/profile/timezone',
            [
                [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, SCREENS.SETTINGS.ROOT, SCREENS.SETTINGS.PROFILE.ROOT],
                [NAVIGATORS.RIGHT_MODAL_NAVIGATOR, [SCREENS.RIGHT_MODAL.SETTINGS, SCREENS.SETTINGS.PROFILE.TIMEZONE]],
            ],
        ],
        [
            'workspaces/A/category/Food',
            [
                [NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, SCREENS.WORKSPACE.INITIAL, SCREENS.WORKSPACE.CATEGORIES],
                [NAVIGATORS.RIGHT_MODAL_NAVIGATOR, [SCREENS.RIGHT_MODAL.WORKSPACE, SCREENS.WORKSPACE_CATEGORY_SETTINGS]],
            ],
        ],
        [
            'r/12/details',
            [
                [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, SCREENS.HOME, SCREENS.REPORT],
                [NAVIGATORS.RIGHT_MODAL_NAVIGATOR, [SCREENS.RIGHT_MODAL.REPORT_DETAILS, SCREENS.REPORT_DETAILS.ROOT]],
            ],
        ],
        [
            'a/7?backTo=%2Fsearch%3Fq%3Dx',
            [
                [NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.SEARCH.ROOT],
                [NAVIGATORS.RIGHT_MODAL_NAVIGATOR, [SCREENS.RIGHT_MODAL.PROFILE, SCREENS.PROFILE_ROOT]],
            ],
        ],
        ['onboarding/purpose', [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, [NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR, SCREENS.ONBOARDING.PURPOSE]]],
        ['no/such/place/at/all/here', [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, SCREENS.NOT_FOUND]],
    ])('opens %s over the view that belongs under it', (path, expected) => {
        // Only names and their order are compared; parameters, keys and `index` don't count here.
        expect(namesOf(getStateFromPath(path))).toEqual(expected);
    });

    // The result must match character for character, so the leading slash and the encoding of the
    // query have to survive as well.
    it.each(['/home', '/r/12/34?backTo=%2Fhome', '/search?q=type%3Aexpense', '/workspaces/A/members/7', '/settings/wallet/card/9'])(
        'turns %s into a state and back',
        (path) => {
            expect(getPathFromState(getNavigationStateFromPath(path))).toBe(path);
        },
    );

    it('has no slash before the query of a chat that was opened at no message', () => {
        // `reportActionID` is missing on purpose: the optional last piece of the pattern must
        // vanish together with its slash, giving `/r/12?` and not `/r/12/?`.
        const report = {name: SCREENS.REPORT, params: {reportID: '12', backTo: '/home'}};
        const state = {routes: [{name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, state: {routes: [report]}}]};
        expect(getPathFromState(state)).toBe('/r/12?backTo=%2Fhome');
    });

    // An old prefix gives way to the new one and the rest of the path stays. The third row shows
    // that the prefix needs no slash after it; undefined means that the address has no newer
    // place.
    it.each([
        ['/settings/workspaces/A/members', '/workspaces/A/members'],
        ['/settings/workspaces', '/workspaces'],
        ['/settings/workspacesX', '/workspacesX'],
        ['/settings/wallet', undefined],
    ])('knows the place of the old address %s', (path, expected) => {
        expect(getMatchingNewRoute(path)).toBe(expected);
    });

    it('reads an old address without its slash, and refuses one that leads nowhere', () => {
        // `listScreens` puts the topmost screen first, so item 0 is the page that the address
        // opens. `toMatchObject` lets the route carry further fields, such as its path.
        expect(listScreens(getNavigationStateFromPath('settings/workspaces/A/members'))[0]).toMatchObject({
            name: SCREENS.WORKSPACE.MEMBERS,
            params: {policyID: 'A'},
        });
        // The call is wrapped in a function so that `expect` can catch the error.
        expect(() => getNavigationStateFromPath('no/such/place/at/all/here')).toThrow('Failed to parse the path to a navigation state.');
    });

    it('joins the paths of nested screens, except where one is exact', () => {
        // A's path `a/` loses its slash, so B becomes `a/b`. C is exact and drops the `a`. D has
        // no path and thus no item of its own, yet it hands `a` down and stays in the route names
        // of E.
        const tree = {A: {path: 'a/', screens: {B: '/b', C: {path: 'c', exact: true}, D: {screens: {E: 'e/:id'}}}}};
        expect(
            createNormalizedConfigs('A', tree, [], [], []).map((item) => [item.screen, item.pattern, item.routeNames.join('>')]),
        ).toEqual([
            ['A', 'a', 'A'],
            ['B', 'a/b', 'A>B'],
            ['C', 'c', 'A>C'],
            ['E', 'a/e/:id', 'A>D>E'],
        ]);
    });

    it("lists a screen's parameters", () => {
        // Names come in the order of the pattern, optional ones included. With `true` those from
        // `EXTRA_ROUTE_PARAMS` follow without duplicates, and an unknown screen gives an empty
        // list.
        expect(getParamsFromRoute(SCREENS.REPORT)).toEqual(['reportID', 'reportActionID']);
        expect(getParamsFromRoute(SCREENS.WORKSPACE.INITIAL, true)).toEqual(['policyID', 'backTo']);
        expect(getParamsFromRoute('Nowhere')).toEqual([]);
    });

    it('keeps secrets of an address out of the log', () => {
        // Here the whole query goes, not just the token's value. In the next case only the last
        // piece is starred, while the 12 stays readable.
        expect(maskPath('/transition?shortLivedAuthToken=x')).toBe('/transition');
        expect(maskPath('v/12/987654')).toBe('v/12/***');
    });
});
