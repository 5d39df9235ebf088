/*
 * Dutch question about what to do with a tracked expense, with labels for its four answers.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Categoriseren',
    nothing: 'Voorlopig niets',
    question: 'Wat wil je met deze uitgave doen?',
    share: 'Delen met mijn accountant',
    submit: 'Bij iemand indienen',
} satisfies TranslationTable['actionableMentionTrackExpense'];
