/*
 * Brazilian Portuguese label for the local time on a details page.
 */
import type {TranslationTable} from '@src/languages/types';

export const detailsPage = {
    localTime: 'Hora local',
} satisfies TranslationTable['detailsPage'];
