/*
 * Japanese names for the keyboard shortcuts and the heading of the page that lists them. Each text
 * describes an action and not its keys, so a changed key combination needs no edit here.
 */
import type {TranslationTable} from '@src/languages/types';

export const keyboardShortcutsPage = {
    subtitle: '便利なキーボードショートカットで時間を節約しましょう:',
    title: 'キーボードショートカット',
    shortcuts: {
        copy: 'メッセージをコピー',
        enterMessage: 'メッセージ内のボタンへ移動',
        escape: 'ダイアログを閉じる',
        markAllMessagesAsRead: 'すべてのメッセージを既読にする',
        newChat: '新しいチャットを開始',
        openDebug: 'テスト設定を開く',
        openShortcutDialog: 'キーボードショートカットを開く',
        search: '検索',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
