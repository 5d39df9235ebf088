/*
 * Holds the one French label that offers a test drive from an empty search.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: 'Faites un essai',
} satisfies TranslationTable['emptySearchView'];
