/*
 * Supplies the Japanese context menu for a chat message, naming the kind of item acted on.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

type About = {action?: {actionName?: string}};

/**
 * Keyed by action type; types absent from this table use the general word for message.
 */
const NOUNS: Record<string, string> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: '経費', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'レポート'};
/**
 * A missing action or an unlisted type yields メッセージ, so there is always a noun.
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? 'メッセージ';

export const reportActionContextMenu = {
    copied: 'コピーしました！',
    copyEmail: 'メールアドレスをコピー',
    copyLink: 'リンクをコピー',
    copyLodexData: 'Lodexのデータをコピー',
    copyMessage: 'メッセージをコピー',
    copyToClipboard: 'クリップボードにコピー',
    // With no argument this gives メッセージを削除; for an IOU action it gives 経費を削除.
    deleteAction: (about = {}) => `${nounOf(about)}を削除`,
    deleteConfirmation: (about = {}) => `この${nounOf(about)}を削除してもよろしいですか？`,
    editAction: (about = {}) => `${nounOf(about)}を編集`,
    flagAsOffensive: '不適切として報告',
    joinThread: 'スレッドに参加',
    leaveThread: 'スレッドから退出',
    markAsRead: '既読にする',
    markAsUnread: '未読にする',
    menu: 'メニュー',
    replyInThread: 'スレッドで返信',
} satisfies TranslationTable['reportActionContextMenu'];
