import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

/** In characters. */
const MUCH_FOR_ONE = 1_000_000;
const MUCH_FOR_ALL = 100_000_000;

/** What one change tells each account. Whoever would have to be told too much is told nothing of it, and loads everything anew. */
export class News {
    readonly updates = new Map<number, LodexUpdate[] | undefined>();
    private readonly sizes = new Map<number, number>();
    private total = 0;

    /** Works the updates out only as long as there is room for more. */
    tell(accountID: number, findUpdates: () => LodexUpdate[]) {
        const size = this.sizes.get(accountID) ?? 0;
        if (size > MUCH_FOR_ONE || this.total > MUCH_FOR_ALL) {
            this.updates.set(accountID, undefined);
            return;
        }
        const updates = findUpdates();
        const added = JSON.stringify(updates).length;
        this.total += added;
        this.sizes.set(accountID, size + added);
        const told = this.updates.get(accountID) ?? [];
        told.push(...updates);
        this.updates.set(accountID, told);
    }
}
