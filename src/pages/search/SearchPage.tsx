/*
 * Draws a search page: the field and filters above, the results with their sum below. SearchPage
 * lets just the newest search route draw, and SearchResultsPage does the rest from the route's
 * query. The hash of the parsed query ties the parts together: it finds the snapshot in the store,
 * tells whether the search is saved and keys the result list. The selection is shared through the
 * search context, from which the header, the footer and the bulk actions take their state. New
 * queries leave through openSearch and are not kept in local state.
 */
import {useNavigationState, useRoute} from '@react-navigation/core';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {BulkActionsMenu} from '@src/components/search/bulk/BulkActionsMenu';
import {FullPageErrorView} from '@src/components/search/FullPageErrorView';
import {Search} from '@src/components/search/Search';
import {useSearchContext} from '@src/components/search/SearchContext';
import {SearchField} from '@src/components/search/SearchField';
import type {SearchFieldHandle} from '@src/components/search/SearchField';
import {SearchFiltersBar} from '@src/components/search/SearchFiltersBar';
import {SearchPageFooter} from '@src/components/search/SearchPageFooter';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useSearchRouterContext} from '@src/hooks/search/SearchRouterContext';
import {useMobileSelectionMode} from '@src/hooks/lists/useMobileSelectionMode';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useHandleSelectionMode} from '@src/hooks/lists/useHandleSelectionMode';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {turnOffMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';
import {useScreenTitleID} from '@src/hooks/navigation/ScreenTitleContext';
import {ModalFocusManager} from '@src/libs/focus/ModalFocusManager';
import {getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildCannedSearchQuery, buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {getTotalOf} from '@src/libs/search/SearchUIUtils';
import {getSearchKey} from '@src/libs/search/SearchUIUtils/typeMenu';
import {variables} from '@src/styles';
import type {SearchResults} from '@src/types/lodex/Search';
import {EmptySearchView} from './EmptySearchView';
import {openSearch, openSearchWithoutFilters} from './openSearch';
import {SearchMenuPopover} from './SearchMenuPopover';
import {useSlidingHeader} from './useSlidingHeader';

/**
 * Beginnings of store keys: SNAPSHOT is completed with a query's hash, and TRANSACTION picks the
 * transactions out of the records in a snapshot.
 */
const {SNAPSHOT, TRANSACTION} = LODEXKEYS.DARUZUZION;
/** For a result and the sum of all. In a lower window, or a much enlarged one, what stands above them scrolls away. */
const LEAST_ROOM = 160;

/**
 * False while the hash is undefined or nothing has been saved. The test is against undefined and
 * not for truthiness, so a hash of 0 would still be looked up. The selector closes over the hash,
 * which is why it is listed as a dependency.
 */
function useIsSaved(hash: number | undefined) {
    const [isSaved = false] = useLodex(LODEXKEYS.SAVED_SEARCHES, {selector: (saved) => hash !== undefined && !!saved?.[hash]}, [hash]);
    return isSaved;
}

/** Only the newest search is drawn. Going back draws the one before again, from the results that the store still has. */
export default function SearchPage() {
    const {key} = useRoute();
    // Compares this route's key with that of the last search route. With routes search A, report,
    // search B, only B is drawn; once B is popped, A is the last one and draws again. Until then
    // A's results page is unmounted, so its local state, such as an open menu, starts afresh.
    const isNewest = useNavigationState(({routes}) => routes.findLast(({name}) => name === SCREENS.SEARCH.ROOT)?.key === key);
    return isNewest && <SearchResultsPage />;
}

/** The sum of what is selected, else of all that was found. */
function Footer({found}: {found: SearchResults['search'] | undefined}) {
    const {selectedTransactions, areAllMatchingItemsSelected} = useSearchContext();
    const selected = Object.values(selectedTransactions);
    // A partial selection is added up from the selected transactions themselves. Once all matching
    // items are selected, the search's own count and total are used, just as with no selection,
    // because these do not depend on what has been fetched.
    if (selected.length > 0 && !areAllMatchingItemsSelected) {
        return <SearchPageFooter count={selected.length} {...getTotalOf(selected)} />;
    }
    // The double negation matters: a count of 0 would otherwise be returned as a number and drawn
    // as text.
    return !!found?.count && <SearchPageFooter count={found.count} total={found.total} currency={found.currency} />;
}

/** Once all that has been fetched is selected, offers the rest too. */
function SelectAllMatching({hash}: {hash: number}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {selectedTransactions, areAllMatchingItemsSelected, selectAllMatchingItems} = useSearchContext();
    const [snapshot] = useLodex(`${SNAPSHOT}${hash}`);
    // Counts just the transactions, since the selection is compared with this number and other
    // kinds of records in the snapshot would make it too high.
    const fetchedCount = Object.keys(snapshot?.data ?? {}).filter((key) => key.startsWith(TRANSACTION)).length;
    // With 50 transactions fetched and 49 selected nothing shows; with all 50 selected the link
    // appears, provided that the search has more results. It goes away again once everything
    // matching is selected.
    if (areAllMatchingItemsSelected || !snapshot?.search?.hasMoreResults || Object.keys(selectedTransactions).length < fetchedCount) {
        return null;
    }
    return (
        <Button
            small
            link
            text={translate('search.selectAllMatching')}
            style={styles.flexShrink0}
            onPress={() => selectAllMatchingItems(true)}
        />
    );
}

/** What a search has found, with the field that it was typed into and its filters above. */
function SearchResultsPage() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {registerSearchPageInput, unregisterSearchPageInput} = useSearchRouterContext();
    const {selectedTransactions, clearSelectedTransactions} = useSearchContext();
    const route = useRoute();
    const query = getParam(route, 'q') ?? buildCannedSearchQuery();
    // Undefined when the query cannot be parsed. Whatever needs the parsed query is guarded below,
    // and the error view with its link to reset the filters takes the place of the results.
    const queryJSON = buildSearchQueryJSON(query);
    const [snapshot] = useLodex(queryJSON && `${SNAPSHOT}${queryJSON.hash}`);
    const [isMenuVisible, setIsMenuVisible] = useState(false);
    // The header's ref, the scroll handler and showHeader work as a set. The header also calls
    // showHeader on focus, so that moving into it by keyboard does not leave the focused control
    // out of sight.
    const {header, followScroll, showHeader} = useSlidingHeader();

    const field = useRef<SearchFieldHandle>(null);
    // Registers the ref and not its present value, so the context finds whichever field is mounted
    // at the time. It is null while the selection header stands in for the field. The cleanup
    // passes the same ref, so this page withdraws its own field.
    useEffect(() => {
        registerSearchPageInput(field);
        return () => unregisterSearchPageInput(field);
    }, [registerSearchPageInput, unregisterSearchPageInput]);

    // Becomes the ID of the results region, so whatever refers to the screen's title by this ID
    // finds the region and its label.
    const titleID = useScreenTitleID();
    const results = useRef<HTMLDivElement>(null);
    // The region has a tabIndex of -1: it can take focus from code but is no stop for the Tab key.
    // Without preventScroll the browser could scroll the page to bring it into view.
    const focusResults = () => results.current?.focus({preventScroll: true});
    const selected = Object.values(selectedTransactions);
    const isAnySelected = selected.length > 0;
    // The field in which the search was typed has gone with the page before, or with what lay over it. So has the menu of a selection once
    // that has ended.
    useEffect(() => {
        // Looks at the active element only after the focus manager is ready, since focus may still
        // be moving while a modal closes. Focus on the body means that nothing holds it; if a
        // control does, it is left alone.
        void ModalFocusManager.isReadyToFocus().then(() => {
            if (!isAnySelected && document.activeElement === document.body) {
                results.current?.focus({preventScroll: true});
            }
        });
    }, [isAnySelected]);

    useHandleSelectionMode(selected);
    // The hook has to stand first: the other way round, a wide window would skip the call and
    // change the order of hooks between renders.
    const isSelecting = useMobileSelectionMode() && isSmallScreenWidth;
    // The effect event reads the latest showHeader without making it a dependency, so the effect
    // below runs just on a change of mode, width or query.
    const reveal = useEffectEvent(showHeader);
    // Brings back a header that had slid away under the former content. In a wide window this is
    // needed because followScroll is not passed there, so scrolling would not reveal it.
    useEffect(() => reveal(), [isSelecting, isSmallScreenWidth, query]);
    const isSaved = useIsSaved(queryJSON?.hash);
    // Also decides on the save button: a search that is not saved offers it if it has no key, or
    // if it has one but is limited to a policy.
    const searchKey = getSearchKey(queryJSON);
    const line = [styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.flexShrink0];
    // Shared by the selection header and the row of the search field, so both have the same least
    // height when one replaces the other.
    const firstLine = [line, {minHeight: variables.searchHeaderHeight}];
    // Both steps are needed. The selection lives in the search context, while the mode is held
    // apart from it and is what keeps the selection header on screen.
    const stopSelecting = () => {
        clearSelectedTransactions();
        turnOffMobileSelectionMode();
    };
    // On a small screen, selecting replaces the field and filters with the bulk actions; on a wide
    // one these stand at the start of the filter row. Search is keyed by the hash, so a different
    // query mounts a new list and does not inherit the scroll position or other state of the last
    // one.
    return (
        <ScreenWrapper
            testID="SearchPage"
            // The tab bar stays within reach of the keys, also where it lies below
            focusTrapSettings={{active: false}}
            style={{isolation: 'isolate'}}
            shouldShowOfflineIndicatorInWideScreen
            includeSafeAreaPaddingBottom={false}
        >
            <View dataSet={{scrollsWhenLow: true}} style={styles.flex1}>
                {isSelecting && queryJSON ? (
                    <View key="selection" style={firstLine}>
                        <HeaderButton icon={icons.close} label={translate('search.clearSelection')} onPress={stopSelecting} />
                        <BulkActionsMenu queryJSON={queryJSON} style={styles.flex1} />
                        <SelectAllMatching hash={queryJSON.hash} />
                    </View>
                ) : (
                    <View ref={header} style={[styles.flexShrink0, {zIndex: 1}]} onFocus={showHeader}>
                        <View style={firstLine}>
                            {isSmallScreenWidth && (
                                <View>
                                    <HeaderButton
                                        icon={icons.menu}
                                        label={translate('common.reports')}
                                        aria-haspopup="menu"
                                        aria-expanded={isMenuVisible}
                                        onPress={() => setIsMenuVisible(true)}
                                    />
                                    <SearchMenuPopover isVisible={isMenuVisible} onClose={() => setIsMenuVisible(false)} />
                                </View>
                            )}
                            <View style={[styles.flex1, {minWidth: 0}]}>
                                <SearchField
                                    ref={field}
                                    query={query}
                                    onSearch={(newQuery) => {
                                        openSearch(newQuery);
                                        // The same search again opens no page that would take the focus
                                        if (newQuery === query) {
                                            focusResults();
                                        }
                                    }}
                                    onDone={focusResults}
                                />
                            </View>
                        </View>
                        {!!queryJSON && (
                            // What scrolls cuts off the ring around a focused button unless there is room for it
                            <View
                                style={[
                                    line,
                                    // One of the filters may keep a place below it
                                    styles.alignItemsStart,
                                    styles.mtn1,
                                    styles.pt1,
                                    styles.pb2,
                                    styles.overflowAuto,
                                    {scrollPaddingInline: '33%'},
                                ]}
                            >
                                {isAnySelected && (
                                    <>
                                        <BulkActionsMenu small queryJSON={queryJSON} style={styles.flexShrink0} />
                                        <SelectAllMatching hash={queryJSON.hash} />
                                        <View
                                            style={[
                                                styles.flexShrink0,
                                                {width: 1, height: variables.buttonSmallHeight, backgroundColor: theme.border},
                                            ]}
                                        />
                                    </>
                                )}
                                <SearchFiltersBar queryJSON={queryJSON} onSearch={openSearch}>
                                    {!isSaved && (!searchKey || !!queryJSON.policyID) && (
                                        <Button
                                            small
                                            link
                                            icon={icons.bookmark}
                                            text={translate('search.saveSearch')}
                                            onPress={() =>
                                                Navigation.goOn(ROUTES.SEARCH_SAVED_SEARCH_RENAME.getRoute({name: '', jsonQuery: query}))
                                            }
                                        />
                                    )}
                                </SearchFiltersBar>
                            </View>
                        )}
                    </View>
                )}
                {queryJSON ? (
                    <View
                        ref={results}
                        nativeID={titleID}
                        role="region"
                        accessibilityLabel={translate('search.results')}
                        tabIndex={-1}
                        dataSet={{focusStart: true}}
                        style={[styles.flex1, {minHeight: LEAST_ROOM}]}
                    >
                        <Search
                            key={queryJSON.hash}
                            queryJSON={queryJSON}
                            searchKey={searchKey}
                            emptyContent={<EmptySearchView query={queryJSON} searchKey={searchKey} />}
                            total={<Footer found={snapshot?.search} />}
                            onSearch={openSearch}
                            onScroll={isSmallScreenWidth ? followScroll : undefined}
                        />
                    </View>
                ) : (
                    <FullPageErrorView
                        shouldShow
                        title={translate('errorPage.title', {isBreakLine: false})}
                        subtitle={translate('errorPage.wrongTypeSubtitle')}
                        linkTranslationKey="search.resetFilters"
                        onLinkPress={() => openSearchWithoutFilters()}
                    />
                )}
            </View>
        </ScreenWrapper>
    );
}
