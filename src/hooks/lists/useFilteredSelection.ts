import {useState} from 'react';

/** The selected IDs of a list whose items may go away or stop fitting: [IDs, setter]. */
export function useFilteredSelection<Item>(items: Record<string, Item> | undefined, isSelectable: (item: Item | undefined) => boolean) {
    const [chosenIDs, setChosenIDs] = useState<string[]>([]);
    const selectedIDs = chosenIDs.filter((id) => isSelectable(items?.[id]));
    if (selectedIDs.length < chosenIDs.length) {
        setChosenIDs(selectedIDs);
    }
    return [selectedIDs.length < chosenIDs.length ? selectedIDs : chosenIDs, setChosenIDs] as const;
}
