/*
 * Holds several expenses at once with one reason, using the shared reason form. The route name
 * decides which selection is read and which action runs: the one for an open report or the one for
 * a search. Either way the selection is emptied afterwards and the screen goes back.
 */
import {useState} from 'react';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import {useSearchContext} from '@src/components/search/SearchContext';
import SCREENS from '@src/constants/SCREENS';
import {putTransactionsOnHold} from '@src/libs/actions/expenses/hold';
import {holdMoneyRequestOnSearch} from '@src/libs/actions/search';
import Navigation from '@src/libs/Navigation/Navigation';
import {ReasonFormView} from './ReasonFormView';

/** Holds the selected expenses of an open report, or of a search. */
function SearchHoldReasonPage({route: {name, params}}: {route: {name: string; params?: {backTo?: string}}}) {
    const {selectedTransactionIDs, setSelectedTransactionIDs, selectedTransactions, clearSelectedTransactions, currentSearchQueryJSON} =
        useSearchContext();
    const isOnReport = name === SCREENS.SEARCH.MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS;
    // The IDs are copied once, on mounting. Submitting empties the selection, and a list read live
    // would then be empty too and swap the form for the not-found page while the screen is
    // closing.
    const [transactionIDs] = useState(isOnReport ? selectedTransactionIDs : Object.keys(selectedTransactions));
    if (transactionIDs.length === 0) {
        return <NotFoundPage />;
    }
    const hold = (reason: string) => {
        if (isOnReport) {
            putTransactionsOnHold(transactionIDs, reason);
            setSelectedTransactionIDs([]);
        } else if (currentSearchQueryJSON) {
            holdMoneyRequestOnSearch(currentSearchQueryJSON.hash, transactionIDs, reason);
        }
        // This runs for both origins. On a report the list of selected IDs has been emptied
        // separately just before.
        clearSelectedTransactions();
        Navigation.goBack();
    };
    return <ReasonFormView kind="hold" backTo={params?.backTo} transactionIDs={transactionIDs} isStillAllowed onSubmit={hold} />;
}

export default withAccountGuard(SearchHoldReasonPage);
