/*
 * Finds the full-screen view that belongs beneath a pane, as a route that can be pushed or put
 * into a state. A `backTo` parameter decides first; otherwise the page is taken from a table of
 * exceptions or found by comparing path patterns, and then turned into a route with its sidebar
 * below it. `getMatchingFullScreenRoute` may answer with nothing, whereas
 * `getFullScreenRouteForDeepLink` falls back until it has a route.
 */
import {findFocusedRoute} from '@react-navigation/core';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {RIGHT_MODAL_STACKS} from '@src/constants/navigation/stacks';
import {normalizedConfigs} from '../linkingConfig/normalizedConfigs';
import type {ConfigItem} from '../linkingConfig/normalizedConfigs';
import type {AnyRoute} from '../types';
import {findNavigationStateFromPath} from './getNavigationStateFromPath';
import {isFullScreenName, isSplitNavigatorName, SPLIT_TO_SIDEBAR} from './routeNames';
import type {SplitNavigatorName} from './routeNames';

/** Stacks that belong to one full-screen view. The others open over whatever is shown. */
const STACKS_WITH_A_VIEW = [
    'SETTINGS',
    'TWO_FACTOR_AUTH',
    'WORLDMEND',
    'DOMAIN_CARD',
    'TALLIVO_CARD',
    'WORKSPACE',
    'WORKSPACE_NEW',
    'WORKSPACE_DUPLICATE',
    'WORKSPACES_DOMAIN',
    'DOMAIN',
    'ACCOUNTING',
    'SEARCH_ADVANCED_FILTERS',
    'SEARCH_SAVED_SEARCH',
    'SEARCH_REPORT',
] as const satisfies ReadonlyArray<keyof typeof RIGHT_MODAL_STACKS>;

/**
 * The stacks are flattened to the names of their screens, since a route is looked up here by its
 * screen and not by its stack.
 */
const screensWithAView = new Set<string>(STACKS_WITH_A_VIEW.flatMap((stack) => Object.keys(RIGHT_MODAL_STACKS[stack])));

/** Panes whose address lies elsewhere than the page they are opened from. */
const PAGE_UNDER_PANE: Record<string, string | undefined> = {
    [SCREENS.DOMAIN.VERIFY]: SCREENS.DOMAIN.SAML,
    [SCREENS.DOMAIN.VERIFIED]: SCREENS.DOMAIN.SAML,
    [SCREENS.WORLDMEND.ROOT]: SCREENS.SETTINGS.WORLDMEND,
    [SCREENS.WORLDMEND.I_AM_A_TEACHER]: SCREENS.SETTINGS.WORLDMEND,
    [SCREENS.WORKSPACE_JOIN_USER]: SCREENS.WORKSPACES_LIST,
    [SCREENS.WORKSPACE_DUPLICATE_SELECT_FEATURES]: SCREENS.WORKSPACES_LIST,
    [SCREENS.WORKSPACE.DUPLICATE]: SCREENS.WORKSPACES_LIST,
    [SCREENS.WORKSPACE.INVITE]: SCREENS.WORKSPACE.MEMBERS,
    [SCREENS.WORKSPACE.INVITE_MESSAGE]: SCREENS.WORKSPACE.MEMBERS,
    [SCREENS.WORKSPACE_CATEGORY_SETTINGS]: SCREENS.WORKSPACE.CATEGORIES,
    [SCREENS.WORKSPACE_CATEGORY_GL_CODE]: SCREENS.WORKSPACE.CATEGORIES,
    [SCREENS.WORKSPACE_TAG_SETTINGS]: SCREENS.WORKSPACE.TAGS,
    [SCREENS.WORKSPACE_TAG_LIST_VIEW]: SCREENS.WORKSPACE.TAGS,
    [SCREENS.DOMAIN_CARD.DOMAIN_CARD_DETAIL]: SCREENS.SETTINGS.WALLET.ROOT,
    [SCREENS.DOMAIN_CARD.DOMAIN_CARD_CONFIRM_MAGIC_CODE]: SCREENS.SETTINGS.WALLET.ROOT,
    [SCREENS.DOMAIN_CARD.DOMAIN_CARD_REPORT_FRAUD]: SCREENS.SETTINGS.WALLET.ROOT,
};

/** Optional parameters say nothing about where a page lies. */
const segmentsOf = (item: ConfigItem) => item.pattern.split('/').filter((segment) => segment && !segment.endsWith('?'));

/**
 * Worked out once, when the module loads. A page with an empty pattern has no segments and would
 * pass as the beginning of any pane's address, so it is left out.
 */
const fullScreenPages = Object.values(normalizedConfigs).flatMap((item) =>
    item && isFullScreenName(item.routeNames[0]) && item.pattern ? [{item, segments: segmentsOf(item)}] : [],
);

/** The page whose address a pane's address continues: "settings/profile" lies under "settings/profile/timezone". */
function findPageUnder(screen: string): ConfigItem | undefined {
    // The table comes before the comparison of patterns, so an entry wins even where some page's
    // address would fit.
    const named = PAGE_UNDER_PANE[screen];
    if (named) {
        return normalizedConfigs[named];
    }
    const pane = normalizedConfigs[screen];
    const segments = pane ? segmentsOf(pane) : [];
    // Under "settings/profile/timezone" both "settings" and "settings/profile" would fit; sorting
    // by length puts the one with two segments first. A page needs fewer segments than the pane,
    // so it can't be found under itself. Segments are compared as text, so a parameter must bear
    // the same name in both patterns.
    return fullScreenPages
        .filter((page) => page.segments.length < segments.length && page.segments.every((segment, index) => segment === segments[index]))
        .toSorted((a, b) => b.segments.length - a.segments.length)
        .at(0)?.item;
}

/**
 * Keeps the parameters that the page's own path requires: with ":reportID" in the pattern,
 * `reportID` stays while `backTo` is dropped. Gives undefined instead of an empty object when none
 * are left.
 */
function pickParams(item: ConfigItem, params: object | undefined): object | undefined {
    const names = segmentsOf(item).flatMap((segment) => (segment.startsWith(':') ? [segment.slice(1)] : []));
    const entries = Object.entries(params ?? {}).filter(([name]) => names.includes(name));
    return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

function toFullScreenRoute(item: ConfigItem, params: object | undefined): AnyRoute {
    // The first route name is the outermost one and the second the page inside it. Without a
    // second, the root is itself the page and gets no nested state.
    const [root = item.screen, page] = item.routeNames;
    const picked = pickParams(item, params);
    if (!page) {
        return {name: root, params: picked};
    }
    const sidebar = isSplitNavigatorName(root) ? SPLIT_TO_SIDEBAR[root as SplitNavigatorName] : undefined;
    // The sidebar goes beneath the page, which makes two routes and index 1. If the page is the
    // sidebar, it stands alone with index 0 rather than twice.
    const below = sidebar && sidebar !== page ? [{name: sidebar, params: picked}] : [];
    const routes = [...below, {name: page, params: picked}];
    return {name: root, state: {routes, index: routes.length - 1}};
}

/** The view that a return target lies in, or lies over. */
function getViewOfBackTo(backTo: string): AnyRoute | undefined {
    const state = findNavigationStateFromPath(backTo);
    const root = state?.routes.at(-1);
    if (!state || !root) {
        return undefined;
    }
    if (isFullScreenName(root.name)) {
        return root;
    }
    // The target is no full-screen view itself, so the view under it is looked up in turn, which
    // may follow a `backTo` of its own.
    const focused = findFocusedRoute(state);
    return focused && getMatchingFullScreenRoute(focused);
}

/** The full-screen view that belongs under a screen of the right-hand pane; nothing for one that opens anywhere. */
export function getMatchingFullScreenRoute(route: AnyRoute): AnyRoute | undefined {
    const backTo = route.params && 'backTo' in route.params ? route.params.backTo : undefined;
    // A return target settles the matter: if its path names no screen, the result is undefined,
    // and the pane's own address is not tried.
    if (typeof backTo === 'string' && backTo) {
        return getViewOfBackTo(backTo);
    }
    const page = screensWithAView.has(route.name) ? findPageUnder(route.name) : undefined;
    return page && toFullScreenRoute(page, route.params);
}

/** What to show under a modal that was opened by its address, where nothing lies under it yet. */
export function getFullScreenRouteForDeepLink(route: AnyRoute): AnyRoute {
    // Looked up without regard to `screensWithAView`, so a pane that may open anywhere still gets
    // the page its address continues. The reports view is what remains when there is none.
    const page = findPageUnder(route.name);
    return getMatchingFullScreenRoute(route) ?? (page ? toFullScreenRoute(page, route.params) : {name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR});
}
