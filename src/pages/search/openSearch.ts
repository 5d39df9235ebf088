import {returnToControl} from '@src/components/search/returningControl';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildCannedSearchQuery} from '@src/libs/search/SearchQueryUtils';
import type {SearchDataType} from '@src/types/lodex/Search';

/** Shows the results of a query. */
export const openSearch = (query: string, name?: string) => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query, name}));

/** Shows all there is of a kind. The button that did this goes with its page, and the filters are where one goes on. */
export function openSearchWithoutFilters(type?: SearchDataType) {
    const query = buildCannedSearchQuery({type});
    returnToControl(CONST.SEARCH.SYNTAX_ROOT_KEYS.TYPE, query);
    openSearch(query);
}
