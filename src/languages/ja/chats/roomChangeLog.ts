import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'ルームのアバターを変更しました',
    clearRoomDescription: 'ルームの説明を消去しました',
    removedRoomAvatar: 'ルームのアバターを削除しました',
    updateRoomDescription: 'ルームの説明を次のように設定しました：',
} satisfies TranslationTable['roomChangeLog'];
