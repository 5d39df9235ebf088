/*
 * Chinese heading and descriptions for the keyboard shortcuts list. Only the actions are described
 * here; the key combinations are not part of the text.
 */
import type {TranslationTable} from '@src/languages/types';

export const keyboardShortcutsPage = {
    subtitle: '使用这些键盘快捷键节省时间：',
    title: '键盘快捷键',
    shortcuts: {
        copy: '复制消息',
        enterMessage: '转到消息中的按钮',
        escape: '关闭对话框',
        markAllMessagesAsRead: '将所有消息标记为已读',
        newChat: '开始新聊天',
        openDebug: '打开测试偏好设置',
        openShortcutDialog: '打开键盘快捷键',
        search: '搜索',
    },
} satisfies TranslationTable['keyboardShortcutsPage'];
