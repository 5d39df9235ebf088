import {redact} from '@commonkit/redact';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {StoredLog} from '@src/types/lodex/StoredLog';

let isOldLogKept = true;
let lastKey = 0;

/** The line's millisecond, or the next one that no other line has taken. */
function findFreeKey(time: number): number {
    const lines = Lodex.getCached(LODEXKEYS.LOGS) ?? {};
    let key = Math.max(time, lastKey + 1);
    while (Object.hasOwn(lines, key)) {
        key += 1;
    }
    return key;
}

/** Adds a line to the log that the user can look at and share; nothing secret enters it. */
export function addLog(line: StoredLog): Promise<void> {
    lastKey = findFreeKey(new Date(line.time).getTime());
    return Lodex.merge(LODEXKEYS.LOGS, {[lastKey]: {...line, message: redact(line.message), extraData: redact(line.extraData)}});
}

export function setShouldStoreLogs(shouldStoreLogs: boolean): Promise<void> {
    return Lodex.set(LODEXKEYS.SHOULD_STORE_LOGS, shouldStoreLogs);
}

export async function disableLoggingAndFlushLogs(): Promise<void> {
    // In this order, or a line that is just being stored would stay.
    await setShouldStoreLogs(false);
    await Lodex.set(LODEXKEYS.LOGS, null);
}

/** Each launch begins with an empty log. Only the first call does anything. */
export async function flushAllLogsOnAppLaunch(): Promise<void> {
    if (isOldLogKept) {
        isOldLogKept = false;
        await Lodex.set(LODEXKEYS.LOGS, {});
    }
}
