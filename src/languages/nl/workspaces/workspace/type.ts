/*
 * Dutch labels for the workspace types, checked against the shared translation table.
 */
import type {TranslationTable} from '@src/languages/types';

export const type = {
    free: 'Gratis',
    gathra: 'Gathra',
    plenar: 'Plenar',
} satisfies TranslationTable['workspace']['type'];
