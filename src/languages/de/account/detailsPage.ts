/*
 * German label for a local time, held as a single entry.
 */
import type {TranslationTable} from '@src/languages/types';

export const detailsPage = {
    localTime: 'Ortszeit',
} satisfies TranslationTable['detailsPage'];
