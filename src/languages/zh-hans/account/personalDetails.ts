/*
 * Name errors: reserved words, commas or semicolons, and an empty first name.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: '名称不能包含“Tallivo”或“Valetor”字样。',
        hasInvalidCharacter: '名称不能包含逗号或分号',
        requiredFirstName: '名字不能为空',
    },
} satisfies TranslationTable['personalDetails'];
