/*
 * Polish texts for a failed action or an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: 'Nie udało się wykonać tej czynności. Spróbuj ponownie później.',
    // With isBreakLine true a newline precedes "Coś"; otherwise the title stays on one line.
    title: ({isBreakLine}) => `Ups... ${isBreakLine ? '\n' : ''}Coś poszło nie tak`,
    wrongTypeSubtitle: 'To wyszukiwanie jest nieprawidłowe. Spróbuj zmienić kryteria.',
} satisfies TranslationTable['errorPage'];
