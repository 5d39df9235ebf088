import {useRef} from 'react';
import type {RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {useDebounce} from '@src/hooks/timing/useDebounce';
import type {ListHandle} from '../FlatList';
import type {FlattenedSections} from './flattenSections';
import type {ListItem} from './types';

/** Brings rows into view, by their places among all items. */
export function useRowScroll<Item extends ListItem>(
    list: RefObject<ListHandle | null>,
    {rows, items}: Pick<FlattenedSections<Item>, 'rows' | 'items'>,
    initialPlace: number,
    shouldDebounceScrolling: boolean,
) {
    const lastPlace = useRef(initialPlace);
    const scrollToPlace = (place: number) => {
        const row = items[place];
        if (!row) {
            return;
        }
        // A step of one row moves the list no more than it must; after a leap, or several steps of a held key, rows on both sides show
        const align = Math.abs(place - lastPlace.current) > 1 ? 'center' : 'nearest';
        lastPlace.current = place;
        list.current?.scrollToIndex({index: rows.indexOf(row), align, animated: false});
    };
    const followHeldKey = useDebounce(scrollToPlace, CONST.TIMING.LIST_SCROLLING_DEBOUNCE_TIME, {
        leading: true,
        maxWait: CONST.TIMING.LIST_SCROLLING_DEBOUNCE_TIME,
    });
    /** Keeps up with the focus. The list stands still for the mouse, which finds only rows that are in view, and for rows that come in. */
    const followFocus = (place: number, isStill: boolean) => {
        if (isStill) {
            lastPlace.current = place;
        } else if (shouldDebounceScrolling) {
            followHeldKey(place);
        } else {
            scrollToPlace(place);
        }
    };
    return {scrollToPlace, followFocus};
}
