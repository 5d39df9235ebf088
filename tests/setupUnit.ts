import 'fake-indexeddb/auto';
import {cleanup, configure} from '@testing-library/react';
import {afterEach, expect, vi} from 'vitest';
import {watchRules} from '../src/setup/watchRules';
import {layOutLists} from './layOutLists';
import {bePatient} from './patience';

const PATIENCE = 10_000;

afterEach(cleanup);

bePatient(PATIENCE);
configure({asyncUtilTimeout: PATIENCE});

// Tests press buttons as soon as these are there, and mean it. `Button.test.tsx` has the real thing.
vi.mock('@src/hooks/focus/useIsSettled', () => ({useIsSettled: () => true}));

const strayRules: Error[] = [];
watchRules((error) => strayRules.push(error));
afterEach(() => expect(strayRules.splice(0)).toEqual([]));

// Node 20 says nothing of the device, whose region tells how phone numbers are read.
if (!('navigator' in globalThis)) {
    Object.assign(globalThis, {navigator: {language: 'en-US'}});
}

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
