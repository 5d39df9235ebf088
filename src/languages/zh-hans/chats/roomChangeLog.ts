/*
 * Describes changes to a room's name, avatar or description in Chinese.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: '更改了房间头像',
    clearRoomDescription: '清除了房间描述',
    removedRoomAvatar: '移除了房间头像',
    // The new name comes first and the old one follows in brackets.
    renamed: ({newName, oldName}) => `将名称更改为“${newName}”（之前为“${oldName}”）。`,
    updateRoomDescription: '将房间描述设置为：',
} satisfies TranslationTable['roomChangeLog'];
