import {useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import type {Ref} from 'react';
import {Virtualizer} from 'virtua';
import type {CustomItemComponentProps, VirtualizerHandle} from 'virtua';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useBottomSafeAreaPaddingStyle} from '@src/hooks/layout/useBottomSafeAreaPaddingStyle';
import {flattenStyle} from '@src/styles';
import {View} from '@src/components/controls/View';
import {BottomAnchor} from './BottomAnchor';
import {defaultKeyExtractor} from './defaultKeyExtractor';
import {ItemsInView} from './ItemsInView';
import {ReachedEdges} from './ReachedEdges';
import {Row} from './Row';
import type {FlatListProps, ListScrollEvent} from './types';
import {useFirstPlace} from './useFirstPlace';
import {useFocusedItem} from './useFocusedItem';
import {usePlannedRows} from './usePlannedRows';

/** Scroll offsets are fractions on some screens. */
const AT_START = 1;
const LOW_ROW = 40;
const BEYOND_ALL_ROWS = 1e8;
const NOWHERE: ListScrollEvent = {offset: 0, contentSize: 0, viewportSize: 0};

/** The virtualizer hides a row until it has measured it, but a key may have led the focus there, which nothing hidden can take. */
const UNMEASURED = {visibility: undefined, opacity: 0, pointerEvents: 'none'} as const;

function Cell({ref, index, style, children}: CustomItemComponentProps & {ref?: Ref<HTMLDivElement>}) {
    return (
        <div ref={ref} data-row={index} style={style.visibility === 'hidden' ? {...style, ...UNMEASURED} : style}>
            {children}
        </div>
    );
}

/** The row of a list that holds an element. Lists may stand in rows of other lists. */
function findRow(list: HTMLElement, element: Element): number | undefined {
    for (let cell: Element | null = element; cell && cell !== list; cell = cell.parentElement) {
        if (cell.parentElement?.parentElement === list && cell instanceof HTMLElement && cell.dataset.row) {
            return Number(cell.dataset.row);
        }
    }
    return undefined;
}

/** A list of any length: only the rows in view are on the page. */
export function FlatList<Item>({
    data,
    renderItem,
    keyExtractor = defaultKeyExtractor,
    inverted = false,
    estimatedItemSize,
    keptIndex = -1,
    initialScrollIndex,
    shouldKeepPlace = false,
    followDistance,
    isHeld = false,
    onScroll,
    onStartReached,
    onEndReached,
    reachedThreshold = 0.5,
    onViewableItemsChanged,
    ListHeaderComponent,
    ListFooterComponent,
    ListEmptyComponent,
    showsScrollIndicator = true,
    addBottomSafeAreaPadding = false,
    contentContainerStyle,
    style,
    onFocus,
    onBlur,
    ref,
    ...props
}: FlatListProps<Item>) {
    const scroller = useRef<HTMLDivElement>(null);
    const virtualizer = useRef<VirtualizerHandle>(null);
    const lastOffset = useRef(0);
    /** Whether the start of an inverted list stays in view while rows grow. */
    const isFollowing = useRef(inverted);
    /** An animated move must reach its end undisturbed. */
    const isMoving = useRef(false);
    const [anchor] = useState(() => new BottomAnchor());
    const isMeasured = useRef(false);
    /** The first row to be in view still has to be brought there. */
    const isToBeShown = useRef(false);
    const [edges] = useState(() => new ReachedEdges());
    const [inView] = useState(() => new ItemsInView<Item>());

    const plan = usePlannedRows(data, inverted, keyExtractor);
    const items = plan.drawn;
    const getKey = (index: number) => {
        const item = items[index];
        return item === undefined ? undefined : keyExtractor(item, index);
    };
    const [focusedIndex, setFocusedIndex] = useFocusedItem(items, keyExtractor);
    /** Whether what comes in at the start of an inverted list leaves its rows where they are. */
    const [isStandingStill, setIsStandingStill] = useState(false);
    const firstPlace = useFirstPlace(items, keyExtractor, isStandingStill);

    // A row before the items and one after them hold what scrolls along, so that an item's place never depends on it.
    // An empty list has one row for both: the first item would otherwise take over the height of what stood in its place.
    const isEmpty = items.length === 0;
    const rowCount = isEmpty ? 1 : items.length + 2;
    const toRow = (index: number) => (inverted ? items.length - index : index + 1);
    const toIndex = (row: number) => (inverted ? items.length - row : row - 1);

    const contentStyle = flattenStyle(useBottomSafeAreaPaddingStyle({addBottomSafeAreaPadding, style: contentContainerStyle}));
    const {paddingTop = 0, paddingBottom = 0} = contentStyle;
    const padding = (Number(paddingTop) || 0) + (Number(paddingBottom) || 0);

    const renderRow = (row: number) => {
        if (row === 0 || row === rowCount - 1) {
            const isStart = (row === 0) !== inverted;
            return (
                // The virtualizer leaves out a first row of no height, with all that comes into it later. Nobody sees a tenth of a pixel.
                <div key={isStart ? 'list start' : 'list end'} style={row === 0 ? {minHeight: 0.1} : undefined}>
                    {isStart ? ListHeaderComponent : ListFooterComponent}
                    {isEmpty && (isStart ? ListFooterComponent : ListHeaderComponent)}
                </div>
            );
        }
        const index = toIndex(row);
        return <Row key={`item ${getKey(index)}`} item={items[index]} index={index} place={firstPlace + index} renderItem={renderItem} />;
    };

    const getPosition = (scrollOffset = virtualizer.current?.scrollOffset ?? 0): ListScrollEvent => {
        const list = virtualizer.current;
        if (!list?.viewportSize) {
            return NOWHERE;
        }
        const contentSize = list.scrollSize + padding;
        // The virtualizer measures the room inside the padding
        const viewportSize = list.viewportSize + padding;
        return {offset: inverted ? Math.max(0, contentSize - viewportSize - scrollOffset) : scrollOffset, contentSize, viewportSize};
    };
    /** Of a place that has just been held the virtualizer hears only by the next event. */
    const getHeldPosition = () => getPosition(inverted ? scroller.current?.scrollTop : undefined);
    const goToBottom = () => {
        if (scroller.current) {
            scroller.current.scrollTop = scroller.current.scrollHeight;
        }
    };

    const reportEdges = (position: ListScrollEvent) =>
        edges.report(position, items.length, reachedThreshold, {start: onStartReached, end: onEndReached});
    const reportViewable = ({viewportSize}: ListScrollEvent) => {
        if (!onViewableItemsChanged || !virtualizer.current || !viewportSize) {
            return;
        }
        const shown = inView.findChanged(virtualizer.current, viewportSize, items.length, (row) => {
            const index = toIndex(row);
            const item = items[index];
            return item === undefined ? undefined : {item, index, key: keyExtractor(item, index)};
        });
        if (shown) {
            onViewableItemsChanged(shown);
        }
    };

    const recordAnchor = (scrollTop: number) => {
        if (inverted && virtualizer.current) {
            anchor.record(virtualizer.current, scrollTop, items.length, (row) => getKey(toIndex(row)));
        }
    };
    const holdPlace = () => {
        if (!inverted || isMoving.current) {
            return;
        }
        if (isFollowing.current && (!isHeld || anchor.key === undefined)) {
            goToBottom();
        } else if (virtualizer.current && scroller.current) {
            anchor.restore(virtualizer.current, scroller.current);
        }
    };

    const handleScroll = () => {
        const position = getPosition();
        // A list that grows or shrinks may be moved by that before it is measured; where it belongs is decided then
        if (!position.viewportSize || Math.abs((scroller.current?.clientHeight ?? 0) - position.viewportSize) > AT_START) {
            return;
        }
        isFollowing.current = inverted && position.offset <= AT_START;
        lastOffset.current = position.offset;
        setIsStandingStill(inverted && position.offset > (followDistance ?? AT_START));
        recordAnchor(virtualizer.current?.scrollOffset ?? 0);
        onScroll?.(position);
        reportEdges(position);
        reportViewable(position);
    };
    const handleResize = () => {
        holdPlace();
        // The list's own size comes first, and the sizes of its rows right after
        if (!isMeasured.current) {
            isMeasured.current = true;
            return;
        }
        if (isToBeShown.current && initialScrollIndex) {
            isToBeShown.current = false;
            virtualizer.current?.scrollToIndex(toRow(initialScrollIndex), {align: 'nearest'});
        }
        if (isFollowing.current) {
            recordAnchor(scroller.current?.scrollTop ?? 0);
        }
        const position = getHeldPosition();
        reportEdges(position);
        reportViewable(position);
    };

    const startKey = getKey(0);
    const shownStartKey = useRef<string>(undefined);
    const receiveItems = useEffectEvent(() => {
        const isFirstContent = shownStartKey.current === undefined && startKey !== undefined;
        if (shownStartKey.current !== startKey && (isFirstContent || !isHeld)) {
            shownStartKey.current = startKey;
            const goesAlong = followDistance === undefined ? !shouldKeepPlace && isFollowing.current : lastOffset.current <= followDistance;
            isFollowing.current = inverted && (isFirstContent || goesAlong);
        }
        if (isFirstContent && !inverted && initialScrollIndex) {
            // A row that may be in view anyway must not push those above it away
            const mayShow = (initialScrollIndex + 1) * LOW_ROW <= (scroller.current?.clientHeight ?? 0);
            isToBeShown.current = mayShow;
            if (!mayShow) {
                virtualizer.current?.scrollToIndex(toRow(initialScrollIndex), {align: 'center'});
            }
        }
        const index = anchor.key === undefined ? -1 : items.findIndex((item, place) => keyExtractor(item, place) === anchor.key);
        if (index !== -1) {
            anchor.moveTo(toRow(index));
        }
        holdPlace();
        if (isMeasured.current) {
            const position = getHeldPosition();
            reportEdges(position);
            reportViewable(position);
        }
    });
    // An end that is reached while nobody listens, such as during a refresh, is reported once somebody does, even if it was before
    const isEndAwaited = !!onEndReached;
    const {isOffline} = useNetwork();
    // What was asked for at an end may not have come without a connection, and is asked for once more when that is back
    useLayoutEffect(() => {
        if (!isOffline) {
            edges.forget();
        }
    }, [edges, isOffline]);
    // Before the first measurement, so that the first rows measured are those that stay
    useLayoutEffect(() => receiveItems(), [items, isEndAwaited, isHeld, isOffline]);

    useImperativeHandle(ref, () => ({
        scrollToOffset: ({offset, animated = true}) => {
            const element = scroller.current;
            const isGoingToFoot = inverted && offset <= 0;
            isMoving.current = animated;
            isFollowing.current = isGoingToFoot && !animated;
            // The virtualizer's own moves end those before them, which may still be under way
            if (isGoingToFoot && !animated) {
                // It holds its target for a moment, in which further rows may come
                virtualizer.current?.scrollTo(BEYOND_ALL_ROWS);
            } else if (isGoingToFoot) {
                virtualizer.current?.scrollToIndex(rowCount - 1, {align: 'end', smooth: true});
            } else if (element) {
                const top = inverted ? element.scrollHeight - element.clientHeight - offset : offset;
                if (animated) {
                    element.scrollTo({top, behavior: 'smooth'});
                } else {
                    virtualizer.current?.scrollTo(top);
                }
            }
        },
        scrollToIndex: ({index, animated = true, align = 'center'}) => {
            isMoving.current = true;
            isFollowing.current = false;
            virtualizer.current?.scrollToIndex(toRow(index), {align, smooth: animated});
        },
        scrollToEnd: ({animated = true} = {}) => {
            isMoving.current = true;
            isFollowing.current = false;
            virtualizer.current?.scrollToIndex(inverted ? 0 : rowCount - 1, {align: inverted ? 'start' : 'end', smooth: animated});
        },
        getElement: () => scroller.current,
    }));

    return (
        <View
            {...props}
            ref={scroller}
            className={`scroll-view flat-list focus-inside${inverted ? ' inverted' : ''}`}
            style={[{overflowAnchor: 'none'}, !showsScrollIndicator && {scrollbarWidth: 'none'}, contentStyle, style]}
            onFocus={(event) => {
                onFocus?.(event);
                const row = findRow(event.currentTarget, event.target);
                setFocusedIndex(row === undefined ? -1 : toIndex(row));
            }}
            onBlur={(event) => {
                onBlur?.(event);
                if (!event.currentTarget.contains(event.relatedTarget)) {
                    setFocusedIndex(-1);
                }
            }}
        >
            {/* Few rows of an inverted list stand at its foot */}
            {inverted && <div style={{flex: '1 0 0px'}} />}
            <Virtualizer
                ref={virtualizer}
                data={{length: rowCount}}
                item={Cell}
                itemSize={estimatedItemSize}
                shift={inverted && plan.isChangedAtEnd}
                startMargin={Number(paddingTop) || 0}
                // The focus would be lost with its row
                keepMounted={[focusedIndex, keptIndex].filter((index) => index >= 0).map(toRow)}
                onScroll={handleScroll}
                onScrollEnd={() => {
                    isMoving.current = false;
                }}
                onResize={handleResize}
            >
                {(_nothing: unknown, row) => renderRow(row)}
            </Virtualizer>
            {items.length === 0 && ListEmptyComponent}
        </View>
    );
}
