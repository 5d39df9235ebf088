/*
 * Labels the workspace types in French; Gathra and Plenar stay untranslated.
 */
import type {TranslationTable} from '@src/languages/types';

export const type = {
    free: 'Gratuit',
    gathra: 'Gathra',
    plenar: 'Plenar',
} satisfies TranslationTable['workspace']['type'];
