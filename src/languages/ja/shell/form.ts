/*
 * Japanese texts shared by forms, mainly hints about input that needs correcting.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: '修正が必要な項目があります。',
    showFirstError: '該当箇所を表示',
    magicCode: 'マジックコード',
    noMarkup: '山かっこは使用しないでください',
} satisfies TranslationTable['form'];
