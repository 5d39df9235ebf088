/*
 * Labels the choices for a mentioned person: invite to chat, invite to submit expenses, or do
 * nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Convidar só para o chat',
    inviteToSubmitExpense: 'Convidar para enviar despesas',
    nothing: 'Não fazer nada',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
