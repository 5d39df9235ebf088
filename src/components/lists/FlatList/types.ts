import type {ReactNode, Ref} from 'react';
import type {StyleProp} from '@src/styles';
import type {ViewProps} from '@src/components/controls/View';

/** Where a list stands. Its start is the top, or the bottom of an inverted list. */
export interface ListScrollEvent {
    /** Pixels between the start of the content and what shows of it. */
    offset: number;
    contentSize: number;
    viewportSize: number;
}

export interface ViewableItem<Item> {
    item: Item;
    index: number;
    key: string;
}

export interface ListHandle {
    /** Goes to a distance from the list's start. */
    scrollToOffset: (place: {offset: number; animated?: boolean}) => void;
    /** Brings an item into view: "nearest" moves no further than it has to. */
    scrollToIndex: (place: {index: number; animated?: boolean; align?: 'start' | 'center' | 'end' | 'nearest'}) => void;
    scrollToEnd: (options?: {animated?: boolean}) => void;
    /** The scrolling element, for measurements. */
    getElement: () => HTMLDivElement | null;
}

export interface FlatListProps<Item> extends Omit<ViewProps, 'ref' | 'onScroll' | 'onScrollEnd' | 'children'> {
    data: readonly Item[];
    renderItem: (row: {item: Item; index: number}) => ReactNode;
    keyExtractor?: (item: Item, index: number) => string;
    /** Starts at the bottom and grows upwards. */
    inverted?: boolean;
    /** The usual height of a row; rows are measured once they show. */
    estimatedItemSize?: number;
    /** A row that stays on the page wherever the list is scrolled, such as the one where the Tab key enters it. */
    keptIndex?: number;
    /** The row in view when the list first shows. */
    initialScrollIndex?: number;
    /** Whether an inverted list leaves its rows where they are when others come in at its start, even if it stands there. */
    shouldKeepPlace?: boolean;
    /** Distance from its start within which an inverted list goes along with items that come in there after all. */
    followDistance?: number;
    /** Whether an inverted list stays where it is for now. It goes along afterwards with what came in meanwhile. */
    isHeld?: boolean;

    onScroll?: (event: ListScrollEvent) => void;
    onStartReached?: (event: ListScrollEvent) => void;
    onEndReached?: (event: ListScrollEvent) => void;
    /** Distance at which an end counts as reached, in heights of the list. */
    reachedThreshold?: number;
    onViewableItemsChanged?: (items: ReadonlyArray<ViewableItem<Item>>) => void;

    /** Stands at the list's start and scrolls with it. */
    ListHeaderComponent?: ReactNode;
    /** Stands at the list's end and scrolls with it. */
    ListFooterComponent?: ReactNode;
    /** Stands in for the rows when there are none. */
    ListEmptyComponent?: ReactNode;
    showsScrollIndicator?: boolean;
    /** Keeps the end of the content clear of the window's unsafe edge. */
    addBottomSafeAreaPadding?: boolean;
    contentContainerStyle?: StyleProp;
    ref?: Ref<ListHandle>;
}
