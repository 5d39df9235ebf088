import type {VirtualizerHandle} from 'virtua';
import type {ViewableItem} from './types';

/** Remembers which items were in view, to say when others are. */
export class ItemsInView<Item> {
    private signature = '';

    /** The items in view, unless they are those of the last time. */
    findChanged(
        list: VirtualizerHandle,
        viewportSize: number,
        lastItemRow: number,
        getItem: (row: number) => ViewableItem<Item> | undefined,
    ): Array<ViewableItem<Item>> | undefined {
        const first = Math.max(1, list.findItemIndex(list.scrollOffset));
        const last = Math.min(lastItemRow, list.findItemIndex(list.scrollOffset + viewportSize - 1));
        const shown: Array<ViewableItem<Item>> = [];
        for (let row = first; row <= last; row += 1) {
            const item = getItem(row);
            if (item) {
                shown.push(item);
            }
        }
        const signature = shown.map(({key, index}) => `${index} ${key}`).join();
        if (signature === this.signature) {
            return undefined;
        }
        this.signature = signature;
        return shown;
    }
}
