import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Kategorisieren Sie es',
    nothing: 'Nichts für jetzt',
    question: 'Was möchten Sie mit dieser Ausgabe tun?',
    share: 'Teilen Sie es mit meinem Buchhalter',
    submit: 'An jemanden senden',
} satisfies TranslationTable['actionableMentionTrackExpense'];
