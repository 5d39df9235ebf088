/*
 * Spanish label and prompt for choosing a year.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: 'Por favor, selecciona un año',
    year: 'Año',
} satisfies TranslationTable['yearPickerPage'];
