import type {ListScrollEvent} from './types';

/** Says when an end of a list comes near, once for each number of items. */
export class ReachedEdges {
    private reachedFor = {start: -1, end: -1};

    /** An end that is still near is said once more. */
    forget(): void {
        this.reachedFor = {start: -1, end: -1};
    }

    report(
        position: ListScrollEvent,
        itemCount: number,
        threshold: number,
        handlers: Record<'start' | 'end', ((position: ListScrollEvent) => void) | undefined>,
    ): void {
        if (!position.viewportSize || !itemCount) {
            return;
        }
        const distances = {start: position.offset, end: position.contentSize - position.viewportSize - position.offset};
        for (const edge of ['start', 'end'] as const) {
            const tell = handlers[edge];
            if (!tell || distances[edge] > threshold * position.viewportSize) {
                this.reachedFor[edge] = -1;
            } else if (this.reachedFor[edge] !== itemCount) {
                this.reachedFor[edge] = itemCount;
                tell(position);
            }
        }
    }
}
