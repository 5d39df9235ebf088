/*
 * Chinese form wording, including the ban on angle brackets.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: '部分内容需要再检查一下。',
    showFirstError: '查看',
    magicCode: '验证码',
    noMarkup: '请勿使用尖括号',
} satisfies TranslationTable['form'];
