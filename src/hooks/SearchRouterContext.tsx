/*
 * Keeps one flag in the provider's state and hands it down by context with the functions that
 * change it, so that components below can show or hide the search router without passing props.
 */
import {createContext, use, useState} from 'react';
import type {ReactNode} from 'react';

interface SearchRouterContextValue {
    isSearchRouterDisplayed: boolean;
    openSearchRouter: () => void;
    closeSearchRouter: () => void;
    toggleSearchRouter: () => void;
}

/**
 * Without a provider above, a reader sees it closed and the calls do nothing.
 */
const SearchRouterContext = createContext<SearchRouterContextValue>({
    isSearchRouterDisplayed: false,
    openSearchRouter: () => {},
    closeSearchRouter: () => {},
    toggleSearchRouter: () => {},
});

/** Knows whether the search field lies over the screens. */
export function SearchRouterContextProvider({children}: {children: ReactNode}) {
    const [isSearchRouterDisplayed, setIsDisplayed] = useState(false);
    const value: SearchRouterContextValue = {
        isSearchRouterDisplayed,
        openSearchRouter: () => setIsDisplayed(true),
        closeSearchRouter: () => setIsDisplayed(false),
        // Starts from the latest state, so two toggles in one batch cancel out.
        toggleSearchRouter: () => setIsDisplayed((isDisplayed) => !isDisplayed),
    };
    return <SearchRouterContext value={value}>{children}</SearchRouterContext>;
}

export function useSearchRouterContext() {
    return use(SearchRouterContext);
}
