import {createLazySet} from '../createLazySet';
import type {illustrations} from './set';

export type IllustrationName = keyof typeof illustrations;

/** The illustrations, which nobody needs before a screen shows one. */
export const illustrationSet = createLazySet('Illustrations', async () => (await import('./set')).illustrations);
