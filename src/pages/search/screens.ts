import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';

/** The search with its sidebar, and the search field that lies over other screens. */
export const searchPages = {
    [SCREENS.SEARCH.ROOT]: () => import('./SearchPage'),
    [NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR]: () => import('./SearchSidebar'),
    [SCREENS.SEARCH.SAVED_SEARCH_RENAME_RHP]: () => import('./SavedSearchRenamePage'),
    SearchRouter: () => import('./SearchRouter'),
};
