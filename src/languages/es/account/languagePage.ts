/*
 * Provides the Spanish language-setting label and a notice about automatically generated
 * translations.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: 'Las traducciones a este idioma se generan automáticamente y pueden contener errores.',
    language: 'Idioma',
} satisfies TranslationTable['languagePage'];
