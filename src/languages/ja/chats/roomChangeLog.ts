import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'ルームのアバターを変更しました',
    clearRoomDescription: 'ルームの説明を消去しました',
    removedRoomAvatar: 'ルームのアバターを削除しました',
    updateRoomDescription: '部屋の説明を次のように設定します：',
} satisfies TranslationTable['roomChangeLog'];
