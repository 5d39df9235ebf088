import {useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMobileSelectionMode} from '@src/hooks/lists/useMobileSelectionMode';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {icons} from '@src/assets/icons';
import {turnOnMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';
import {search} from '@src/libs/actions/search';
import Log from '@src/libs/diagnostics/Log';
import {buildSearchQueryString} from '@src/libs/search/SearchQueryUtils';
import {getColumnsToShow, getPersonName, getSections, getSortedSections, shouldShowYear} from '@src/libs/search/SearchUIUtils';
import type {GroupRow, SearchKey, SearchRow} from '@src/libs/search/SearchUIUtils';
import type {ReportMetadata} from '@src/types/lodex/ReportMetadata';
import type {SearchFilterEntry, SearchQueryJSON} from '@src/types/lodex/Search';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {SelectionList} from '@src/components/lists/SelectionList';
import type {SelectionListHandle} from '@src/components/lists/SelectionList';
import {TableListItemSkeleton} from '@src/components/feedback/Skeletons';
import {getResultColumns, ResultTableHeader} from '@src/components/expenses/TransactionItemRow';
import {EmptySearchView} from './EmptySearchView';
import {FullPageErrorView} from './FullPageErrorView';
import {openResult} from './openResult';
import {ResultListItem} from './ResultListItem';
import {useSearchContext} from './SearchContext';
import {getSelectableExpenses, refreshSelection, toggleRows} from './selection';
import type {ResultItem} from './types';
import {useNewResults} from './useNewResults';

const {DATA_TYPES, GROUP_BY, RESULTS_PAGE_SIZE, SYNTAX_FILTER_KEYS, SYNTAX_OPERATORS} = CONST.SEARCH;
const {SNAPSHOT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

const getBusyReports = (metadata: {[key: string]: ReportMetadata | undefined} | undefined) =>
    Object.entries(metadata ?? {}).flatMap(([key, value]) => (value?.isActionLoading ? [key] : []));

/** The query that shows what is in a group. */
function getQueryOfGroup(query: SearchQueryJSON, group: GroupRow): string {
    const [key, value] =
        group.groupedBy === GROUP_BY.FROM ? [SYNTAX_FILTER_KEYS.FROM, group.accountID] : [SYNTAX_FILTER_KEYS.CARD_ID, group.cardID];
    const filter: SearchFilterEntry[] = value ? [{key, filters: [{operator: SYNTAX_OPERATORS.EQUAL_TO, value}]}] : [];
    const others = query.flatFilters.filter((entry) => entry.key !== key);
    return buildSearchQueryString({...query, groupBy: undefined, flatFilters: [...others, ...filter]});
}

function getText(row: SearchRow): string {
    switch (row.kind) {
        case 'expense':
            return row.formattedMerchant;
        case 'group':
            return row.displayName;
        case 'chat':
            return row.formattedFrom;
        default:
            return row.reportName ?? getPersonName(row.from);
    }
}

interface SearchProps {
    queryJSON: SearchQueryJSON;
    searchKey?: SearchKey;
    /** Shows another search in place of this one. */
    onSearch: (text: string) => void;
}

/** The results of a search: fetched, kept fresh, ordered, and ready to be opened or picked. */
export function Search({queryJSON, searchKey, onSearch}: SearchProps) {
    const theme = useTheme();
    const {translate, localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    const {isSmallScreenWidth, isLargeScreenWidth, isExtraLargeScreenWidth} = useResponsiveLayout();
    const isSelectionModeOn = useMobileSelectionMode();
    const {accountID, email = ''} = useCurrentUserPersonalDetails();
    const {selectedTransactions, setSelectedTransactions, areAllMatchingItemsSelected} = useSearchContext();
    const {type, hash} = queryJSON;
    const [snapshot] = useLodex(`${SNAPSHOT}${hash}`);
    const [busyReports = []] = useLodex(REPORT_METADATA, {selector: getBusyReports});
    const list = useRef<SelectionListHandle>(null);

    const {isLoading = false, hasMoreResults = false, offset = 0} = snapshot?.search ?? {};
    const isLoaded = !!snapshot?.data && snapshot.search?.type !== undefined;
    const rows = getSortedSections(
        getSections({query: queryJSON, data: snapshot?.data, currentUserEmail: email, isActionLoadingSet: new Set(busyReports)}),
        queryJSON,
        localeCompare,
    );

    const fetchPage = (from: number) => {
        const reportsKnown = rows.filter(({kind}) => kind === 'report').length;
        search({queryJSON, searchKey, offset: from, shouldCalculateTotals: true, prevReportsLength: reportsKnown, isOffline}).catch(
            (error: unknown) => Log.warn('[Search] A search has failed', {error: String(error)}),
        );
    };
    const start = useEffectEvent(() => fetchPage(0));
    useEffect(() => {
        if (!isOffline) {
            start();
        }
    }, [hash, isOffline]);

    const expenses = getSelectableExpenses(rows);
    useNewResults({
        type,
        resultIDs: isLoaded
            ? type === DATA_TYPES.CHAT
                ? rows.map(({keyForList}) => keyForList)
                : expenses.map(({keyForList}) => keyForList)
            : undefined,
        onNewRecords: () => fetchPage(0),
        onNewResults: (ids) =>
            list.current?.scrollAndHighlightItem(
                rows
                    .filter(
                        (row) =>
                            ids.includes(row.keyForList) ||
                            ('transactions' in row && row.transactions.some(({keyForList}) => ids.includes(keyForList))),
                    )
                    .map(({keyForList}) => keyForList),
            ),
    });

    // Amounts and reports of what is selected may change while it is
    const refresh = useEffectEvent(() => {
        if (Object.keys(selectedTransactions).length > 0 || areAllMatchingItemsSelected) {
            setSelectedTransactions(refreshSelection(selectedTransactions, rows, areAllMatchingItemsSelected), rows);
        }
    });
    useEffect(() => refresh(), [snapshot?.data]);

    if (!isLoaded || (rows.length === 0 && isLoading)) {
        if (isOffline) {
            return (
                <BlockingMessageView
                    icon={icons['cloud-off']}
                    iconColor={theme.offline}
                    title={translate('common.youAppearToBeOffline')}
                    subtitle={translate('common.thisFeatureRequiresInternet')}
                />
            );
        }
        if (!snapshot?.errors) {
            return <TableListItemSkeleton shouldAnimate gradientOpacityEnabled />;
        }
    }
    if (snapshot?.errors && rows.length === 0) {
        return (
            <FullPageErrorView
                shouldShow
                testID="SearchError"
                title={translate('errorPage.title', {isBreakLine: false})}
                subtitle={translate('errorPage.subtitle')}
                linkTranslationKey="search.tryAgain"
                onLinkPress={() => fetchPage(0)}
            />
        );
    }
    if (rows.length === 0) {
        return <EmptySearchView query={queryJSON} searchKey={searchKey} onSearch={onSearch} />;
    }

    const visibility = getColumnsToShow(accountID, rows);
    const {columns, gridTemplateColumns} = getResultColumns(
        // Names matter more than tags where there is no room for both
        isExtraLargeScreenWidth ? visibility : {...visibility, tag: false},
        shouldShowYear(rows),
    );
    const table = {columns, gridTemplateColumns};
    const canSelect = expenses.length > 0 && (!isSmallScreenWidth || isSelectionModeOn);
    const items = rows.map((row): ResultItem => {
        const own = getSelectableExpenses([row]);
        const selectedCount = own.filter(({keyForList}) => selectedTransactions[keyForList]?.isSelected).length;
        const pendingAction = 'pendingAction' in row ? row.pendingAction : undefined;
        return {
            keyForList: row.keyForList,
            row,
            table,
            text: getText(row),
            isSelected: selectedCount > 0 && selectedCount === own.length,
            isIndeterminate: selectedCount > 0 && selectedCount < own.length,
            isDisabledCheckbox: own.length === 0,
            isDisabled: pendingAction === 'delete',
            pendingAction,
        };
    });
    const toggle = (toggled: readonly SearchRow[]) => setSelectedTransactions(toggleRows(selectedTransactions, toggled), rows);
    const open = ({row}: ResultItem) => {
        if (isSmallScreenWidth && isSelectionModeOn) {
            toggle([row]);
        } else if (row.kind === 'group') {
            onSearch(getQueryOfGroup(queryJSON, row));
        } else {
            openResult(row, hash).catch((error: unknown) => Log.warn('[Search] A result did not open', {error: String(error)}));
        }
    };
    const hasTable = isLargeScreenWidth && rows[0]?.kind === 'expense';
    return (
        <SelectionList
            ref={list}
            data={items}
            ListItem={ResultListItem}
            canSelectMultiple={canSelect}
            onSelectRow={open}
            onCheckboxPress={({row}) => toggle([row])}
            onSelectAll={() => toggle(rows)}
            onLongPressRow={({row}) => {
                if (isSmallScreenWidth && !isSelectionModeOn && getSelectableExpenses([row]).length > 0) {
                    turnOnMobileSelectionMode();
                    toggle([row]);
                }
            }}
            customListHeader={
                hasTable ? (
                    <ResultTableHeader
                        table={table}
                        query={queryJSON}
                        onSort={(sortBy, sortOrder) => onSearch(buildSearchQueryString({...queryJSON, sortBy, sortOrder}))}
                    />
                ) : undefined
            }
            onEndReached={() => {
                if (hasMoreResults && !isLoading && !isOffline) {
                    fetchPage(offset + RESULTS_PAGE_SIZE);
                }
            }}
        />
    );
}
