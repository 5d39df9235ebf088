/*
 * Supplies the workspace type labels; only the free one is translated.
 */
import type {TranslationTable} from '@src/languages/types';

export const type = {
    free: '無料',
    gathra: 'Gathra',
    plenar: 'Plenar',
} satisfies TranslationTable['workspace']['type'];
