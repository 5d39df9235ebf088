import {useEffect, useRef, useState} from 'react';
import {foldText} from '@commonkit/foldText';
import {useArrowKeyFocusManager} from '@src/hooks/focus/useArrowKeyFocusManager';
import {useHeldFocus} from '@src/hooks/focus/useHeldFocus';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {isField} from '@src/libs/focus/focusedElement';
import type {FlattenedSections} from './flattenSections';
import type {ListItem} from './types';

/** How the focus has come to another place: by a key since the mouse was pressed, or pushed on by rows that came in before it. */
interface Move {
    isByKey: boolean;
    isPushed: boolean;
}

type Places<Item extends ListItem> = Pick<FlattenedSections<Item>, 'items' | 'disabledArrowKeyOptionsIndexes'>;

/** The first row from a place on that the keys can reach, or else the last one before it. */
function findReachablePlace<Item extends ListItem>({items, disabledArrowKeyOptionsIndexes}: Places<Item>, from = 0): number {
    const isReachable = ({place}: {place: number}) => !disabledArrowKeyOptionsIndexes.includes(place);
    return (items.find((row) => row.place >= from && isReachable(row)) ?? items.findLast(isReachable))?.place ?? 0;
}

/** "Kansas" finds Arkansas too, but Enter is to choose what was typed: a name, or the address below it. */
function findTypedPlace<Item extends ListItem>({items, disabledArrowKeyOptionsIndexes}: Places<Item>, searchedText = '') {
    const typedText = foldText(searchedText).trim();
    const findTyped = (line: 'text' | 'alternateText') => {
        const found = items.filter(
            ({item, place}) =>
                !!typedText &&
                foldText(item[line] ?? '') === typedText &&
                !item.isNewName &&
                !disabledArrowKeyOptionsIndexes.includes(place),
        );
        // "Müller" means no Muller where both are there
        return found.find(({item}) => item[line]?.localeCompare(searchedText.trim(), undefined, {sensitivity: 'accent'}) === 0) ?? found[0];
    };
    return (findTyped('text') ?? findTyped('alternateText'))?.place;
}

/**
 * The row that the keyboard has reached. It follows the text that is searched for, until a key or a press leads it elsewhere.
 * `onMove` hears of each new place.
 */
export function useRowFocus<Item extends ListItem>(
    places: Places<Item>,
    initialPlace: number,
    searchedText: string | undefined,
    onMove: (place: number, move: Move) => void,
) {
    const isScreenFocused = useIsScreenFocused();
    /** Rows take the keyboard focus only from a key, never from the mouse or from typing. */
    const [hasKeyBeenPressed, setHasKeyBeenPressed] = useState(false);
    /** Typing or an arrow key has led to a row that Enter would choose. */
    const [isRowOffered, setIsRowOffered] = useState(false);
    const [isFollowingText, setIsFollowingText] = useState(false);
    const {items} = places;
    const lastKey = useRef(items[initialPlace]?.key);
    const [focusedIndex, setFocusedIndex] = useArrowKeyFocusManager({
        initialFocusedIndex: initialPlace,
        maxIndex: items.length - 1,
        disabledIndexes: places.disabledArrowKeyOptionsIndexes,
        isActive: isScreenFocused,
        setHasKeyBeenPressed: () => {
            setHasKeyBeenPressed(true);
            setIsRowOffered(true);
            setIsFollowingText(false);
        },
        onFocusedIndexChange: (place) => {
            const key = items[place]?.key;
            onMove(place, {isByKey: hasKeyBeenPressed, isPushed: key !== undefined && key === lastKey.current});
        },
    });
    // What is typed into a field beside the list may change the rows with each letter
    useEffect(() => {
        const forgetKey = ({target}: FocusEvent) => {
            if (isField(target)) {
                setHasKeyBeenPressed(false);
            }
        };
        window.addEventListener('focusin', forgetKey);
        return () => window.removeEventListener('focusin', forgetKey);
    }, []);
    // Also without a move: a row that is chosen may leave its place, and the focus, to another
    useEffect(() => {
        lastKey.current = items[focusedIndex]?.key;
    }, [items, focusedIndex]);

    const hold = useHeldFocus(focusedIndex, setFocusedIndex, {
        count: items.length,
        // A row that is chosen may move to the head of the list, and leaves the focus where it was
        getKey: (place) => items[place] && `${items[place].key}${items[place].item.isSelected ? ' selected' : ''}`,
        isHeld: !isFollowingText,
    });

    if (isFollowingText) {
        const offeredPlace = findTypedPlace(places, searchedText) ?? findReachablePlace(places);
        if (offeredPlace !== focusedIndex) {
            setFocusedIndex(offeredPlace);
        }
    }

    return {
        focusedIndex,
        /** Where Tab enters the list. A row that is being deleted leaves that to its neighbour. */
        tabStop: findReachablePlace(places, focusedIndex),
        hasKeyBeenPressed,
        isRowOffered,
        /** Begins with rows that have just come, maybe later than the search that Enter is to end. */
        beginAt: (place: number) => setFocusedIndex(isRowOffered ? findReachablePlace(places) : place),
        /** A press or the browser has given the focus to a row. */
        takeFocus: (place: number) => {
            setIsFollowingText(false);
            setFocusedIndex(place);
            hold(place);
        },
        followText: (text: string) => {
            // Whoever has emptied the field means no row: Enter would take out a chosen one, or put the first in the place of the current choice
            const isSearching = !!text.trim();
            setFocusedIndex(isSearching ? findReachablePlace(places) : -1);
            setIsRowOffered(isSearching);
            setIsFollowingText(isSearching);
        },
        /** The row that was offered has been chosen. */
        endOffer: () => {
            setIsRowOffered(false);
            setIsFollowingText(false);
        },
        forgetKey: () => setHasKeyBeenPressed(false),
    };
}
