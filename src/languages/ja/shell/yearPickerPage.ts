/*
 * Japanese label and prompt for choosing a year.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: '年を選択してください',
    year: '年',
} satisfies TranslationTable['yearPickerPage'];
