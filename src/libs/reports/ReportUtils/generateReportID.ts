/** Below 2^53, so that an ID is the same as a number and as a text. */
const HIGHEST = Number.MAX_SAFE_INTEGER;
const LOWEST = 2 ** 52;

/** A new report's ID, which no other report is likely to have. */
export function generateReportID(): string {
    const [high = 0, low = 0] = crypto.getRandomValues(new Uint32Array(2));
    const fraction = (high * 2 ** 21 + (low >>> 11)) / 2 ** 53;
    return String(LOWEST + Math.floor(fraction * (HIGHEST - LOWEST)));
}
