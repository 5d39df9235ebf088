/*
 * Lays out a whole listing page or pane: header buttons, search bar, and then a skeleton, an empty
 * state or the table. `useTableRows` holds the selection and returns the rows to show; this
 * component holds the search text and feeds it in. Presses on rows and checkboxes go through
 * `pick`, which toggles one row or a range. While something is selected, the bulk actions take the
 * main button's place, and choosing one clears the selection before the action runs.
 */
import {useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {MenuButton} from '@src/components/controls/MenuButton';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import type {EmptyStateButton, EmptyStateComponentProps} from '@src/components/feedback/EmptyStateComponent';
import {TableListItemSkeleton} from '@src/components/feedback/Skeletons';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {SelectionList} from '@src/components/lists/SelectionList';
import {TableListItem} from '@src/components/lists/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {ModalFocusManager} from '@src/libs/focus/ModalFocusManager';
import {variables} from '@src/styles';
import type {WorkspaceFrameProps} from '../WorkspaceFrame';
import {WorkspacePage} from '../WorkspacePage';
import {WorkspacePane} from '../WorkspacePane';
import {BulkActionsButton} from './BulkActionsButton';
import {Cells, ColumnHeads, FIRST_COLUMN} from './columns';
import {TableBar} from './TableBar';
import type {BulkAction, TableColumn, WorkspaceTableRow} from './types';
import {useTableRows} from './useTableRows';

/**
 * The table fills the header content and the three-dots menu itself, so callers can't pass them.
 */
export interface WorkspaceTableProps<Row> extends Omit<
    WorkspaceFrameProps,
    'headerContent' | 'threeDotsMenuItems' | 'shouldUseScrollView'
> {
    /** In the order in which they are shown. */
    rows: readonly Row[];
    /** Over the rows' texts; "Name" unless given. */
    firstColumnTitle?: string;
    columns?: ReadonlyArray<TableColumn<Row>>;
    /** What the rows are for. */
    description?: ReactNode;
    /** Stands before the search field in place of a description, and stays without rows. */
    barContent?: ReactNode;
    /** Names the search field, which longer tables have. */
    findLabel?: string;
    /** Text and second line unless given. */
    getSearchTexts?: (row: Row) => readonly string[];
    /** Without any, the rows have no checkboxes. */
    bulkActions?: ReadonlyArray<BulkAction<Row>>;
    /** Has a plus unless it says otherwise. */
    mainButton?: EmptyStateButton;
    /**
     * On a wide page they sit behind a "More" button that hides while rows are selected; on a
     * narrow one, or in a pane, they go to the three-dots menu.
     */
    moreItems?: readonly PopoverMenuItem[];
    /** Stands in for a table without rows, with the main button unless it has buttons of its own. */
    emptyState?: EmptyStateComponentProps;
    /** The table stands in a pane and not beside the sidebar. */
    isPane?: boolean;
    /**
     * Without it the rows have no arrow, and pressing one toggles its selection if the table has
     * checkboxes.
     */
    onOpen?: (row: Row) => void;
    onDismissError?: (row: Row) => void;
}

/**
 * A row without a second line is searched by its text alone.
 */
const getOwnTexts = ({text, alternateText = ''}: WorkspaceTableRow) => [text, alternateText];

/** A whole page or pane that lists things of a workspace. Children stand above the table; while it loads, a skeleton stands in for it. */
export function WorkspaceTable<Row extends WorkspaceTableRow>({
    rows,
    firstColumnTitle,
    columns: allColumns = [],
    description,
    barContent,
    findLabel,
    getSearchTexts = getOwnTexts,
    bulkActions = [],
    mainButton,
    moreItems = [],
    emptyState,
    isLoading = false,
    isPane = false,
    onOpen,
    onDismissError,
    children,
    ...frame
}: WorkspaceTableProps<Row>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // A pane counts as narrow however wide the window is: its buttons move below the header and
    // wide-only columns are left out.
    const isNarrow = useResponsiveLayout().shouldUseNarrowLayout || isPane;
    const [searchText, setSearchText] = useState('');
    const hasSearch = rows.length >= CONST.STANDARD_LIST_ITEM_LIMIT;
    // When rows are removed and the count falls below the limit, the search field goes. A text
    // left in it would go on filtering with no way to clear it. Setting state during rendering
    // makes React render again at once, and the emptied text keeps this from looping.
    if (searchText && !hasSearch) {
        setSearchText('');
    }
    const {shown, selected, hasSelectable, clear, toggle, toggleRange, toggleAll} = useTableRows(rows, searchText, getSearchTexts);

    // A ref and not state, because `pick` reads it within the same event that sets it, before a
    // new render could deliver a state.
    const isShiftHeld = useRef(false);
    const pick = (row: Row) => (isShiftHeld.current ? toggleRange(row) : toggle(row));

    const list = useRef<HTMLDivElement>(null);
    // The selection is cleared first, which takes the bulk button away; only when the modals have
    // let go of the focus is it checked where the focus went.
    const finishBulkAction = async () => {
        clear();
        // The button that opened the menu goes with the selection, and would take the focus along
        await ModalFocusManager.isReadyToFocus();
        // The focus is moved only if it has fallen back to the body, so an element that has taken
        // it in the meantime, such as a field on a newly opened page, keeps it. Otherwise the
        // first focusable element of the list gets it.
        setTimeout(() => {
            if (document.activeElement === document.body) {
                list.current?.querySelector<HTMLElement>('[tabindex="0"]')?.focus();
            }
        });
    };

    // Offline there is no skeleton, since loading could not finish; the empty state shows instead.
    // Rows that are already there stay visible while more are loading.
    const hasSkeleton = rows.length === 0 && isLoading && !isOffline;
    // Stays undefined when the caller gives no empty state, and then the main button and the bar
    // are kept even without rows.
    const empty = rows.length === 0 && !hasSkeleton ? emptyState : undefined;
    // Checkboxes need both an action to use them and at least one row that can be selected.
    const canSelect = bulkActions.length > 0 && hasSelectable;
    const columns = allColumns.filter(({isWideOnly}) => !isWideOnly || !isNarrow);
    // The caller's fields are spread last, so they can replace the plus and the success colour.
    const main = mainButton && {success: true, icon: icons.plus, ...mainButton};
    // In an empty table the main button is left out here because the empty state shows it, unless
    // that brings buttons of its own.
    const button =
        selected.length > 0 ? (
            <BulkActionsButton actions={bulkActions} selected={selected} onDone={() => void finishBulkAction()} />
        ) : (
            !empty && main && <Button {...main} isContentCentered />
        );
    // `hasArrow` must match what the cells get below, or the heads would not stand over their
    // columns.
    const heads = <ColumnHeads firstTitle={firstColumnTitle ?? translate('common.name')} columns={columns} hasArrow={!!onOpen} />;

    const Frame = isPane ? WorkspacePane : WorkspacePage;
    // The same `button` goes into the header on a wide page and above the children on a narrow
    // one, so one of the two places is used at a time.
    return (
        <Frame
            {...frame}
            threeDotsMenuItems={isNarrow ? moreItems : undefined}
            headerContent={
                !isNarrow && (
                    <View style={[styles.flexRow, styles.gap3]}>
                        {selected.length === 0 && moreItems.length > 0 && (
                            <MenuButton text={translate('common.more')} menuItems={moreItems} />
                        )}
                        {button}
                    </View>
                )
            }
        >
            {isNarrow && !!button && <View style={[styles.ph5, styles.pb2]}>{button}</View>}
            {children}
            {(!!barContent || (!empty && (!!description || hasSearch))) && (
                <TableBar
                    subtitle={description}
                    findLabel={findLabel ?? translate('common.search')}
                    searchText={searchText}
                    onSearch={setSearchText}
                    hasSearch={hasSearch}
                >
                    {barContent}
                </TableBar>
            )}
            {hasSkeleton && <TableListItemSkeleton gradientOpacityEnabled />}
            {empty && <EmptyStateComponent buttons={main && [main]} {...empty} />}
            {rows.length > 0 && (
                <View
                    ref={list}
                    style={styles.flex1}
                    onMouseDown={(event) => {
                        // The browser would mark the words between the two presses
                        if (event.shiftKey) {
                            event.preventDefault();
                        }
                    }}
                    onClickCapture={({shiftKey}) => {
                        // The capture phase comes before the row's own handler, so `pick` already
                        // sees whether Shift was held for this very press.
                        isShiftHeld.current = shiftKey;
                    }}
                    onKeyDownCapture={({shiftKey}) => {
                        // Rows can be pressed with the keyboard as well. Without this, the Shift
                        // state of the last click would decide what a key press selects.
                        isShiftHeld.current = shiftKey;
                    }}
                >
                    <SelectionList<Row>
                        data={shown}
                        ListItem={TableListItem}
                        hasRowControls
                        canSelectMultiple={canSelect}
                        onSelectAll={toggleAll}
                        onCheckboxPress={pick}
                        onSelectRow={(row) => (onOpen ? onOpen(row) : canSelect && pick(row))}
                        onDismissError={onDismissError}
                        customListHeader={canSelect ? heads : <View style={[styles.mh5, styles.pv2, styles.borderBottom]}>{heads}</View>}
                        titleContainerStyles={FIRST_COLUMN}
                        wrapperStyle={!!rows[0]?.icons?.length && {minHeight: variables.optionRowHeight}}
                        listEmptyContent={
                            <Text style={[styles.textSupporting, styles.ph5, styles.pv4]}>{translate('common.noResultsFound')}</Text>
                        }
                        rightHandSideComponent={(row) => <Cells row={row} columns={columns} hasArrow={!!onOpen} />}
                        addBottomSafeAreaPadding
                    />
                </View>
            )}
        </Frame>
    );
}
