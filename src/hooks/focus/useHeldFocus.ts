import {useState} from 'react';

interface HeldFocusOptions {
    count: number;
    getKey: (index: number) => string | undefined;
    /** What else decides where the focus belongs may ask for it to stay at its index. */
    isHeld?: boolean;
}

/**
 * Keeps a focused index with its item while others come and go around it. An item that has gone leaves the focus in its place.
 * Gives what holds an item that takes the focus by itself, maybe in the moment in which another goes.
 */
export function useHeldFocus(
    focusedIndex: number,
    setFocusedIndex: (index: number) => void,
    {count, getKey, isHeld = true}: HeldFocusOptions,
) {
    const key = getKey(focusedIndex);
    const [held, setHeld] = useState({index: focusedIndex, key});
    const hold = (index: number) => {
        const heldKey = getKey(index);
        setHeld((last) => (last.index === index && last.key === heldKey ? last : {index, key: heldKey}));
    };
    // Items that are gone for a moment, as while they load again, find the focus where it was
    if (count === 0 || (held.index === focusedIndex && held.key === key)) {
        return hold;
    }
    let index = focusedIndex;
    if (isHeld && held.index === focusedIndex && held.key !== undefined) {
        const place = Array.from({length: count}, (_, other) => getKey(other)).indexOf(held.key);
        index = place === -1 ? Math.min(focusedIndex, count - 1) : place;
        setFocusedIndex(index);
    }
    hold(index);
    return hold;
}
