/*
 * Supplies the French label for local time.
 */
import type {TranslationTable} from '@src/languages/types';

export const detailsPage = {
    localTime: 'Heure locale',
} satisfies TranslationTable['detailsPage'];
