/*
 * Supplies the Dutch label and prompt for choosing a year.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: 'Selecteer een jaar alstublieft',
    year: 'Jaar',
} satisfies TranslationTable['yearPickerPage'];
