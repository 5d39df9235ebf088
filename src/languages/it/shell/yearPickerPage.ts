/*
 * Gives the Italian title and label for choosing a year.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: 'Seleziona un anno',
    year: 'Anno',
} satisfies TranslationTable['yearPickerPage'];
