/*
 * Supplies the Japanese texts shown when mentioned people are outside the room, with the
 * invitation choices.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'チャットのみに招待する',
    inviteToSubmitExpense: '経費の提出に招待する',
    // people picks the particle: 1 gives Akiは, while 2 or more gives はいずれも, meaning none of them
    // is a member.
    notInRoom: ({names, people}) => `${names}${people > 1 ? 'はいずれも' : 'は'}このルームのメンバーではありません。`,
    nothing: '何もしない',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
