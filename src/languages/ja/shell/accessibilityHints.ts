/*
 * Japanese descriptions of chat elements and navigation actions for assistive technology. Some
 * name an element, such as the new message divider, and others say what an action does, such as
 * scrolling to the latest messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const accessibilityHints = {
    chatMessage: 'チャットメッセージ',
    chatUserDisplayNames: 'チャットメンバーの表示名',
    chatWelcomeMessage: 'チャットのウェルカムメッセージ',
    lastChatMessagePreview: '最新メッセージのプレビュー',
    navigateToChatsList: 'チャット一覧に戻る',
    navigatesToChat: 'チャットを開きます',
    newMessageLineIndicator: '新着メッセージの区切り線',
    preStyledText: '書式設定済みテキスト',
    scrollToNewestMessages: '最新のメッセージまでスクロール',
    viewAttachment: '添付ファイルを表示',
    workspaceName: 'ワークスペース名',
} satisfies TranslationTable['accessibilityHints'];
