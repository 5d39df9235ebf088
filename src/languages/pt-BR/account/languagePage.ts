/*
 * Labels the language setting and warns that its translations are machine-generated and may
 * contain errors.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: 'As traduções deste idioma são geradas automaticamente e podem conter erros.',
    language: 'Idioma',
} satisfies TranslationTable['languagePage'];
