import {useNavigationState, useRoute} from '@react-navigation/core';
import {useEffect, useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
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
import {SearchScopeProvider} from '@src/hooks/search/SearchScope';
import {useHandleSelectionMode} from '@src/hooks/lists/useHandleSelectionMode';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {turnOffMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';
import {getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildCannedSearchQuery, buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {getSearchKey} from '@src/libs/search/SearchUIUtils/typeMenu';
import {variables} from '@src/styles';
import {openSearch} from './openSearch';
import {SearchMenuPopover} from './SearchMenuPopover';

function useIsSaved(hash: number | undefined) {
    const [isSaved = false] = useLodex(LODEXKEYS.SAVED_SEARCHES, {selector: (saved) => hash !== undefined && !!saved?.[hash]}, [hash]);
    return isSaved;
}

/** Only the newest search is drawn. Going back draws the one before again, from the results that the store still has. */
export default function SearchPage() {
    const {key} = useRoute();
    const isNewest = useNavigationState(({routes}) => routes.findLast(({name}) => name === SCREENS.SEARCH.ROOT)?.key === key);
    return isNewest && <SearchResultsPage />;
}

/** What a search has found, with the field that it was typed into and its filters above. */
function SearchResultsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {registerSearchPageInput, unregisterSearchPageInput} = useSearchRouterContext();
    const {selectedTransactions, clearSelectedTransactions} = useSearchContext();
    const route = useRoute();
    const query = getParam(route, 'q') ?? buildCannedSearchQuery();
    const queryJSON = buildSearchQueryJSON(query);
    const [snapshot] = useLodex(queryJSON && `${LODEXKEYS.DARUZUZION.SNAPSHOT}${queryJSON.hash}`);
    const [isMenuVisible, setIsMenuVisible] = useState(false);
    const menuButton = useRef<HTMLDivElement>(null);

    const field = useRef<SearchFieldHandle>(null);
    useEffect(() => {
        registerSearchPageInput(field);
        return unregisterSearchPageInput;
    }, [registerSearchPageInput, unregisterSearchPageInput]);

    const selected = Object.values(selectedTransactions);
    useHandleSelectionMode(selected);
    const isSaved = useIsSaved(queryJSON?.hash);
    const canBeSaved = !!queryJSON && !isSaved && !getSearchKey(queryJSON);
    const {count, total, currency} = snapshot?.search ?? {};
    const hasSelection = selected.length > 0;
    return (
        <ScreenWrapper
            testID="SearchPage"
            style={{isolation: 'isolate'}}
            shouldShowOfflineIndicatorInWideScreen
            includeSafeAreaPaddingBottom={false}
        >
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, {minHeight: variables.searchHeaderHeight}]}>
                {isSmallScreenWidth && (
                    <View ref={menuButton}>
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
                    <SearchField ref={field} query={query} onSearch={openSearch} />
                </View>
            </View>
            {queryJSON ? (
                <>
                    <View
                        style={[
                            styles.flexRow,
                            styles.alignItemsCenter,
                            styles.gap3,
                            styles.ph5,
                            styles.pb2,
                            styles.overflowAuto,
                            styles.flexShrink0,
                        ]}
                    >
                        {hasSelection && (
                            <Button
                                small
                                success
                                text={translate('workspace.common.selected', {count: selected.length})}
                                accessibilityLabel={`${translate('workspace.common.selected', {count: selected.length})}. ${translate('search.clearSelection')}`}
                                shouldShowRightIcon
                                iconRight={icons.close}
                                onPress={() => {
                                    clearSelectedTransactions();
                                    turnOffMobileSelectionMode();
                                }}
                            />
                        )}
                        <SearchFiltersBar queryJSON={queryJSON} onSearch={openSearch} />
                        {canBeSaved && (
                            <Button
                                small
                                link
                                icon={icons.bookmark}
                                text={translate('search.saveSearch')}
                                style={styles.flexShrink0}
                                onPress={() =>
                                    Navigation.navigate(ROUTES.SEARCH_SAVED_SEARCH_RENAME.getRoute({name: '', jsonQuery: query}))
                                }
                            />
                        )}
                    </View>
                    <SearchScopeProvider>
                        <View style={[styles.flex1, {minHeight: 0}]}>
                            <Search key={queryJSON.hash} queryJSON={queryJSON} searchKey={getSearchKey(queryJSON)} onSearch={openSearch} />
                        </View>
                    </SearchScopeProvider>
                    {(hasSelection || !!count) && (
                        <SearchPageFooter
                            count={hasSelection ? selected.length : (count ?? 0)}
                            total={hasSelection ? selected.reduce((sum, entry) => sum + entry.shownAmount, 0) : (total ?? 0)}
                            currency={hasSelection ? selected[0]?.currency : currency}
                        />
                    )}
                </>
            ) : (
                <FullPageErrorView
                    shouldShow
                    title={translate('errorPage.title', {isBreakLine: false})}
                    subtitle={translate('errorPage.wrongTypeSubtitle')}
                    linkTranslationKey="search.resetFilters"
                    onLinkPress={() => openSearch(buildCannedSearchQuery())}
                />
            )}
        </ScreenWrapper>
    );
}
