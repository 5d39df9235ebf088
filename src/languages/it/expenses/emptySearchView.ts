/*
 * Supplies the Italian test drive label for an empty search.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: 'Fai un test drive',
} satisfies TranslationTable['emptySearchView'];
