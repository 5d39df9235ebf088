/*
 * Turns the rows of a search into a selectable list and carries out what the user does with them.
 * Each render combines rows, report steps and the shared selection into items, and puts the
 * expenses of an expanded row right after it. Ticking goes through `toggle`, which writes to the
 * search context, while opening goes to `openResult`, or for a group to a new query. Sorting and
 * groups leave through `onSearch`. Effects restore the scroll position at mount and refresh the
 * selection whenever the rows change.
 */
import {useRoute} from '@react-navigation/core';
import {use, useEffect, useEffectEvent, useRef, useState} from 'react';
import type {ReactNode, RefObject} from 'react';
import {View} from '@src/components/controls/View';
import {getResultColumns, ResultTableHeader} from '@src/components/expenses/TransactionItemRow';
import type {ListScrollEvent} from '@src/components/lists/FlatList';
import {SelectionList} from '@src/components/lists/SelectionList';
import type {SelectionListHandle} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ScrollOffsetContext} from '@src/hooks/layout/ScrollOffsetContext';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useWideRHPContext} from '@src/hooks/layout/WideRHPContext';
import {useMobileSelectionMode} from '@src/hooks/lists/useMobileSelectionMode';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {SearchScopeProvider} from '@src/hooks/search/SearchScope';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {turnOnMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';
import {dismissExpenseErrorOnSearch, dismissReportErrorOnSearch, openResult, takeResultsAlong} from '@src/libs/actions/search';
import Log from '@src/libs/diagnostics/Log';
import {buildSearchQueryString} from '@src/libs/search/SearchQueryUtils';
import {getColumnsToShow, getWideAmountIndicators, shouldShowYear} from '@src/libs/search/SearchUIUtils';
import type {GroupRow, SearchRow, TransactionRow} from '@src/libs/search/SearchUIUtils';
import {getSelectableExpenses, refreshSelection, toggleRows} from '@src/libs/search/selection';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import type {SearchQueryJSON, SearchSortBy, SearchSortOrder} from '@src/types/lodex/Search';
import {returnToControl} from './returningControl';
import {ARROW_WIDTH} from './rows/GroupItems';
import {ResultListItem} from './rows/ResultListItem';
import {useSearchContext} from './SearchContext';
import type {ResultItem} from './types';
import {useLeavingRows} from './useLeavingRows';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {announce} from '@src/libs/platform/announce';

const {GROUP_BY, SYNTAX_FILTER_KEYS, SYNTAX_OPERATORS, SYNTAX_ROOT_KEYS} = CONST.SEARCH;
const GAP = 12;
const REFUSAL = 'common.genericErrorMessage';

/** The query that shows what is in a group. */
function getQueryOfGroup(query: SearchQueryJSON, {groupedBy, accountID, cardID, entryID}: GroupRow): string {
    // Maps the kind of grouping to the filter that picks out one group: grouped by sender, the row
    // of account 7 gives the `FROM` filter with the value 7.
    const {key, value = ''} = {
        [GROUP_BY.FROM]: {key: SYNTAX_FILTER_KEYS.FROM, value: accountID},
        [GROUP_BY.CARD]: {key: SYNTAX_FILTER_KEYS.CARD_ID, value: cardID},
        [GROUP_BY.WITHDRAWAL_ID]: {key: SYNTAX_FILTER_KEYS.WITHDRAWAL_ID, value: entryID},
    }[groupedBy];
    // A filter already set on the same key is replaced and not joined. A search from 7 or 8,
    // grouped by sender, becomes one from 7 alone when the group of 7 is opened.
    const others = query.flatFilters.filter((entry) => entry.key !== key);
    // The grouping must go, or the new query would show groups again instead of what is in one.
    return buildSearchQueryString({
        ...query,
        groupBy: undefined,
        flatFilters: [...others, {key, filters: [{operator: SYNTAX_OPERATORS.EQUAL_TO, value}]}],
    });
}

/** Errors with more to them than a text, such as a receipt's, are dealt with on the expense's own page. */
const getRefusal = ({errors}: TransactionRow) => (Object.values(errors ?? {}).includes(REFUSAL) ? {refusal: REFUSAL} : undefined);

/** The columns of the results, and of the expenses that stand under a report or a group. */
function useTables(rows: readonly SearchRow[]) {
    const {accountID} = useCurrentUserPersonalDetails();
    const {isExtraLargeScreenWidth} = useResponsiveLayout();
    // The first row speaks for all, so the rows of one search are expected to be of one kind.
    // Without rows it is undefined, and the expense columns are used.
    const kind = rows[0]?.kind;
    const shown = getColumnsToShow(accountID, rows);
    const consult = useRule();
    const hasYears = consult(() => shouldShowYear(rows));
    const {isAmountColumnWide} = getWideAmountIndicators(rows);
    // One column of text always takes up the room, and names matter more than notes where there is none for both.
    const hasRoom = isExtraLargeScreenWidth || !shown.merchant || !shown.from || !shown.to;
    // Except for tasks, merchant or description is always there. With both in the data, and sender
    // and recipient as well, a window that is not extra large keeps the merchant and drops the
    // description. With neither, the merchant column is shown all the same, to fill the width.
    const ofExpenses = {
        ...shown,
        description: shown.description && hasRoom,
        merchant: kind !== 'task' && (shown.merchant || !shown.description),
        tag: shown.tag && isExtraLargeScreenWidth,
    };
    // Fixed, whatever the reports hold.
    const ofReports = {date: true, title: true, from: true, to: true, amount: true, action: true};
    // Nested expenses leave out sender and recipient even where the data has them, and keep the
    // action column only under a report.
    return consult(() => ({
        table: getResultColumns(kind === 'report' ? ofReports : ofExpenses, hasYears, isAmountColumnWide),
        nestedTable: getResultColumns({...ofExpenses, from: false, to: false, action: kind === 'report'}, hasYears, isAmountColumnWide),
    }));
}

/** Gives the keyboard back to the row that was opened when the user returns from it. */
function useFocusOnReturn(container: RefObject<HTMLElement | null>) {
    const isFocused = useIsScreenFocused();
    // A ref, since noting a key need not cause a render. The effect reads it when the focus of the
    // screen changes.
    const openedKey = useRef<string>(undefined);
    useEffect(() => {
        if (!isFocused || !openedKey.current) {
            return undefined;
        }
        // Finds the row by its test ID, which must therefore equal the key of the item. Escaping
        // keeps a quote or backslash in a key from breaking the selector.
        const selector = `[data-testid="${CSS.escape(openedKey.current)}"]`;
        // Forgotten at once, so that a later return without an opened row does not move the focus.
        openedKey.current = undefined;
        // Where the row is no longer in the page, the optional chain ends quietly. `preventScroll`
        // keeps the list from jumping to the row.
        const frame = requestAnimationFrame(() => container.current?.querySelector<HTMLElement>(selector)?.focus({preventScroll: true}));
        return () => cancelAnimationFrame(frame);
    }, [isFocused, container]);
    return (key: string) => {
        openedKey.current = key;
    };
}

interface ResultListProps {
    ref: RefObject<SelectionListHandle | null>;
    queryJSON: SearchQueryJSON;
    rows: readonly SearchRow[];
    /** The metadata of the reports with which a step is under way or has failed, by its key. */
    steps: Record<string, ReportMetadata | undefined>;
    footer: ReactNode;
    /** Whether the title of a column led here. */
    isReordered: boolean;
    /**
     * Receives a whole query string, both for a new order and for the contents of a group.
     */
    onSearch: (text: string) => void;
    /** Nothing while no further page can be asked for. */
    onEndReached?: () => void;
    onScroll?: (position: ListScrollEvent) => void;
}

/** The rows of a search, ready to be opened or picked. */
export function ResultList({ref, queryJSON, rows, steps, footer, isReordered, onSearch, onEndReached, onScroll}: ResultListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const route = useRoute();
    const {isSmallScreenWidth, isLargeScreenWidth} = useResponsiveLayout();
    const isSelectionModeOn = useMobileSelectionMode();
    const {markReportIDAsExpense} = useWideRHPContext();
    const {saveScrollOffset, getScrollOffset} = use(ScrollOffsetContext);
    const {selectedTransactions, setSelectedTransactions, areAllMatchingItemsSelected, selectAllMatchingItems} = useSearchContext();
    const [outstanding] = useLodex(LODEXKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID);
    // Held by key and not by place, so a row stays open when new data moves it.
    const [expandedKeys, setExpandedKeys] = useState<readonly string[]>([]);
    const container = useRef<HTMLDivElement>(null);
    const noteOpened = useFocusOnReturn(container);
    const {table, nestedTable} = useTables(rows);
    // `shownRows` is what gets drawn and can include rows on their way out. Columns, select-all
    // and the refresh of the selection go by `rows`, which keeps leaving rows out of them.
    const {shownRows, leavingRows} = useLeavingRows(rows);
    const {hash} = queryJSON;

    const restoreScroll = useEffectEvent(() => {
        const offset = getScrollOffset(route);
        if (offset) {
            ref.current?.scrollToOffset(offset);
        }
    });
    // Only at mount: run again later, it would pull the list away from where the user has scrolled
    // since.
    useEffect(() => restoreScroll(), []);

    // Amounts and reports of what is selected may change while it is, and what has left the results must not be deleted or exported
    const refresh = useEffectEvent(() => {
        if (Object.keys(selectedTransactions).length > 0) {
            setSelectedTransactions(refreshSelection(selectedTransactions, rows, areAllMatchingItemsSelected, outstanding), rows);
        }
    });
    // Depends on the rows alone. The refresh writes the selection, so listing that here as well
    // could make the effect set itself off again.
    useEffect(() => refresh(), [rows]);

    // Serves top rows and nested expenses alike. A nested one gets the nested columns and no
    // `reportID`, so the progress and errors of a report's step do not appear on it.
    const toItem = (row: SearchRow, isLeaving: boolean, isNested = false): ResultItem => {
        const {keyForList} = row;
        const own = getSelectableExpenses([row]);
        // The state of the checkbox is derived from the expenses beneath and not stored. With 2 of
        // 3 selected the row is indeterminate, with 3 of 3 selected. With none to select, the
        // checkbox is disabled and both flags stay false.
        const selectedCount = own.filter((expense) => selectedTransactions[expense.keyForList]?.isSelected).length;
        const pendingAction = 'pendingAction' in row ? row.pendingAction : undefined;
        const reportID = !isNested && 'allActions' in row ? row.reportID : undefined;
        const step = reportID ? steps[`${LODEXKEYS.DARUZUZION.REPORT_METADATA}${reportID}`] : undefined;
        // A report that was refused says so once, under the first of its expenses
        const saysRefusal = !!step?.actionErrors && shownRows.find((other) => 'allActions' in other && other.reportID === reportID) === row;
        // Shown only where the row does not already carry the error of its report's step.
        const ownRefusal = row.kind === 'expense' ? getRefusal(row) : undefined;
        const isExpanded = expandedKeys.includes(keyForList);
        return {
            keyForList,
            row,
            isNested,
            isExpanded,
            isLeaving,
            pendingAction,
            table: isNested ? nestedTable : table,
            errors: saysRefusal ? step.actionErrors : ownRefusal,
            isBusy: !!step?.isActionLoading,
            isSelected: selectedCount > 0 && selectedCount === own.length,
            isIndeterminate: selectedCount > 0 && selectedCount < own.length,
            isDisabledCheckbox: own.length === 0,
            isDisabled: pendingAction === 'delete',
            // `toggle` is declared further down, which works because this runs on a tick, after
            // the render is done. The count is that of the whole selection, not of this row.
            onTick: () => announce(translate('workspace.common.selected', {count: toggle([row])})),
            onToggleExpanded: () =>
                setExpandedKeys(isExpanded ? expandedKeys.filter((key) => key !== keyForList) : [...expandedKeys, keyForList]),
        };
    };
    // Gives -1 when nothing leaves, which needs its own test below because every place is greater
    // than -1. If the row at place 2 of five leaves, places 3 and 4 are marked as following.
    const firstLeaving = shownRows.findIndex((row) => leavingRows.has(row));
    const items = shownRows.flatMap((row, place) => {
        const item = {...toItem(row, leavingRows.has(row)), isFollowing: firstLeaving !== -1 && place > firstLeaving};
        // Nested expenses take `isLeaving` from their parent, so that they go together with it.
        // Rows without `transactions` stay single even when marked as expanded.
        return item.isExpanded && 'transactions' in row
            ? [item, ...row.transactions.map((expense) => toItem(expense, item.isLeaving, true))]
            : [item];
    });

    const toggle = (toggled: readonly SearchRow[]) => {
        // Picking single rows ends the choice of all matching results, also when it comes from the
        // select-all box, which covers just the rows at hand.
        selectAllMatchingItems(false);
        const selected = toggleRows(selectedTransactions, toggled, outstanding);
        setSelectedTransactions(selected, rows);
        return Object.keys(selected).length;
    };
    const open = ({row, keyForList}: ResultItem) => {
        // Comes first, so in selection mode on a small screen a press on a group ticks it too
        // instead of searching in it.
        if (isSmallScreenWidth && isSelectionModeOn) {
            toggle([row]);
        } else if (row.kind === 'group') {
            onSearch(getQueryOfGroup(queryJSON, row));
        } else {
            // Noted before the opening starts, so that the key is there by the time the screen
            // loses and regains focus. Groups are not noted, as they lead to another search.
            noteOpened(keyForList);
            openResult(row, hash, markReportIDAsExpense).catch((error: unknown) =>
                Log.warn('[Search] A result did not open', {error: String(error)}),
            );
        }
    };
    const kind = rows[0]?.kind;
    const sort = (sortBy: SearchSortBy, sortOrder: SearchSortOrder) => {
        const query = buildSearchQueryString({...queryJSON, sortBy, sortOrder});
        // These two calls come before `onSearch`, while `hash` still stands for the results on
        // display and the new query has not yet taken over.
        returnToControl(SYNTAX_ROOT_KEYS.SORT_BY, query);
        takeResultsAlong(hash, query);
        onSearch(query);
    };
    // Chats and groups have no column titles, and neither does a window that is not large. Reports
    // get extra room on the right and no `onSort`, so their order cannot be changed from here.
    const head = isLargeScreenWidth && kind !== 'chat' && kind !== 'group' && (
        <View
            style={[
                kind === 'task' && [styles.mh5, styles.pv2, styles.borderBottom],
                kind === 'report' && {paddingRight: ARROW_WIDTH + GAP},
            ]}
        >
            <ResultTableHeader table={table} query={queryJSON} isReordered={isReordered} onSort={kind === 'report' ? undefined : sort} />
        </View>
    );
    return (
        <View ref={container} style={[styles.flex1, {minHeight: 0}]}>
            <SearchScopeProvider>
                <SelectionList
                    ref={ref}
                    data={items}
                    ListItem={ResultListItem}
                    hasRowControls
                    canSelectMultiple={kind !== 'chat' && kind !== 'task' && (!isSmallScreenWidth || isSelectionModeOn)}
                    onSelectRow={open}
                    onCheckboxPress={({row}) => toggle([row])}
                    onSelectAll={() => toggle(rows)}
                    // Elsewhere a slow press is a press like any other
                    onLongPressRow={
                        isSmallScreenWidth && !isSelectionModeOn
                            ? ({row, isDisabledCheckbox}) => {
                                  // A row with nothing to select must not switch selection mode
                                  // on, as the user would land in it with nothing picked.
                                  if (!isDisabledCheckbox) {
                                      turnOnMobileSelectionMode();
                                      toggle([row]);
                                  }
                              }
                            : undefined
                    }
                    onDismissError={({row}) => {
                        // Both tests can hold for one row, since an expense may show its own
                        // refusal or that of its report. Each source is cleared by its own action.
                        if (row.kind === 'expense' && row.errors) {
                            void dismissExpenseErrorOnSearch(hash, row.transactionID);
                        }
                        if ('allActions' in row && row.report) {
                            void dismissReportErrorOnSearch(hash, row.report.reportID);
                        }
                    }}
                    customListHeader={head || undefined}
                    listFooterContent={footer}
                    onEndReached={onEndReached}
                    onScroll={(position) => {
                        // Stored under the route, where `restoreScroll` looks for it at the next
                        // mount.
                        saveScrollOffset(route, position.offset);
                        onScroll?.(position);
                    }}
                />
            </SearchScopeProvider>
        </View>
    );
}
