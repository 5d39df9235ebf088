/*
 * Holds the Japanese validation messages for a person's name: reserved words, commas or
 * semicolons, and a missing first name.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: '名前に「Tallivo」や「Valetor」を含めることはできません',
        hasInvalidCharacter: '名前にカンマやセミコロンを含めることはできません',
        requiredFirstName: '名を入力してください',
    },
} satisfies TranslationTable['personalDetails'];
