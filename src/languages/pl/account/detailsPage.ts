/*
 * Polish label for a person's local time on the details page.
 */
import type {TranslationTable} from '@src/languages/types';

export const detailsPage = {
    localTime: 'Czas lokalny',
} satisfies TranslationTable['detailsPage'];
