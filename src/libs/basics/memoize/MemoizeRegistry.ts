/*
 * Holds one list of memoized functions and one flag for the whole process, through which their
 * statistics start and stop together. `memoize` registers each function it makes and reads the
 * flag, so one made while monitoring runs is measured from its first call.
 */
import type {StatsRecord} from './MemoizeStats';

interface Monitored {
    startMonitoring: () => void;
    stopMonitoring: () => StatsRecord;
}

const registered: Array<{id: string; memoized: Monitored}> = [];
let isMonitoringEnabled = false;

/** All memoized functions of this process, so that their statistics can be switched together. */
export const MemoizeRegistry = {
    isMonitoringEnabled: () => isMonitoringEnabled,

    registerMemoized(id: string, memoized: Monitored) {
        registered.push({id, memoized});
    },

    startMonitoring() {
        // A second start would empty the counts gathered so far, because each function's own start
        // resets its record.
        if (isMonitoringEnabled) {
            return;
        }
        isMonitoringEnabled = true;
        registered.forEach(({memoized}) => memoized.startMonitoring());
    },

    stopMonitoring() {
        if (!isMonitoringEnabled) {
            return undefined;
        }
        isMonitoringEnabled = false;
        return registered.map(({id, memoized}) => ({id, stats: memoized.stopMonitoring()}));
    },
};
