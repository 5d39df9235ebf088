/*
 * Holds the Portuguese question about what to do with an expense, together with the four answers
 * offered.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Categorizar',
    nothing: 'Nada por enquanto',
    question: 'O que você quer fazer com esta despesa?',
    share: 'Compartilhar com meu contador',
    submit: 'Enviar para alguém',
} satisfies TranslationTable['actionableMentionTrackExpense'];
