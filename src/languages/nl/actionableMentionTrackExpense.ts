/*
 * Dutch labels for four ways to handle a tracked expense, including leaving it for now.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Categoriseren',
    nothing: 'Voorlopig niets',
    share: 'Delen met mijn accountant',
    submit: 'Bij iemand indienen',
} satisfies TranslationTable['actionableMentionTrackExpense'];
