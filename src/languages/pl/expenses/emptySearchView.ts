/*
 * Supplies the Polish button text inviting the reader to try things out.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: 'Wypróbuj',
} satisfies TranslationTable['emptySearchView'];
