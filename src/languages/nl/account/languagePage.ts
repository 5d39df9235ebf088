/*
 * Dutch label for the language setting, with a notice about automatic translations.
 */
import type {TranslationTable} from '@src/languages/types';

export const languagePage = {
    aiGenerated: 'De vertalingen voor deze taal zijn automatisch gemaakt en kunnen fouten bevatten.',
    language: 'Taal',
} satisfies TranslationTable['languagePage'];
