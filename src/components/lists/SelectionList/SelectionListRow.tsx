import {memo} from 'react';
import type {FocusEvent} from 'react';
import {isMobileChrome} from '@src/libs/platform/device/Browser';
import type {ItemRow} from './flattenSections';
import type {ListItem, ListItemComponent, RowOptions, RowRole} from './types';

interface SelectionListRowProps<Item extends ListItem> extends RowOptions<Item> {
    RowComponent: ListItemComponent<Item>;
    row: ItemRow<Item>;
    rowID: string;
    rowRole: RowRole;
    rowCount: number;
    isFocused: boolean;
    isTabStop: boolean;
    isHighlighted: boolean;
    isPreviousSelected: boolean;
    isNextSelected: boolean;
    isLast: boolean;
    shouldSyncFocus: boolean;
    shouldIgnoreFocus: boolean;
    showTooltip: boolean;
    selectRow: (item: Item, place: number) => void;
    setFocusedIndex: (place: number) => void;
    onCheckboxPress?: (item: Item) => void;
    onDismissError?: (item: Item) => void;
}

/** Whether a focus comes from a finger, a mouse or a key rather than from the page itself. */
function isCausedByUser({nativeEvent}: FocusEvent) {
    return 'sourceCapabilities' in nativeEvent && !!nativeEvent.sourceCapabilities;
}

function PlainRow<Item extends ListItem>({
    RowComponent,
    row,
    isHighlighted,
    shouldIgnoreFocus,
    selectRow,
    setFocusedIndex,
    onCheckboxPress,
    onDismissError,
    ...props
}: SelectionListRowProps<Item>) {
    const {item, place, isDisabled} = row;
    return (
        <>
            <RowComponent
                {...props}
                item={isHighlighted ? {...item, shouldAnimateInHighlight: true} : item}
                keyForList={item.keyForList ?? ''}
                position={place + 1}
                index={row.index}
                sectionIndex={row.sectionIndex}
                isDisabled={isDisabled}
                onSelectRow={() => selectRow(item, place)}
                onCheckboxPress={onCheckboxPress && (() => onCheckboxPress(item))}
                onDismissError={onDismissError && (() => onDismissError(item))}
                onFocus={(event) => {
                    if (!shouldIgnoreFocus && !isDisabled && (!isMobileChrome() || isCausedByUser(event))) {
                        setFocusedIndex(place);
                    }
                }}
            />
            {item.footerContent}
        </>
    );
}

/**
 * One row, with everything that it does tied to its item. A step of the focus draws the two rows that it concerns and not
 * the whole list, which a held key would feel.
 */
export const SelectionListRow = memo(PlainRow) as typeof PlainRow;
