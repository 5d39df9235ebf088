let last = 0;

/** A time as the records hold it: UTC, with a blank for the "T". */
export function databaseTime(milliseconds: number): string {
    return new Date(milliseconds).toISOString().replace('T', ' ').replace('Z', '');
}

/** The time now; no two calls give the same, so that messages keep their order. */
export function timeNow(): string {
    last = Math.max(Date.now(), last + 1);
    return databaseTime(last);
}
