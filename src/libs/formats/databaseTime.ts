/** Reads a database time, which is in UTC; a text that names its own zone is taken at its word. */
export function readDBTime(datetime: string): Date {
    const moment = new Date(`${datetime}Z`);
    return Number.isNaN(moment.getTime()) ? new Date(datetime) : moment;
}

/** A moment as the store keeps it: in UTC, and sorting in the order of time. */
export function getDBTime(moment: number | string | Date = Date.now()): string {
    const date = typeof moment === 'string' ? readDBTime(moment) : new Date(moment);
    return date.toISOString().replace('T', ' ').replace('Z', '');
}
