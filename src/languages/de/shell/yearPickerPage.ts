/*
 * German label and prompt for choosing a year.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: 'Bitte wählen Sie ein Jahr aus',
    year: 'Jahr',
} satisfies TranslationTable['yearPickerPage'];
