/**
 * Holds the English language label and the notice about automatic translations.
 */
export const languagePage = {
    aiGenerated: 'The translations for this language are generated automatically and may contain errors.',
    language: 'Language',
};
