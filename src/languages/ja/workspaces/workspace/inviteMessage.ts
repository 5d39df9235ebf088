/*
 * Japanese texts for the message sent with an invitation, plus its errors.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: '詳細を確認',
    genericFailureMessage: 'メンバーをワークスペースに招待する際にエラーが発生しました。もう一度お試しください。',
    inviteMessagePrompt: '下にメッセージを添えて招待しましょう！',
    inviteNoMembersError: '招待するメンバーを1人以上選択してください',
    // The user comes first and the workspace second, joined by the particles が and への.
    joinRequest: ({user, workspaceName}) => `${user}が${workspaceName}への参加をリクエストしました`,
    personalMessagePrompt: 'メッセージ',
} satisfies TranslationTable['workspace']['inviteMessage'];
