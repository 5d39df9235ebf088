/*
 * Finds the text of the search on screen in the navigation state and parses it.
 */
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {getNestedState, getParam} from '@src/libs/Navigation/helpers/state';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {getPreservedNavigatorState} from '@src/libs/Navigation/preservedNavigatorStates';
import type {AnyState} from '@src/libs/Navigation/types';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {buildSearchQueryJSON} from './queryJSON';

/** The text of the search that a navigation state shows last. */
export function getShownQuery(root: AnyState | undefined): string | undefined {
    const tab = root?.routes.findLast(({name}) => name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR);
    // A tab may carry no nested state of its own; the state preserved under its key then stands
    // in.
    const nested: AnyState | undefined = tab && (getNestedState(tab) ?? (tab.key ? getPreservedNavigatorState(tab.key) : undefined));
    return getParam(
        nested?.routes.findLast(({name}) => name === SCREENS.SEARCH.ROOT),
        'q',
    );
}

/** The search that is on screen. */
export function getCurrentSearchQueryJSON(): SearchQueryJSON | undefined {
    // The root state is asked for only once the navigation container is ready.
    const query = navigationRef.isReady() ? getShownQuery(navigationRef.getRootState()) : undefined;
    // An empty text is still a search, the default one. Only a missing text gives nothing.
    return query === undefined ? undefined : buildSearchQueryJSON(query);
}
