/*
 * Draws one line of the result list and answers the keys pressed on it. The outer component gives
 * the item its label, wraps it in a table row and keeps the hover state, while the inner one picks
 * the cells by the kind of the result. Focus and hover go down together to the cells that change
 * with them; opening goes up through the list's callback, ticking and folding through callbacks
 * that the item carries.
 */
import './rows.css';
import {useState} from 'react';
import type {CSSProperties, KeyboardEvent} from 'react';
import {View} from '@src/components/controls/View';
import {TransactionItemRow} from '@src/components/expenses/TransactionItemRow';
import {Placed} from '@src/components/lists/Placed';
import type {ListItemProps} from '@src/components/lists/SelectionList';
import {TableRow} from '@src/components/lists/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@src/hooks/useLocalize';
import {announce} from '@src/libs/platform/announce';
import {variables} from '@src/styles';
import type {ResultItem} from '../types';
import {ActionButton} from './ActionButton';
import type {RowState} from './ActionButton';
import {ChatListItem} from './ChatListItem';
import {ARROW_WIDTH, ExpandArrow, GroupListItemHeader, ReportListItemHeader} from './GroupItems';
import {TaskListItem} from './TaskListItem';
import {useResultLabel} from './useResultLabel';

/**
 * CSS gets the duration as a custom property, which CSSProperties does not know, hence the cast.
 * useLeavingRows drops the row after the same constant, so the fade and the removal keep one time.
 */
const LEAVING = {'--leaving-duration': `${CONST.SEARCH.EXITING_ANIMATION_DURATION}ms`} as CSSProperties;

function Result({item, onOpen, ...state}: RowState & {item: ResultItem; onOpen: () => void}) {
    const {isLargeScreenWidth} = useResponsiveLayout();
    const {row, table, isSelected, isBusy, isNested} = item;
    if (row.kind === 'chat') {
        return <ChatListItem row={row} />;
    }
    if (row.kind === 'task') {
        return <TaskListItem row={row} table={table} {...state} />;
    }
    // False for a group, which has no button. The element made here is only drawn where a branch
    // below places it.
    const action = row.kind !== 'group' && <ActionButton {...{row, isBusy, onOpen}} {...state} />;
    // The row is copied, not changed: spreading an undefined or false value adds nothing, so a row
    // without item errors that is not nested keeps all its fields.
    if (row.kind === 'expense') {
        // An error that stands below the row, where it can be put away, is not said twice
        const expense = {...row, ...(item.errors && {errors: {}}), ...(isNested && {from: undefined})};
        // With a wide screen an unnested expense has its action whatever it is; on a narrow one
        // VIEW is left out, and a nested one never has any. A nested expense ends in an empty box
        // as wide as the arrow that ends its parent's line.
        return (
            <>
                <TransactionItemRow
                    transactionItem={expense}
                    table={table}
                    isSelected={isSelected}
                    shouldUseNarrowLayout={!isLargeScreenWidth}
                    // A stacked row has no column to fill, and is opened by a press anyway.
                    action={!isNested && (isLargeScreenWidth || row.action !== CONST.SEARCH.ACTION_TYPES.VIEW) && action}
                />
                {isNested && <View style={{width: ARROW_WIDTH}} />}
            </>
        );
    }
    // Only groups and reports come this far, and both carry transactions, so the arrow can be told
    // whether there is anything to unfold.
    return (
        <>
            {row.kind === 'group' ? <GroupListItemHeader row={row} /> : <ReportListItemHeader row={row} table={table} action={action} />}
            <ExpandArrow item={item} isFocused={state.isFocused} isEmpty={row.transactions.length === 0} />
        </>
    );
}

/** A row of the results, whatever was searched for. Enter opens it, Space ticks it, and the arrows to the sides show and hide its expenses. */
export function ResultListItem(props: ListItemProps<ResultItem>) {
    const {item, isFocused, onSelectRow, onCheckboxPress} = props;
    const {row, isExpanded, isLeaving, isFollowing, isNested} = item;
    const {isLargeScreenWidth} = useResponsiveLayout();
    const {translate} = useLocalize();
    const [isHovered, setIsHovered] = useState(false);
    // The label's fields are spread last and win over fields of the same name in the item. Result
    // below gets the plain item.
    const named = {...props, item: {...item, ...useResultLabel(item)}};
    // Runs in the capture phase, so it sees a key before the handlers of the elements inside the
    // row.
    const handleKey = (event: KeyboardEvent<HTMLElement>) => {
        // Keys pressed on a button or another control within the row have a different target and
        // are left to that control.
        const isOnRow = event.target instanceof Element && event.target.role === 'group';
        const isTick = event.key === ' ' && !!onCheckboxPress && !item.isDisabledCheckbox;
        // An open row folds with ArrowLeft only and a closed one unfolds with ArrowRight only. A
        // row without expenses ignores both.
        const isFold = 'transactions' in row && row.transactions.length > 0 && event.key === (isExpanded ? 'ArrowLeft' : 'ArrowRight');
        if (isOnRow && (isTick || isFold)) {
            // Keeps Space and the arrows from scrolling as well, but only when the row has made
            // use of them.
            event.preventDefault();
            (isTick ? item.onTick : item.onToggleExpanded)();
            // isExpanded is still the value from before the toggle: true means that the expenses
            // have just been hidden. A closed row with 3 expenses announces the count 3.
            if (isFold) {
                announce(isExpanded ? translate('common.hidden') : translate('iou.expenseCount', {count: row.transactions.length}));
            }
        }
    };
    const isOneLine = row.kind === 'expense' || row.kind === 'task';
    // inert keeps focus and presses away from a row that is only fading out.
    return (
        <div
            role="presentation"
            className={isLeaving ? 'result-row result-row-leaving' : 'result-row'}
            style={isLeaving ? LEAVING : undefined}
            inert={isLeaving}
            onKeyDownCapture={handleKey}
            onMouseEnter={() => setIsHovered(true)}
            onMouseLeave={() => setIsHovered(false)}
        >
            <TableRow
                row={isNested ? {...named, wrapperStyle: {paddingLeft: 44}} : named}
                minHeight={isOneLine ? variables.tableRowHeight : variables.optionRowHeight}
                isCheckboxInFirstLine={isOneLine && isLargeScreenWidth}
            >
                <Placed place={isFollowing ? 'following' : ''}>
                    <Result item={item} isFocused={isFocused} isHovered={isHovered} onOpen={() => onSelectRow(item)} />
                </Placed>
            </TableRow>
        </div>
    );
}
