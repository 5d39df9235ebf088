/*
 * Language label and the notice that translations are generated automatically.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: '此语言的翻译是自动生成的，可能包含错误。',
    language: '语言',
} satisfies TranslationTable['languagePage'];
