/*
 * Supplies the Japanese opening texts of each kind of chat, such as admin, announce, domain,
 * invoice and expense rooms, plus welcome lines and expense verbs. Names are set in strong tags,
 * and report names also link to their details.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: 'ご質問はありますか？Valetorが24時間リアルタイムでお答えします！',
    // Shown for a room that has ended, so the link leads to details rather than inviting new
    // messages.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `<strong><a href="${reportDetailsLink}">${reportName}</a></strong>のパーティーは終わってしまいました。ここにはもう何もありません。`,
    beginningOfChatHistory: 'チャットの相手：',
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `<strong>${workspaceName}</strong>の管理者用のチャットです。ワークスペースの設定などの相談にご利用ください。`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `<strong>${workspaceName}</strong>の全員が参加するチャットです。重要なお知らせにご利用ください。`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `<strong>${domainRoom}</strong>ドメインのすべてのTallivoメンバーが参加するチャットです。同僚との会話、ヒントの共有、質問にご利用ください。`,
    // canSend adds the hint about the + button; otherwise the text stops after naming payer and
    // receiver.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `<strong>${invoicePayer}</strong>と<strong>${invoiceReceiver}</strong>の間の請求書用のチャットです。${canSend ? '+ボタンから請求書を送信できます。' : ''}`,
    // The submitter is named before the workspace, although the parameters come the other way
    // round.
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `<strong>${submitterDisplayName}</strong>が<strong>${workspaceName}</strong>に経費を提出する場所です。+ボタンをクリックしてください。`,
    beginningOfChatHistorySelfDM: 'ここはあなたの個人スペースです。メモ、タスク、下書き、リマインダーにご利用ください。',
    beginningOfChatHistorySystemDM: 'ようこそ！セットアップを始めましょう。',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `<strong><a href="${reportDetailsLink}">${reportName}</a></strong>に関することなら何でも話せるチャットルームです。`,
    chatWithAccountManager: 'ここでアカウントマネージャーとチャットできます',
    create: '作成する',
    iouTypes: {
        invoice: '請求する',
        pay: '支払う',
        split: '分割する',
        submit: '提出する',
        track: '追跡する',
    },
    sayHello: 'こんにちは！',
    // additionalText must end in a plain verb form, as the iouTypes values do, since ことができます
    // follows: 提出する gives 経費を提出することができます.
    usePlusButton: ({additionalText}) => `+ ボタンで経費を${additionalText}ことができます。`,
    valetorSupport: '24時間年中無休サポート',
    welcomeToRoom: ({roomName}) => `${roomName}へようこそ！`,
    yourSpace: 'あなたのスペース',
} satisfies TranslationTable['reportActionsView'];
