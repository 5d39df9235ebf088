/*
 * Draws a menu row that opens the search page with a query for one card's transactions. The id may
 * be a number or text, and is turned into text for the query when the row is pressed.
 */
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildCannedSearchQuery} from '@src/libs/search/SearchQueryUtils';

/** Leads to the expenses that a card has paid. */
export function ViewTransactionsItem({cardID}: {cardID: number | string}) {
    const {translate} = useLocalize();
    return (
        <MenuItem
            title={translate('workspace.common.viewTransactions')}
            icon={icons['money-search']}
            onPress={() => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery({cardID: String(cardID)})}))}
        />
    );
}
