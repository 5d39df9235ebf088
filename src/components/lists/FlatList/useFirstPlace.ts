import {useState} from 'react';

/**
 * The place of the first item among all that have been there. Items that come in before it while the list stands still move nothing on the
 * screen, so that the others keep their places; at any other time these count from the first one.
 */
export function useFirstPlace<Item>(
    items: readonly Item[],
    keyExtractor: (item: Item, index: number) => string,
    isStandingStill: boolean,
): number {
    const [counted, setCounted] = useState({items, firstPlace: 0});
    if (counted.items !== items) {
        const [formerFirst] = counted.items;
        const formerKey = isStandingStill && formerFirst !== undefined && keyExtractor(formerFirst, 0);
        const newcomers = formerKey === false ? 0 : items.findIndex((item, index) => keyExtractor(item, index) === formerKey);
        setCounted({items, firstPlace: counted.firstPlace - Math.max(newcomers, 0)});
    }
    return counted.firstPlace;
}
