import {createContext, use, useEffect, useRef, useState} from 'react';
import type {ReactNode, RefObject} from 'react';
import CONST from '@src/constants/CONST';
import SCREENS from '@src/constants/SCREENS';
import {close} from '@src/libs/actions/interface/ModalActions';
import {dropEarlyTyping, keepTypingForField} from '@src/libs/focus/earlyTyping';
import {isSearchTopmostFullScreenRoute} from '@src/libs/Navigation/helpers/routeNames';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {stepThroughHistory, untilHistoryRests} from '@src/libs/platform/historySteps';
import {endSpan, startSpan} from '@src/libs/diagnostics/spans';

/** The search field of a page, which the shortcut leads to where there is one. */
interface PageInput {
    focus: () => void;
    blur: () => void;
    isFocused: () => boolean;
}

interface SearchRouterContextValue {
    isSearchRouterDisplayed: boolean;
    openSearchRouter: () => void;
    closeSearchRouter: () => void;
    /** What the keyboard shortcut does. */
    toggleSearch: () => void;
    registerSearchPageInput: (input: RefObject<PageInput | null>) => void;
    unregisterSearchPageInput: (input: RefObject<PageInput | null>) => void;
}

const nothing = () => {};

const SearchRouterContext = createContext<SearchRouterContextValue>({
    isSearchRouterDisplayed: false,
    openSearchRouter: nothing,
    closeSearchRouter: nothing,
    toggleSearch: nothing,
    registerSearchPageInput: nothing,
    unregisterSearchPageInput: nothing,
});

const {SPAN_OPEN_SEARCH_ROUTER} = CONST.TELEMETRY;

const isOpenInHistory = (state: unknown) =>
    typeof state === 'object' && !!state && 'isSearchModalOpen' in state && !!state.isSearchModalOpen;

const isSearchPageShown = () =>
    navigationRef.isReady() &&
    isSearchTopmostFullScreenRoute() &&
    getFocusedRoute(navigationRef.getRootState())?.name === SCREENS.SEARCH.ROOT;

/** Knows whether the search field lies over the screens. Going back in the browser's history closes it. */
export function SearchRouterContextProvider({children}: {children: ReactNode}) {
    const [isSearchRouterDisplayed, setIsDisplayed] = useState(false);
    // The shortcut may come again before the screen has been drawn
    const isDisplayed = useRef(false);
    // The next page brings its field before that of the page before has gone
    const pageInputs = useRef<Array<RefObject<PageInput | null>>>([]);

    const [operations] = useState(() => {
        const show = (shouldShow: boolean) => {
            if (isDisplayed.current && !shouldShow) {
                // Its field may not have come yet
                dropEarlyTyping();
            }
            isDisplayed.current = shouldShow;
            setIsDisplayed(shouldShow);
        };
        const openSearchRouter = async () => {
            // The entry of a search that has just closed may still be on its way out, and would take this one along
            await untilHistoryRests();
            // The shortcut may come again while a menu still makes room for the search
            if (!isOpenInHistory(window.history.state)) {
                window.history.pushState({isSearchModalOpen: true}, '');
            }
            close(() => show(true), false, true);
        };
        const closeSearchRouter = () => {
            show(false);
            if (isOpenInHistory(window.history.state)) {
                window.history.replaceState({isSearchModalOpen: false}, '');
                void stepThroughHistory(-1);
            }
        };
        const toggleSearch = () => {
            const input = pageInputs.current.at(-1)?.current;
            if (isDisplayed.current) {
                closeSearchRouter();
                return;
            }
            if (input && isSearchPageShown() && input.isFocused()) {
                input.blur();
                return;
            }
            startSpan(SPAN_OPEN_SEARCH_ROUTER, {
                name: SPAN_OPEN_SEARCH_ROUTER,
                op: SPAN_OPEN_SEARCH_ROUTER,
                attributes: {trigger: 'keyboard'},
            });
            if (input && isSearchPageShown()) {
                input.focus();
                endSpan(SPAN_OPEN_SEARCH_ROUTER);
            } else {
                // A screen beneath may take the focus while the search field is still on its way
                keepTypingForField();
                void openSearchRouter();
            }
        };
        return {
            show,
            openSearchRouter: () => void openSearchRouter(),
            closeSearchRouter,
            toggleSearch,
            registerSearchPageInput: (input: RefObject<PageInput | null>) => {
                pageInputs.current.push(input);
            },
            unregisterSearchPageInput: (input: RefObject<PageInput | null>) => {
                pageInputs.current = pageInputs.current.filter((other) => other !== input);
            },
        };
    });
    const {show, ...shared} = operations;
    useEffect(() => {
        const follow = ({state}: PopStateEvent) => show(isOpenInHistory(state));
        window.addEventListener('popstate', follow);
        return () => window.removeEventListener('popstate', follow);
    }, [show]);

    return <SearchRouterContext value={{isSearchRouterDisplayed, ...shared}}>{children}</SearchRouterContext>;
}

export function useSearchRouterContext() {
    return use(SearchRouterContext);
}
