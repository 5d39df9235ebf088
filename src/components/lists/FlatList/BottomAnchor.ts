import type {VirtualizerHandle} from 'virtua';

/**
 * Holds the lowest visible row of an inverted list in its place while others are measured, grow or come in. By itself the
 * virtualizer holds the highest one, and what one reads in a chat would sink.
 */
export class BottomAnchor {
    private row = 0;

    /** How much of the row lies below the visible part. */
    private hidden = 0;

    key: string | undefined;

    record(list: VirtualizerHandle, scrollTop: number, lastItemRow: number, getKey: (row: number) => string | undefined): void {
        const bottom = scrollTop + list.viewportSize;
        this.row = Math.min(lastItemRow, list.findItemIndex(bottom - 1));
        this.hidden = list.getItemOffset(this.row) + list.getItemSize(this.row) - bottom;
        this.key = getKey(this.row);
    }

    moveTo(row: number): void {
        this.row = row;
    }

    restore(list: VirtualizerHandle, element: HTMLElement): void {
        const scrollTop = list.getItemOffset(this.row) + list.getItemSize(this.row) - this.hidden - list.viewportSize;
        if (this.key === undefined || !list.viewportSize) {
            return;
        }
        if (Math.abs(element.scrollTop - scrollTop) >= 1) {
            element.scrollTop = scrollTop;
        }
        if (scrollTop < 0) {
            // At the top the row could only give way when others above it shrank; from now on it belongs where it is
            this.hidden += scrollTop;
            // The virtualizer draws no other rows until a scroll confirms what it has corrected, and here nothing is left to scroll
            element.dispatchEvent(new Event('scroll'));
        }
    }
}
