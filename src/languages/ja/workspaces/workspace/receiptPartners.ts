/*
 * Supplies the Japanese text for linking a workspace with Uber for Business and importing its
 * receipts. It covers the connection banner, inviting members, the billing account and the state
 * of invitations. Only the subtitle depends on input; the other entries are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const receiptPartners = {
    connect: '今すぐ接続',
    uber: {
        all: 'すべて',
        allSet: '設定完了',
        autoInvite: '新しいワークスペースメンバーをUber for Businessに招待する',
        autoRemove: '削除されたワークスペースメンバーをUber for Businessで無効にする',
        bannerDescription: 'Uber for Businessを接続して、組織全体の交通費とフードデリバリーの経費を自動化しましょう。',
        bannerTitle: 'Tallivo + ビジネス向け Uber',
        centralBillingAccount: '中央請求アカウント',
        centralBillingDescription: 'Uberのすべてのレシートのインポート先を選択してください。',
        confirm: '確認',
        confirmInvite: '招待を確認',
        disconnectPrompt: '切断してもよろしいですか？レシートはインポートされなくなります。',
        emptyContent: {
            subtitle: '未処理の招待は見つかりませんでした。すべて対応済みです！',
            title: '未処理の招待はありません',
        },
        invitationFailure: 'メンバーをUber for Businessに招待できませんでした',
        linked: 'リンク済み',
        manageInvites: '招待を管理',
        outstanding: '未処理',
        readyToRoll: '準備ができました',
        sendInvites: 'メンバーを招待',
        sendInvitesDescription:
            'これらのワークスペースメンバーは、まだUber for Businessのアカウントを持っていません。今回招待しないメンバーの選択を解除してください。',
        status: {
            LINKED: 'リンク済み',
            LINKED_PENDING_APPROVAL: '保留中',
            SUSPENDED: '停止中',
            invite: '招待',
            resend: '再送信',
        },
        // May be called with no argument. With organizationName "ABC" it reads "ABCに接続しました"; when
        // the name is missing or empty it falls back to the general description, so the text never
        // shows a connection to a nameless organization.
        subtitle: ({organizationName} = {}) =>
            organizationName ? `${organizationName}に接続しました` : '組織全体の交通費とフードデリバリーの経費を自動化します。',
        takeBusinessRideMessage: '仕事でUberに乗ると、レシートがTallivoにインポートされます。さあ、出かけましょう！',
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
