import type {ConfirmButtonConfig, ListItem, SearchInputOptions, Section, SharedListProps} from '../SelectionList';

export interface SelectionListWithSectionsProps<Item extends ListItem> extends SharedListProps<Item> {
    sections: ReadonlyArray<Section<Item>>;
    /** The row that is in view and has the focus when the list first shows. */
    initiallyFocusedOptionKey?: string;

    /** The search field shows with a label, unless `shouldShowTextInput` says otherwise. */
    textInputLabel?: string;
    textInputValue?: string;
    onChangeText?: (text: string) => void;
    textInputPlaceholder?: string;
    textInputMaxLength?: number;
    textInputHint?: string;
    inputMode?: SearchInputOptions['inputMode'];
    errorText?: string;
    disableAutoFocus?: boolean;
    /** A line below the search field, such as that nothing was found. */
    headerMessage?: string;

    showConfirmButton?: boolean;
    confirmButtonText?: string;
    onConfirm?: ConfirmButtonConfig['onConfirm'];
    isConfirmButtonDisabled?: boolean;
    isConfirmButtonDecisive?: ConfirmButtonConfig['isDecisive'];

    /** Whether titles may wrap. */
    isRowMultilineSupported?: boolean;
    alternateNumberOfSupportedLines?: number;
    /** Keys of the selected rows, for items that don't say it themselves. */
    selectedItems?: readonly string[];
    /** Whether an item is selected, for items that don't say it themselves. */
    isSelected?: (item: Item) => boolean;
    /** Scrolling with a finger puts the keyboard of the screen away. */
    shouldHideKeyboardOnScroll?: boolean;
    /** Takes the place of the above. */
    onScroll?: () => void;
}
