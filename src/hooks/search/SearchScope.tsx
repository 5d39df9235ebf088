import {createContext, use} from 'react';
import type {ReactNode} from 'react';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

const SearchScopeContext = createContext(false);

interface SearchScopeProviderProps {
    isOnSearch?: boolean;
    children: ReactNode;
}

/** Inside it, records that a search brought along are read from the search. */
export function SearchScopeProvider({isOnSearch = true, children}: SearchScopeProviderProps) {
    return <SearchScopeContext value={isOnSearch}>{children}</SearchScopeContext>;
}

export const useIsOnSearch = () => use(SearchScopeContext);

/** The search on screen. Its results are stored under its hash. */
export const SearchHashContext = aroundScreens(createContext<{currentSearchHash?: number}>({}));
