/*
 * Offers Chinese choices for mentioned people who are outside a room, plus a notice naming them.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: '仅邀请加入聊天',
    inviteToSubmitExpense: '邀请提交费用',
    // Only the negation varies with the count: people = 1 gives 不是, people = 2 gives 都不是.
    notInRoom: ({names, people}) => `请注意，${names} ${people > 1 ? '都不是' : '不是'}此房间的成员。`,
    nothing: '不做处理',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
