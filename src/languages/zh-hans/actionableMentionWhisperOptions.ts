/*
 * Choices to invite someone to the chat alone, to submit expenses, or to do nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: '仅邀请加入聊天',
    inviteToSubmitExpense: '邀请提交费用',
    nothing: '不做处理',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
