/*
 * Supplies the Japanese label for local time.
 */
import type {TranslationTable} from '@src/languages/types';

export const detailsPage = {
    localTime: '現地時間',
} satisfies TranslationTable['detailsPage'];
