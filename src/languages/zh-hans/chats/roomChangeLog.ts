import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: '更改了房间头像',
    clearRoomDescription: '清除了房间描述',
    removedRoomAvatar: '移除了房间头像',
    updateRoomDescription: '将房间描述设置为：',
} satisfies TranslationTable['roomChangeLog'];
