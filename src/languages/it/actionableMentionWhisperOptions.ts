/*
 * Italian labels for the choices to invite someone to a chat, to submit expenses, or do nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Invita solo in chat',
    inviteToSubmitExpense: 'Invita a inviare spese',
    nothing: 'Non fare nulla',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
