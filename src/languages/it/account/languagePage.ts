/*
 * Italian language label, with a notice that translations are generated automatically.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: 'Le traduzioni in questa lingua sono generate automaticamente e possono contenere errori.',
    language: 'Lingua',
} satisfies TranslationTable['languagePage'];
