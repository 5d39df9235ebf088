/*
 * Translates the flat props of a sectioned list into the grouped options that `SelectionListCore`
 * takes, and marks the selected rows on the way. Selection may come from the items, from a list of
 * keys or from a function, and ends up as `isSelected` on each item. The input hook supplies how
 * the list treats focus and scrolling.
 */
import {blurActiveElement} from '@src/libs/focus/focusedElement';
import {SelectionListCore, useListInput} from '../SelectionList';
import type {ListItem} from '../SelectionList';
import type {SelectionListWithSectionsProps} from './types';

/** Rows in sections, from which one or several are chosen. */
export function SelectionListWithSections<Item extends ListItem>({
    sections,
    initiallyFocusedOptionKey,
    textInputLabel,
    textInputValue,
    onChangeText,
    textInputPlaceholder,
    textInputMaxLength,
    textInputHint,
    inputMode,
    errorText,
    disableAutoFocus,
    headerMessage,
    shouldShowTextInput = !!textInputLabel,
    showConfirmButton,
    confirmButtonText,
    onConfirm,
    isConfirmButtonDisabled,
    isConfirmButtonDecisive,
    isRowMultilineSupported,
    alternateNumberOfSupportedLines,
    selectedItems,
    isSelected,
    shouldHideKeyboardOnScroll = true,
    onScroll,
    ...props
}: SelectionListWithSectionsProps<Item>) {
    const {isScreenTouched, shouldIgnoreFocus, shouldDebounceScrolling} = useListInput();

    // Without keys or a function the caller's sections go on untouched, and no rows are copied.
    let markedSections = sections;
    if (selectedItems || isSelected) {
        const selectedKeys = new Set(selectedItems);
        // An item's own `isSelected` wins, even when false: item 'a' with `isSelected: false`
        // stays unselected though `selectedItems` holds 'a'. If it is undefined, either the
        // function or the keys suffice. The marked items are copies, so compare rows by key and
        // not by identity.
        const mark = (item: Item) => ({
            ...item,
            isSelected: item.isSelected ?? (isSelected?.(item) || selectedKeys.has(item.keyForList ?? '')),
        });
        markedSections = sections.map((section) => ({...section, data: section.data?.map(mark)}));
    }

    // A caller's `onScroll` replaces the hiding of the keyboard altogether. Otherwise scrolling
    // blurs the active element, but only on a touched screen and while
    // `shouldHideKeyboardOnScroll` holds.
    return (
        <SelectionListCore
            {...props}
            sections={markedSections}
            initiallyFocusedKey={initiallyFocusedOptionKey}
            shouldShowTextInput={shouldShowTextInput}
            searchInputOptions={{
                label: textInputLabel,
                value: textInputValue,
                onChangeText,
                placeholder: textInputPlaceholder,
                maxLength: textInputMaxLength,
                hint: textInputHint,
                inputMode,
                errorText,
                disableAutoFocus,
                headerMessage,
            }}
            confirmButtonConfig={{
                showButton: showConfirmButton,
                text: confirmButtonText,
                onConfirm,
                isDisabled: isConfirmButtonDisabled,
                isDecisive: isConfirmButtonDecisive,
            }}
            isMultilineSupported={isRowMultilineSupported}
            alternateTextNumberOfLines={alternateNumberOfSupportedLines}
            shouldIgnoreFocus={shouldIgnoreFocus}
            shouldDebounceScrolling={shouldDebounceScrolling}
            onScroll={onScroll ?? (isScreenTouched && shouldHideKeyboardOnScroll ? blurActiveElement : undefined)}
        />
    );
}
