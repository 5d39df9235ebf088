import {PAGES_BEFORE} from '@src/constants/navigation/pagesBefore';
import {fillRoute} from '@src/constants/navigation/route';
import type {AnyRoute, AnyState} from '../types';
import {findNavigationStateFromPath} from './getNavigationStateFromPath';
import {isSameScreen} from './goUp';
import {getFocusedRoute} from './state';

/** Where a page's own button leads, until that screen is there. */
let next: AnyRoute | undefined;

/** What was reached so, by the key of its screen. */
const reached = new Map<string | undefined, AnyRoute>();

export function expectScreenOf(path: string) {
    next = getFocusedRoute(findNavigationStateFromPath(path));
}

/** Called after each step. A screen has its key by then, while React may draw it several times before, each time by another one. */
export function noteShown(state: AnyState) {
    const shown = getFocusedRoute(state);
    if (next && shown?.key && isSameScreen(shown, next)) {
        reached.set(shown.key, next);
        next = undefined;
    }
}

/** Whether a screen was reached by the button of the page before it. Only for as long as it shows the same. */
export function wasGoneOnTo(route: AnyRoute): boolean {
    return [next, reached.get(route.key)].some((goal) => goal && isSameScreen(route, goal));
}

/** The page to begin with in place of one that was opened by its address alone; nothing where that one may stay. */
export function getPageBefore(route: AnyRoute): string | undefined {
    const before = PAGES_BEFORE[route.name];
    return before === undefined || wasGoneOnTo(route) ? undefined : fillRoute(before, {...route.params});
}
