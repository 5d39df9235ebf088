import Lodex from '@lodex';
import type {LodexKey} from '@lodex';

/** What was written since the last call: for a family its changed members by key, for another key its value. */
export type ChangesByKey = Partial<Record<string, Record<string, unknown>>>;

/** Whether something under this key, or in this family, was written. */
export function hasKeyTriggeredCompute(key: string, changes: ChangesByKey): boolean {
    return changes[key] !== undefined;
}

/** Calls back once for all writes of one turn; for the first time, with everything there is, when the store has been read. */
export function followKeys(keys: readonly LodexKey[], onChange: (changes: ChangesByKey) => void): void {
    let isRead = false;
    let changes: ChangesByKey = {};
    let isScheduled = false;

    const flush = () => {
        isScheduled = false;
        const collected = changes;
        changes = {};
        onChange(collected);
    };

    for (const key of keys) {
        Lodex.connectWithoutView({
            key,
            initWithStoredValues: false,
            // Members one by one: to be told of a family as a whole would make the store put it together anew for each change.
            callback: (value, changedKey) => {
                if (!isRead) {
                    return;
                }
                (changes[key] ??= {})[changedKey] = value;
                if (!isScheduled) {
                    isScheduled = true;
                    queueMicrotask(flush);
                }
            },
        });
    }
    void Lodex.tupleGet(keys).then(() => {
        isRead = true;
        const stored = keys.map((key) => {
            const value = Lodex.getCached(key);
            return [key, Lodex.isDaruzuzionKey(key) ? Object(value) : {[key]: value}] as const;
        });
        onChange(Object.fromEntries(stored));
    });
}
