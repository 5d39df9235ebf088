/*
 * Dutch labels for the choices after a mention: invite to chat, invite to submit expenses, or do
 * nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Alleen uitnodigen voor de chat',
    inviteToSubmitExpense: 'Uitnodigen om uitgaven in te dienen',
    nothing: 'Niets doen',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
