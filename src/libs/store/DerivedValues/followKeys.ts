import Lodex from '@lodex';
import type {LodexKey} from '@lodex';

/** What was written since the last call: for a family its changed members by key, for another key its value. */
export type ChangesByKey = Partial<Record<string, Record<string, unknown>>>;

/** Whether something under this key, or in this family, was written. */
export function hasKeyTriggeredCompute(key: string, changes: ChangesByKey): boolean {
    return changes[key] !== undefined;
}

/** Calls back once for all writes of one turn; for the first time when every key has delivered what is stored. */
export function followKeys(keys: readonly LodexKey[], onChange: (changes: ChangesByKey) => void): void {
    const silent = new Set<string>(keys);
    let changes: ChangesByKey = {};
    let isScheduled = false;

    const flush = () => {
        isScheduled = false;
        if (silent.size === 0) {
            const collected = changes;
            changes = {};
            onChange(collected);
        }
    };

    for (const key of keys) {
        Lodex.connectWithoutView({
            key,
            // Members one by one: to be told of a family as a whole would make the store put it together anew for each change.
            callback: (value, changedKey) => {
                silent.delete(key);
                const changed = (changes[key] ??= {});
                if (changedKey !== key || !Lodex.isDaruzuzionKey(key)) {
                    changed[changedKey] = value;
                }
                if (!isScheduled) {
                    isScheduled = true;
                    queueMicrotask(flush);
                }
            },
        });
    }
}
