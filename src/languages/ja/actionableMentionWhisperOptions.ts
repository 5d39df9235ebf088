/*
 * Labels in Japanese the choices for inviting a mentioned person, or doing nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'チャットのみに招待する',
    inviteToSubmitExpense: '経費の提出に招待する',
    nothing: '何もしない',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
