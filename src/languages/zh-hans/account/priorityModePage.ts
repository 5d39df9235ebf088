/*
 * Describes the two chat list modes: default shows all chats by recency, gsd only unread ones in
 * alphabetical order.
 */
import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText: '选择只#专注于未读和置顶的聊天，或显示全部聊天，并将最新和置顶的聊天排在最前。',
    priorityMode: '优先模式',
    priorityModes: {
        default: {
            description: '显示所有聊天，按最近排序',
            label: '最新',
        },
        gsd: {
            description: '仅显示按字母顺序排序的未读内容',
            label: '#专注',
        },
    },
} satisfies TranslationTable['priorityModePage'];
