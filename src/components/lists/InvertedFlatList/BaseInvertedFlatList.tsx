import {useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import type {Ref} from 'react';
import {usePrevious} from '@src/hooks/basics/usePrevious';
import {defaultKeyExtractor, FlatList} from '../FlatList';
import type {FlatListProps, ListHandle, ListScrollEvent} from '../FlatList';
import {getShownItems} from './getShownItems';
import {PageRenderQueue} from './PageRenderQueue';

/** Distance from the newest entry within which the list goes along with new ones. */
const AUTO_SCROLL_THRESHOLD = 250;

export interface BaseInvertedFlatListProps<Item> extends Omit<
    FlatListProps<Item>,
    'inverted' | 'initialScrollIndex' | 'shouldKeepPlace' | 'followDistance'
> {
    /** Key of the entry at which the list opens, in place of the newest one. */
    initialScrollKey?: string;
    /** The newest end was reached and nothing is hidden there. */
    onStartReached?: (event: ListScrollEvent) => void;
    /** Goes along with new entries also from a little way above the newest one. */
    shouldEnableAutoScrollToTopThreshold?: boolean;
    ref?: Ref<ListHandle>;
}

/**
 * Entries with the newest at the bottom. Opened at an older entry, it shows that one and everything older, and uncovers the
 * newer ones page by page as the user comes near.
 */
export function BaseInvertedFlatList<Item>({
    data,
    renderItem,
    keyExtractor = defaultKeyExtractor,
    initialScrollKey,
    onStartReached,
    shouldEnableAutoScrollToTopThreshold = false,
    ref,
    ...props
}: BaseInvertedFlatListProps<Item>) {
    const list = useRef<ListHandle>(null);
    /** Where to go once the list shows everything: a busy window may draw a frame before that. */
    const goToUncovered = useRef<() => void>(undefined);
    const [currentKey, setCurrentKey] = useState(initialScrollKey);
    const [isOpening, setIsOpening] = useState(true);
    const [isQueueRendering, setIsQueueRendering] = useState(false);
    const [queue] = useState(() => new PageRenderQueue<ListScrollEvent>(setIsQueueRendering));

    const {items, hiddenCount, currentIndex} = getShownItems(data, currentKey, isOpening, keyExtractor);
    const hasHiddenItems = hiddenCount > 0;
    const hadHiddenItems = usePrevious(hasHiddenItems);

    // The list below reports its start before this component's own effects run, and the step must know the items that came in with it
    const takeStep = useEffectEvent((event: ListScrollEvent) => {
        if (!hasHiddenItems) {
            onStartReached?.(event);
        }
        setIsOpening(false);
        if (!goToUncovered.current) {
            const first = items[0];
            setCurrentKey(first === undefined ? '' : keyExtractor(first, currentIndex));
        }
    });
    useLayoutEffect(() => queue.setHandler((event) => takeStep(event)), [queue]);
    useLayoutEffect(() => {
        if (goToUncovered.current && !hasHiddenItems) {
            requestAnimationFrame(goToUncovered.current);
            goToUncovered.current = undefined;
        }
    });
    useEffect(() => () => queue.cancel(), [queue]);

    const uncover = (goOn: () => void) => {
        goToUncovered.current = goOn;
        setCurrentKey(undefined);
    };
    useImperativeHandle(ref, () => ({
        scrollToOffset: (place) => {
            const go = () => list.current?.scrollToOffset(place);
            if (place.offset === 0 && hasHiddenItems) {
                uncover(go);
                return;
            }
            if (place.offset === 0) {
                setCurrentKey(undefined);
            }
            requestAnimationFrame(go);
        },
        scrollToIndex: ({index, ...place}) => {
            if (index >= hiddenCount) {
                list.current?.scrollToIndex({...place, index: index - hiddenCount});
                return;
            }
            uncover(() => list.current?.scrollToIndex({...place, index}));
        },
        scrollToEnd: (options) => list.current?.scrollToEnd(options),
        getElement: () => list.current?.getElement() ?? null,
    }));

    const canFollow = shouldEnableAutoScrollToTopThreshold && !hasHiddenItems && !hadHiddenItems;
    return (
        <FlatList
            // Rows without controls must be reached by the keys that scroll
            tabIndex={0}
            {...props}
            ref={list}
            inverted
            data={items}
            keyExtractor={(item, index) => keyExtractor(item, index + hiddenCount)}
            renderItem={({item, index}) => renderItem({item, index: index + hiddenCount})}
            shouldKeepPlace={initialScrollKey !== undefined || (isOpening && isQueueRendering)}
            followDistance={canFollow ? AUTO_SCROLL_THRESHOLD : undefined}
            onStartReached={(event) => queue.add(event)}
        />
    );
}
