/*
 * Brazilian Portuguese label and prompt for choosing a year.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: 'Por favor, selecione um ano',
    year: 'Ano',
} satisfies TranslationTable['yearPickerPage'];
