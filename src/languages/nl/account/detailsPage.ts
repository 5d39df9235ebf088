/*
 * Dutch label for the local time on the details page.
 */
import type {TranslationTable} from '@src/languages/types';

export const detailsPage = {
    localTime: 'Lokale tijd',
} satisfies TranslationTable['detailsPage'];
