import type {ComponentType, FocusEvent, ReactNode, Ref, SyntheticEvent} from 'react';
import type {StyleProp} from '@src/styles';
import type {ListScrollEvent} from '../FlatList';
import type {Errors, PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {AvatarProps} from '@src/components/media/Avatar';
import type {TextInputElement, TextInputProps} from '@src/components/controls/TextInput';

/** A picture before a row's text. */
export interface ListItemIcon extends Pick<AvatarProps, 'source' | 'type' | 'name' | 'fallbackIcon'> {
    id?: number | string;
}

/** What a list shows in one row. Callers add fields of their own, which reach the row component and `onSelectRow`. */
export interface ListItem {
    /** Tells the row apart from its siblings. */
    keyForList?: string;
    text?: string;
    alternateText?: string;
    /** What somebody is, such as an admin, in a word after the texts. */
    badge?: string;
    isSelected?: boolean;
    isDisabled?: boolean;
    /** Only the row's checkbox is disabled: the row opens, but select-all passes it over. */
    isDisabledCheckbox?: boolean;
    isIndeterminate?: boolean;
    isBold?: boolean;
    /** The row only repeats what was typed, to add it: Enter goes to what was found before it. */
    isNewName?: boolean;
    tooltipText?: string;
    /** Stands before picture and text. */
    leftElement?: ReactNode;
    icons?: readonly ListItemIcon[];
    brickRoadIndicator?: 'error' | 'info' | '' | null;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
    /** Stands below the row. */
    footerContent?: ReactNode;
    /** Set by the list: the row lights up for a moment. */
    shouldAnimateInHighlight?: boolean;
}

/** How a list wants all of its rows. */
export interface RowOptions<Item extends ListItem> {
    canSelectMultiple?: boolean;
    onLongPressRow?: (item: Item) => void;
    /** A mouse press on a row leaves the keyboard focus where it is. */
    shouldPreventDefaultFocusOnSelectRow?: boolean;
    /** What can be pressed at the end of a row is a stop of the Tab key only where the row is. */
    rightHandSideComponent?: ReactNode | ((item: Item, isTabStop?: boolean) => ReactNode);
    /** Whether the title may wrap. */
    isMultilineSupported?: boolean;
    isAlternateTextMultilineSupported?: boolean;
    alternateTextNumberOfLines?: number;
    wrapperStyle?: StyleProp;
    titleStyles?: StyleProp;
    titleContainerStyles?: StyleProp;
    shouldUseDefaultRightHandSideCheckmark?: boolean;
    shouldHighlightSelectedItem?: boolean;
    shouldShowRightCaret?: boolean;
}

/** What a row is for screen readers: one that holds buttons or boxes is a group, or they would pass over these. */
export type RowRole = 'option' | 'button' | 'group';

/** What every row component gets. */
export interface ListItemProps<Item extends ListItem> extends RowOptions<Item> {
    item: Item;
    keyForList: string;
    /** Of its element, for the search field that leads to it. */
    rowID: string;
    rowRole: RowRole;
    /** Its place among all rows, which may not be on the page. */
    position: number;
    rowCount: number;
    /** The row that the arrow keys have reached. */
    isFocused: boolean;
    /** Where Tab enters the list: the focused row, or the first while there is none. */
    isTabStop: boolean;
    isDisabled: boolean;
    showTooltip: boolean;
    onSelectRow: (item: Item) => void;
    onCheckboxPress?: (item: Item) => void;
    onDismissError?: () => void;
    onFocus: (event: FocusEvent<HTMLElement>) => void;
    /** Whether the row takes the keyboard focus when it becomes the focused one. */
    shouldSyncFocus: boolean;
    /** Whether the rows next to it are selected too: their grounds join. */
    isPreviousSelected: boolean;
    isNextSelected: boolean;
    isLast: boolean;
    index: number;
    /** The number of rows in the sections before. */
    sectionIndex: number;
}

export type ListItemComponent<Item extends ListItem> = ComponentType<ListItemProps<Item>>;

export interface SearchInputOptions extends Pick<
    TextInputProps,
    'label' | 'value' | 'onChangeText' | 'errorText' | 'hint' | 'placeholder' | 'maxLength' | 'inputMode'
> {
    /** A line below the field, such as that nothing was found. */
    headerMessage?: string;
    disableAutoFocus?: boolean;
    ref?: Ref<TextInputElement>;
}

export interface ConfirmButtonConfig {
    showButton?: boolean;
    text?: string;
    onConfirm?: (event?: SyntheticEvent<HTMLElement> | KeyboardEvent) => void;
    isDisabled?: boolean;
    /** The list stands at the end of a flow, and may be confirmed as it stands. */
    isDecisive?: boolean;
    style?: StyleProp;
}

export interface SelectionListHandle {
    focusTextInput: () => void;
    /** Brings a row into view, counted through all sections. */
    scrollToIndex: (index: number) => void;
    /** Brings the first of the rows into view and lets all of them light up. */
    scrollAndHighlightItem: (keys: readonly string[]) => void;
    scrollToOffset: (offset: number) => void;
}

/** What flat lists and lists with sections have in common. */
export interface SharedListProps<Item extends ListItem> extends Omit<
    RowOptions<Item>,
    'isMultilineSupported' | 'alternateTextNumberOfLines'
> {
    ListItem: ListItemComponent<Item>;
    /** Buttons or boxes stand in the rows. */
    hasRowControls?: boolean;
    onSelectRow: (item: Item) => void;
    /** Draws the checkbox for all rows, with `canSelectMultiple`. */
    onSelectAll?: () => void;
    /** A press on a row's own checkbox, where that is not the same as choosing the row. */
    onCheckboxPress?: (item: Item) => void;
    onDismissError?: (item: Item) => void;
    /** A row that is chosen becomes the focused one. */
    shouldUpdateFocusedIndex?: boolean;
    shouldSingleExecuteRowSelect?: boolean;
    shouldShowTooltips?: boolean;
    shouldShowTextInput?: boolean;
    /** New rows are on their way, as during a search. */
    isLoadingNewOptions?: boolean;
    /** Skeletons stand in for the rows while there are none. */
    showLoadingPlaceholder?: boolean;
    /** Stands in for the rows when there are none. */
    listEmptyContent?: ReactNode;
    /** Stands at the head of the rows, or beside the checkbox for all of them. */
    customListHeader?: ReactNode;
    /** Stands in place of the header. */
    aboveListHeaderMessage?: string;
    footerContent?: ReactNode;
    addBottomSafeAreaPadding?: boolean;
    showScrollIndicator?: boolean;
    onEndReached?: () => void;
    onScroll?: (position: ListScrollEvent) => void;
    /** Stands after the last row, and scrolls with it. */
    listFooterContent?: ReactNode;
    style?: StyleProp;
    ref?: Ref<SelectionListHandle>;
}

export interface SelectionListProps<Item extends ListItem> extends SharedListProps<Item> {
    data: readonly Item[];
    /** The row that is in view and has the focus when the list first shows. */
    initiallyFocusedItemKey?: string;
    alternateNumberOfSupportedLines?: number;
    searchInputOptions?: SearchInputOptions;
    confirmButtonConfig?: ConfirmButtonConfig;
}
