/*
 * Japanese texts for the chat sidebar: its buttons, list labels, empty states and the notice that
 * sends people to the classic app.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The two empty states differ in meaning: `emptyInbox` says no chats exist yet, while
 * `emptyInboxInFocus` says only unread and pinned chats are being shown, so their texts are not
 * interchangeable.
 */
export const sidebarScreen = {
    buttonFind: '何かを見つける...',
    buttonMySettings: '自分の設定',
    chatPinned: 'ピン留めされたチャット',
    draftedMessage: '下書きメッセージ',
    emptyInbox: {
        subtitle: '同僚や、まだ参加していない人にメッセージを送りましょう。',
        title: 'チャットはまだありません',
    },
    emptyInboxInFocus: {
        subtitle: '未読とピン留めしたチャットのみを表示しています。環境設定ですべての表示に戻せます。',
        title: 'すべて確認済みです',
    },
    fabNewChat: 'チャットを開始',
    fabNewChatExplained: 'チャットを開始 (フローティングアクション)',
    fabScanReceiptExplained: 'レシートをスキャン（フローティングアクション）',
    listOfChatMessages: 'チャットメッセージの一覧',
    listOfChats: 'チャットの一覧',
    redirectToTallivoClassicModal: {
        description: 'お客様の設定に対応できるよう、New Tallivoの一部を調整しています。それまではTallivo Classicをご利用ください。',
        title: '近日公開',
    },
    tooltip: 'ここから始めましょう！',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
