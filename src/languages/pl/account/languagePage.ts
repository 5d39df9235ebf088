/*
 * Polish language-setting label, with a notice that translations are generated automatically.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: 'Tłumaczenia na ten język są generowane automatycznie i mogą zawierać błędy.',
    language: 'Język',
} satisfies TranslationTable['languagePage'];
