/*
 * German language label and a warning that automatic translations may contain errors.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: 'Die Übersetzungen für diese Sprache werden automatisch erstellt und können Fehler enthalten.',
    language: 'Sprache',
} satisfies TranslationTable['languagePage'];
