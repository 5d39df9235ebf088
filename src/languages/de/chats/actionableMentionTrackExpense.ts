/*
 * German question about what to do with an expense, with its answers: categorize, share, submit or
 * nothing for now.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Kategorisieren',
    nothing: 'Vorerst nichts',
    question: 'Was möchten Sie mit dieser Ausgabe tun?',
    share: 'Mit meinem Buchhalter teilen',
    submit: 'An jemanden senden',
} satisfies TranslationTable['actionableMentionTrackExpense'];
