/*
 * Maps screen names to functions that import the page, so building this table loads no page code
 * by itself. The spread gives one shared loader to the whole stack of filter screens.
 */
import NAVIGATORS from '@src/constants/NAVIGATORS';
import {pagesOf} from '@src/constants/navigation/panes';
import {searchStacks} from '@src/constants/navigation/search';
import SCREENS from '@src/constants/SCREENS';

/** The search with its sidebar, and the search field that lies over other screens. */
export const searchPages = {
    [SCREENS.SEARCH.ROOT]: () => import('./SearchPage'),
    [NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR]: () => import('./SearchSidebar'),
    [SCREENS.SEARCH.SAVED_SEARCH_RENAME_RHP]: () => import('./SavedSearchRenamePage'),
    ...pagesOf(searchStacks.SEARCH_ADVANCED_FILTERS, () => import('./filters/SearchFilterPage')),
    // Standing after the spread, this entry wins should both hold the same key.
    [SCREENS.SEARCH.ADVANCED_FILTERS_RHP]: () => import('./filters/SearchAdvancedFiltersPage'),
    SearchRouter: () => import('./SearchRouter'),
};
