/*
 * Supplies the Japanese language label and a notice about machine-generated translations.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: 'この言語の翻訳は自動生成されたもので、誤りが含まれる場合があります。',
    language: '言語',
} satisfies TranslationTable['languagePage'];
