import type {illustrations} from './set';

export type IllustrationName = keyof typeof illustrations;

/** Fetches the whole set when a screen first asks for one of its pictures. */
export async function loadIllustrations() {
    return (await import('./set')).illustrations;
}
