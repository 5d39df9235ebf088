/*
 * Chinese labels describing chat elements and navigation, such as the message list, new-message
 * divider and attachments, phrased as short names or actions rather than sentences.
 */
import type {TranslationTable} from '@src/languages/types';

export const accessibilityHints = {
    chatMessage: '聊天消息',
    chatUserDisplayNames: '聊天成员的显示名称',
    chatWelcomeMessage: '聊天欢迎消息',
    lastChatMessagePreview: '最新聊天消息预览',
    navigateToChatsList: '返回聊天列表',
    navigatesToChat: '打开聊天',
    newMessageLineIndicator: '新消息分隔线',
    preStyledText: '预设格式文本',
    scrollToNewestMessages: '滚动到最新消息',
    viewAttachment: '查看附件',
    workspaceName: '工作区名称',
} satisfies TranslationTable['accessibilityHints'];
