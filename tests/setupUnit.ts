import 'fake-indexeddb/auto';
import {cleanup, configure} from '@testing-library/react';
import {afterEach, vi} from 'vitest';
import {layOutLists} from './layOutLists';

afterEach(cleanup);

// A state that a test waits for may be long in coming on a busy machine; only a test that fails pays for the patience.
const PATIENCE = 10_000;
const patiently = <Options extends object>(options?: number | Options) =>
    typeof options === 'number' ? options : {timeout: PATIENCE, ...options};
const {waitFor, waitUntil} = vi;
vi.waitFor = (callback, options) => waitFor(callback, patiently(options));
vi.waitUntil = (callback, options) => waitUntil(callback, patiently(options));
configure({asyncUtilTimeout: PATIENCE});

// Browsers keep quiet about the promise of an animation that is cancelled; the simulated page reports it as an error.
// Tests that run without a page have no elements.
if ('Element' in globalThis) {
    layOutLists();
    const animate = Element.prototype.animate;
    Element.prototype.animate = function animateQuietly(...parameters) {
        const animation = animate.apply(this, parameters);
        animation.finished.catch(() => {});
        return animation;
    };
}
