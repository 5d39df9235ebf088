/*
 * Chinese wording for the chat sidebar: its buttons, list labels and empty states. Two empty
 * states are kept apart because they mean different things: one says there are no chats yet, the
 * other that focus mode lists only unread and pinned ones.
 */
import type {TranslationTable} from '@src/languages/types';

export const sidebarScreen = {
    buttonFind: '查找内容...',
    buttonMySettings: '我的设置',
    chatPinned: '聊天已置顶',
    draftedMessage: '消息草稿',
    emptyInbox: {
        subtitle: '给同事发条消息吧，也可以发给还没加入的人。',
        title: '还没有聊天',
    },
    emptyInboxInFocus: {
        subtitle: '这里只列出未读和置顶的聊天。您可以在偏好设置中恢复显示全部聊天。',
        title: '全部处理完了',
    },
    fabNewChat: '开始聊天',
    fabNewChatExplained: '开始聊天（悬浮操作）',
    fabScanReceiptExplained: '扫描收据（悬浮操作）',
    listOfChatMessages: '聊天消息列表',
    listOfChats: '聊天列表',
    redirectToTallivoClassicModal: {
        description: '我们仍在完善 New Tallivo 的部分细节，以适配您的设置。在此期间，请先使用 Tallivo Classic。',
        title: '即将推出',
    },
    tooltip: '从这里开始！',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
