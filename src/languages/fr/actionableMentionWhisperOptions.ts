/*
 * Holds the French choices for a mentioned person: invite to submit expenses, chat only, or
 * nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Inviter à discuter uniquement',
    inviteToSubmitExpense: 'Inviter à soumettre des dépenses',
    nothing: 'Ne rien faire',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
