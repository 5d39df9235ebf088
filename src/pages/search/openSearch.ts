import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';

/** Shows the results of a query. */
export const openSearch = (query: string, name?: string) => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query, name}));
