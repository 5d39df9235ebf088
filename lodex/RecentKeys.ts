import {KeySet} from './KeySet';

const DEFAULT_LIMIT = 1000;

/** Remembers which evictable keys were used last, to find the one that storage can spare. */
export class RecentKeys {
    private evictable = new KeySet();
    private limit = DEFAULT_LIMIT;
    private readonly order = new Set<string>();
    private readonly readers = new Map<string, number>();

    configure(evictable: readonly string[], limit: number) {
        this.evictable = new KeySet(evictable);
        if (limit > 0) {
            this.limit = limit;
        }
    }

    touch(key: string) {
        if (!this.evictable.has(key)) {
            return;
        }
        this.order.delete(key);
        this.order.add(key);
        const [oldest] = this.order;
        if (this.order.size > this.limit && oldest !== undefined) {
            this.order.delete(oldest);
        }
    }

    drop(key: string) {
        this.order.delete(key);
    }

    /** While blocked, a key is not given away. The result ends the block. */
    block(key: string): () => void {
        this.readers.set(key, (this.readers.get(key) ?? 0) + 1);
        return () => {
            const left = (this.readers.get(key) ?? 1) - 1;
            if (left > 0) {
                this.readers.set(key, left);
            } else {
                this.readers.delete(key);
            }
        };
    }

    /** The evictable key that was used longest ago. Keys that are no longer on the list are older than those on it. */
    leastRecent(knownKeys: Iterable<string>, except: ReadonlySet<string>): string | undefined {
        const isFree = (key: string) => !this.readers.has(key) && !except.has(key);
        for (const key of knownKeys) {
            if (!this.order.has(key) && this.evictable.has(key) && isFree(key)) {
                return key;
            }
        }
        return [...this.order].find(isFree);
    }
}
