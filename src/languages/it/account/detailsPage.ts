/*
 * Holds a single Italian label, the one for local time.
 */
import type {TranslationTable} from '@src/languages/types';

export const detailsPage = {
    localTime: 'Ora locale',
} satisfies TranslationTable['detailsPage'];
