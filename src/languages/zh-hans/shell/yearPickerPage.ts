/*
 * Chinese wording for picking a year from a list.
 */
import type {TranslationTable} from '@src/languages/types';

export const yearPickerPage = {
    selectYear: '请选择年份',
    year: '年份',
} satisfies TranslationTable['yearPickerPage'];
