/*
 * Holds the French language label and the notice that translations are machine generated.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: 'Les traductions pour cette langue sont générées automatiquement et peuvent contenir des erreurs.',
    language: 'Langue',
} satisfies TranslationTable['languagePage'];
