/*
 * Two Chinese failure messages, for adding a room member and leaving a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: '添加此房间成员时出现问题',
        genericLeave: '离开此聊天时出现问题',
    },
} satisfies TranslationTable['roomMembersPage'];
