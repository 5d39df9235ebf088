/*
 * Provides the Spanish choices for a mentioned person: invite to chat, invite to submit expenses,
 * or do nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Invitar solo a chatear',
    inviteToSubmitExpense: 'Invitar a enviar gastos',
    nothing: 'No hacer nada',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
