/*
 * Polish labels for workspace types; only the free one is translated.
 */
import type {TranslationTable} from '@src/languages/types';

export const type = {
    free: 'Darmowy',
    gathra: 'Gathra',
    plenar: 'Plenar',
} satisfies TranslationTable['workspace']['type'];
