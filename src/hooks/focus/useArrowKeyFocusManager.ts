import {useEffect, useEffectEvent, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {leapFocusedIndex, moveFocusedIndex} from '@src/libs/focus/moveFocusedIndex';
import type {FocusDirection} from '@src/libs/focus/moveFocusedIndex';
import {useKeyboardShortcut} from './useKeyboardShortcut';

const {ARROW_DOWN, ARROW_LEFT, ARROW_RIGHT, ARROW_UP, END, HOME, PAGE_DOWN, PAGE_UP} = CONST.KEYBOARD_SHORTCUTS;
/** How many items a page key passes. */
const PAGE = 10;
const TEXT_AREAS = [CONST.ELEMENT_NAME.TEXTAREA];

interface ArrowKeyFocusOptions {
    /** The list's last index; below 0 the keys do nothing. */
    maxIndex: number;
    onFocusedIndexChange?: (index: number) => void;
    initialFocusedIndex?: number;
    /** Items that the keys pass over. */
    disabledIndexes?: readonly number[];
    /** Leaves the keys alone in text areas, which need them. */
    shouldExcludeTextAreaNodes?: boolean;
    isActive?: boolean;
    /** In a grid. */
    itemsPerRow?: number;
    /** Stops at the ends. */
    disableCyclicTraversal?: boolean;
    allowHorizontalArrowKeys?: boolean;
    /** Going up may leave the list. */
    allowNegativeIndexes?: boolean;
    isFocused?: boolean;
    setHasKeyBeenPressed?: () => void;
}

/** Moves a focused index through a list or grid with the arrow keys, Home, End and the page keys: [index, setter]. */
export function useArrowKeyFocusManager({
    maxIndex,
    onFocusedIndexChange,
    initialFocusedIndex = 0,
    disabledIndexes = CONST.EMPTY_ARRAY,
    shouldExcludeTextAreaNodes = true,
    isActive = true,
    itemsPerRow = 1,
    disableCyclicTraversal = false,
    allowHorizontalArrowKeys = false,
    allowNegativeIndexes = false,
    isFocused = true,
    setHasKeyBeenPressed,
}: ArrowKeyFocusOptions) {
    const [focusedIndex, setFocusedIndex] = useState(initialFocusedIndex);
    const reportedIndex = useRef(initialFocusedIndex);
    const reportChange = useEffectEvent((index: number) => onFocusedIndexChange?.(index));
    useEffect(() => {
        if (reportedIndex.current !== focusedIndex) {
            reportedIndex.current = focusedIndex;
            reportChange(focusedIndex);
        }
    }, [focusedIndex]);

    const move = (direction: FocusDirection) => {
        const isVertical = direction === 'up' || direction === 'down';
        if (maxIndex < 0 || (isVertical && !isFocused)) {
            return;
        }
        if (isVertical) {
            setHasKeyBeenPressed?.();
        }
        const shape = {maxIndex, disabledIndexes, itemsPerRow, isCyclic: !disableCyclicTraversal, allowNegativeIndexes};
        setFocusedIndex((index) => moveFocusedIndex(direction, index, shape));
    };
    const vertical = {excludedNodes: shouldExcludeTextAreaNodes ? TEXT_AREAS : CONST.EMPTY_ARRAY, isActive};
    const horizontal = {...vertical, isActive: isActive && allowHorizontalArrowKeys};
    useKeyboardShortcut(ARROW_UP, () => move('up'), vertical);
    useKeyboardShortcut(ARROW_DOWN, () => move('down'), vertical);
    useKeyboardShortcut(ARROW_LEFT, () => move('left'), horizontal);
    useKeyboardShortcut(ARROW_RIGHT, () => move('right'), horizontal);

    const leap = (distance: number) => {
        if (maxIndex >= 0 && isFocused) {
            setHasKeyBeenPressed?.();
            setFocusedIndex((index) => leapFocusedIndex(distance, index, {maxIndex, disabledIndexes}));
        }
    };
    // In a text field these two lead to the ends of its text
    const outsideFields = {...vertical, captureOnInputs: false};
    useKeyboardShortcut(HOME, () => leap(-Infinity), outsideFields);
    useKeyboardShortcut(END, () => leap(Infinity), outsideFields);
    useKeyboardShortcut(PAGE_UP, () => leap(-PAGE), vertical);
    useKeyboardShortcut(PAGE_DOWN, () => leap(PAGE), vertical);

    return [focusedIndex, setFocusedIndex] as const;
}
