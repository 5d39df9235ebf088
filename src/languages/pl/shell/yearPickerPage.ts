/*
 * Polish label and prompt for choosing a year.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: 'Wybierz rok',
    year: 'Rok',
} satisfies TranslationTable['yearPickerPage'];
