/**
 * Turns a count of bytes into short text, in steps of 1024.
 */
const UNITS = ['Bytes', 'KiB', 'MiB', 'GiB', 'TiB'];

/** A size for people: "1.18 MiB". */
export function formatBytes(bytes: unknown, decimals = 2): string {
    const size = Number(bytes);
    if (!size) {
        return `0 ${UNITS[0]}`;
    }
    // 1536 gives step 1 and "1.5 KiB"; the clamp keeps fractions in bytes and huge sizes in TiB.
    const step = Math.min(Math.max(Math.floor(Math.log(size) / Math.log(1024)), 0), UNITS.length - 1);
    return `${Number((size / 1024 ** step).toFixed(Math.max(decimals, 0)))} ${UNITS[step]}`;
}
