import {vi} from 'vitest';

// A state that a test waits for may be long in coming on a busy machine; only a test that fails pays for the patience.
export const PATIENCE = 10_000;
const patiently = <Options extends object>(options?: number | Options) =>
    typeof options === 'number' ? options : {timeout: PATIENCE, ...options};
const {waitFor, waitUntil} = vi;
vi.waitFor = (callback, options) => waitFor(callback, patiently(options));
vi.waitUntil = (callback, options) => waitUntil(callback, patiently(options));
