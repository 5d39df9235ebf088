import {useState} from 'react';

/** The place of the item whose row has the keyboard focus, also after others have come in before it, or -1: [index, setter]. */
export function useFocusedItem<Item>(items: readonly Item[], keyExtractor: (item: Item, index: number) => string) {
    const getKey = (index: number) => {
        const item = items[index];
        return item === undefined ? undefined : keyExtractor(item, index);
    };
    const [focused, setFocused] = useState<{index: number; key: string}>();
    if (focused && getKey(focused.index) !== focused.key) {
        const index = items.findIndex((item, place) => keyExtractor(item, place) === focused.key);
        setFocused(index === -1 ? undefined : {...focused, index});
    }
    const setFocusedIndex = (index: number) => {
        const key = getKey(index);
        if (key !== focused?.key) {
            setFocused(key === undefined ? undefined : {index, key});
        }
    };
    return [focused?.index ?? -1, setFocusedIndex] as const;
}
