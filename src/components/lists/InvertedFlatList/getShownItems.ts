import CONST from '@src/constants/CONST';

/**
 * The part of a list that begins at the current key: everything when there is none or no item has it, else the item and
 * all older ones and, once the list has opened, the next page of newer ones.
 */
export function getShownItems<Item>(
    data: readonly Item[],
    currentKey: string | undefined,
    isOpening: boolean,
    getKey: (item: Item, index: number) => string,
) {
    const currentIndex = currentKey === undefined ? 0 : data.findIndex((item, index) => getKey(item, index) === currentKey);
    if (currentIndex <= 0) {
        return {currentIndex, items: data, hiddenCount: 0};
    }
    const hiddenCount = Math.max(0, currentIndex - (isOpening ? 0 : CONST.WEB_PAGINATION_SIZE));
    return {currentIndex, items: hiddenCount ? data.slice(hiddenCount) : data, hiddenCount};
}
