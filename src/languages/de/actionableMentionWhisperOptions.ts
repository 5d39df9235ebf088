/*
 * German choices for handling a mention: invite to the chat only, invite to submit expenses, or do
 * nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Nur zum Chat einladen',
    inviteToSubmitExpense: 'Zum Einreichen von Ausgaben einladen',
    nothing: 'Nichts tun',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
