/*
 * Labels the choices offered for a tracked expense: categorize, share with an accountant, submit
 * or do nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Categorize it',
    nothing: 'Nada por enquanto',
    share: 'Compartilhar com meu contador',
    submit: 'Enviar para alguém',
} satisfies TranslationTable['actionableMentionTrackExpense'];
