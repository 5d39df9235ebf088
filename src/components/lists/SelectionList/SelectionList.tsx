/*
 * Turns a flat array of rows into a single untitled section for SelectionListCore and renames two
 * props on the way. The state of touch and held keys comes from useListInput and is passed down,
 * since the core requires both.
 */
import {SelectionListCore} from './SelectionListCore';
import type {ListItem, SelectionListProps} from './types';
import {useListInput} from './useListInput';

/** A column of rows from which one or several are chosen. */
export function SelectionList<Item extends ListItem>({
    data,
    initiallyFocusedItemKey,
    alternateNumberOfSupportedLines,
    ...props
}: SelectionListProps<Item>) {
    const {shouldIgnoreFocus, shouldDebounceScrolling} = useListInput();
    return (
        <SelectionListCore
            {...props}
            sections={[{data}]}
            initiallyFocusedKey={initiallyFocusedItemKey}
            alternateTextNumberOfLines={alternateNumberOfSupportedLines}
            shouldIgnoreFocus={shouldIgnoreFocus}
            shouldDebounceScrolling={shouldDebounceScrolling}
        />
    );
}
