/*
 * French prompt and label for picking a year.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: 'Veuillez sélectionner une année',
    year: 'Année',
} satisfies TranslationTable['yearPickerPage'];
