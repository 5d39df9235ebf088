/*
 * Supplies the Simplified Chinese wording for composing an invitation.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: '确认详情',
    genericFailureMessage: '邀请成员加入工作区时发生错误。请再试一次。',
    inviteMessagePrompt: '通过在下方添加消息，使您的邀请更加特别！',
    inviteNoMembersError: '请选择至少一位成员进行邀请',
    // The spaces around the inserted names are part of the text.
    joinRequest: ({user, workspaceName}) => `${user} 请求加入 ${workspaceName}`,
    personalMessagePrompt: '消息',
} satisfies TranslationTable['workspace']['inviteMessage'];
