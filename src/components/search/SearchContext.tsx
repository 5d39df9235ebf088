/*
 * Holds the search on screen and the selection made in it, and shares both through React context.
 * The query is read from the navigation state and parsed on render, so navigation is the source of
 * truth and no copy has to be kept in step. Its hash goes out through a context of its own as
 * well, and a change of that hash ends the selection. Components read the values and change the
 * selection through the setters in the same context value.
 */
import {createContext, use, useState, useSyncExternalStore} from 'react';
import type {ReactNode} from 'react';
import {SearchHashContext} from '@src/hooks/search/SearchScope';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {buildCannedSearchQuery, buildSearchQueryJSON, getShownQuery} from '@src/libs/search/SearchQueryUtils';
import {getSearchKey} from '@src/libs/search/SearchUIUtils/typeMenu';
import type {SearchKey, SearchRow} from '@src/libs/search/SearchUIUtils/types';
import {findSelectedReports} from '@src/libs/search/selection';
import type {SelectedReport, SelectedTransactions} from '@src/libs/search/selection';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

interface SearchContextValue {
    /** The search on screen; nothing where its text can't be read. */
    currentSearchQueryJSON?: SearchQueryJSON;
    currentSearchHash?: number;
    currentSearchKey?: SearchKey;
    selectedTransactions: SelectedTransactions;
    selectedReports: SelectedReport[];
    /** The rows tell which reports are selected as a whole. */
    setSelectedTransactions: (transactions: SelectedTransactions, rows: readonly SearchRow[]) => void;
    clearSelectedTransactions: () => void;
    /** Everything that the query finds is selected, also what has not been fetched yet. */
    areAllMatchingItemsSelected: boolean;
    selectAllMatchingItems: (isOn: boolean) => void;
    /** On the report page opened from a search. */
    selectedTransactionIDs: string[];
    setSelectedTransactionIDs: (transactionIDs: string[]) => void;
}

const nothing = () => {};

/**
 * Outside the provider, readers get an empty selection and setters that do nothing, so they need
 * no check for a missing context.
 */
const SearchContext = aroundScreens(
    createContext<SearchContextValue>({
        selectedTransactions: {},
        selectedReports: [],
        setSelectedTransactions: nothing,
        clearSelectedTransactions: nothing,
        areAllMatchingItemsSelected: false,
        selectAllMatchingItems: nothing,
        selectedTransactionIDs: [],
        setSelectedTransactionIDs: nothing,
    }),
);

/**
 * Defined outside the component because useSyncExternalStore subscribes anew whenever it is given
 * another function.
 */
const subscribeToNavigation = (onChange: () => void) => navigationRef.addListener('state', onChange);
/**
 * The root state can't be read before the navigation is ready; until then the result is undefined
 * and the provider falls back on the canned query. Returning the query text keeps navigation that
 * leaves the search unchanged from causing a render.
 */
const readShownQuery = () => (navigationRef.isReady() ? getShownQuery(navigationRef.getRootState()) : undefined);

/** What the screens of the search share: which search is shown, and what is selected in it. */
export function SearchContextProvider({children}: {children: ReactNode}) {
    const shownQuery = useSyncExternalStore(subscribeToNavigation, readShownQuery);
    const currentSearchQueryJSON = buildSearchQueryJSON(shownQuery ?? buildCannedSearchQuery());
    const currentSearchHash = currentSearchQueryJSON?.hash;
    // Transactions and the reports derived from them share one state, so no render can see one
    // without the other.
    const [selection, setSelection] = useState<{transactions: SelectedTransactions; reports: SelectedReport[]}>({
        transactions: {},
        reports: [],
    });
    const [areAllMatchingItemsSelected, selectAllMatchingItems] = useState(false);
    const [selectedTransactionIDs, setSelectedTransactionIDs] = useState<string[]>([]);
    // Ends the selection among the results, including that of all matching items. The IDs selected
    // on a report page are a separate state and stay as they are.
    const clearSelectedTransactions = () => {
        setSelection({transactions: {}, reports: []});
        selectAllMatchingItems(false);
    };
    // What was picked from one search means nothing in another.
    const [selectionHash, setSelectionHash] = useState(currentSearchHash);
    // Runs during render, so the children don't get to paint the old selection under the new
    // search. The stored hash has to be updated along with it, or the condition would hold on each
    // pass and React would loop. Two unreadable queries in a row both have an undefined hash and
    // count as the same search.
    if (selectionHash !== currentSearchHash) {
        setSelectionHash(currentSearchHash);
        clearSelectedTransactions();
    }

    const value: SearchContextValue = {
        currentSearchQueryJSON,
        currentSearchHash,
        currentSearchKey: getSearchKey(currentSearchQueryJSON),
        selectedTransactions: selection.transactions,
        selectedReports: selection.reports,
        // Replaces the selection as a whole, so callers pass everything that is to remain
        // selected. Reports are worked out from the rows given at this moment; rows that arrive
        // later don't change them until the setter is called again.
        setSelectedTransactions: (transactions, rows) => setSelection({transactions, reports: findSelectedReports(transactions, rows)}),
        clearSelectedTransactions,
        areAllMatchingItemsSelected,
        selectAllMatchingItems,
        selectedTransactionIDs,
        setSelectedTransactionIDs,
    };
    return (
        <SearchHashContext value={{currentSearchHash}}>
            <SearchContext value={value}>{children}</SearchContext>
        </SearchHashContext>
    );
}

export const useSearchContext = () => use(SearchContext);
