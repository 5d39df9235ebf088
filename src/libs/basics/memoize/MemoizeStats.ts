/*
 * Gathers call counts and mean times for one memoized function while monitoring is on. For each
 * call the wrapper takes a blank entry, fills it in and hands it back to be folded into a running
 * record. Starting empties that record, and stopping returns a copy that later calls can't change.
 */
import Log from '@src/libs/diagnostics/Log';

export interface StatsEntry {
    didHit?: boolean;
    /** Milliseconds. */
    processingTime?: number;
    cacheSize?: number;
}

export interface StatsRecord {
    calls: number;
    hits: number;
    /** Mean time of the calls that the cache answered, in milliseconds. */
    avgCacheTime: number;
    /** Mean time of the calls that were computed, in milliseconds. */
    avgFnTime: number;
    cacheSize: number;
}

const EMPTY: StatsRecord = {calls: 0, hits: 0, avgCacheTime: 0, avgFnTime: 0, cacheSize: 0};

function nextMean(mean: number, value: number, count: number) {
    // Updates the mean without keeping the single times: a mean of 4 over two calls and a third
    // time of 10 give (4 * 2 + 10) / 3 = 6.
    const next = (mean * (count - 1) + value) / count;
    return Number.isFinite(next) ? next : mean;
}

/** Tells how well one memoized function's cache does. */
export class MemoizeStats {
    private record = {...EMPTY};

    constructor(public isEnabled = false) {}

    /**
     * An arrow function, as is `stopMonitoring`, because both are copied onto the memoized
     * function and must still find this object there.
     */
    startMonitoring = () => {
        this.isEnabled = true;
        this.record = {...EMPTY};
    };

    stopMonitoring = (): StatsRecord => {
        this.isEnabled = false;
        return {...this.record};
    };

    createEntry(): StatsEntry {
        return {};
    }

    saveEntry(entry: StatsEntry) {
        if (!this.isEnabled) {
            return;
        }
        if (entry.didHit === undefined || entry.processingTime === undefined) {
            Log.warn('MemoizeStats:saveEntry: Invalid entry', {entry});
            return;
        }
        const {record} = this;
        // Raised before the means are worked out, since `calls - hits` must already include this
        // call when it is a miss.
        record.calls += 1;
        record.cacheSize = entry.cacheSize ?? 0;
        if (entry.didHit) {
            record.hits += 1;
            record.avgCacheTime = nextMean(record.avgCacheTime, entry.processingTime, record.hits);
        } else {
            record.avgFnTime = nextMean(record.avgFnTime, entry.processingTime, record.calls - record.hits);
        }
    }
}
