const BASE_62 = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';

/** The short form of a report's ID, for names that people read. */
export function getBase62ReportID(reportID: number): string {
    let digits = '';
    // No end would come of an infinite one
    for (let rest = Number.isFinite(reportID) ? reportID : 0; rest > 0; rest = Math.floor(rest / 62)) {
        digits = `${BASE_62[rest % 62] ?? ''}${digits}`;
    }
    return `R${digits.padStart(11, '0')}`;
}
