import {vi} from 'vitest';

/** As long as in `vite.config.ts`. */
export const BROWSER_PATIENCE = 60_000;

/** A state that a test waits for may be long in coming on a busy machine; only a test that fails pays for the patience. */
export function bePatient(patience: number) {
    const patiently = <Options extends object>(options?: number | Options) =>
        typeof options === 'number' ? options : {timeout: patience, ...options};
    const {waitFor, waitUntil} = vi;
    vi.waitFor = (callback, options) => waitFor(callback, patiently(options));
    vi.waitUntil = (callback, options) => waitUntil(callback, patiently(options));
}
