/*
 * Supplies Japanese wording for closing an account: the warnings, the request to type the default
 * contact method as confirmation, and the question about the reason for leaving.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: 'アカウントを閉じる',
    closeAccountPermanentlyDeleteData: 'アカウントを削除してもよろしいですか？未処理の経費はすべて完全に削除されます。',
    closeAccountWarning: 'アカウントを閉じると元に戻せません。',
    defaultContact: 'デフォルトの連絡方法:',
    enterDefaultContact: 'デフォルトの連絡方法を入力',
    enterDefaultContactToConfirm: 'アカウントを閉じることを確認するため、デフォルトの連絡方法を入力してください。デフォルトの連絡方法:',
    enterMessageHere: 'メッセージを入力',
    enterYourDefaultContactMethod: 'アカウントを閉じるには、デフォルトの連絡方法を入力してください。',
    // Covers a sole administrator, who must first promote another member or delete the named
    // workspace.
    onlyAdmin: ({workspaceName}) =>
        `${workspaceName} の管理者はあなただけです。アカウントを閉じる前に、ほかのメンバーを管理者にするか、ワークスペースを削除してください。`,
    reasonForLeavingPrompt: 'ご利用いただけなくなるのは残念です。今後の改善のため、理由をお聞かせいただけますか？',
} satisfies TranslationTable['closeAccountPage'];
