/*
 * Names the workspace types in Brazilian Portuguese, checked against TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

export const type = {
    free: 'Grátis',
    gathra: 'Gathra',
    plenar: 'Plenar',
} satisfies TranslationTable['workspace']['type'];
