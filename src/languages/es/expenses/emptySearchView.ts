/*
 * Holds the Spanish call to try the product from an empty search.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: 'Haz una prueba',
} satisfies TranslationTable['emptySearchView'];
