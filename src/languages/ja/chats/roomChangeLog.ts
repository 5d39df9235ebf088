/*
 * Words room changes in Japanese as past-tense log entries; the rename entry quotes the new name
 * first, then the old one.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'ルームのアバターを変更しました',
    clearRoomDescription: 'ルームの説明を消去しました',
    removedRoomAvatar: 'ルームのアバターを削除しました',
    renamed: ({newName, oldName}) => `名前を「${newName}」に変更しました（以前は「${oldName}」）。`,
    updateRoomDescription: 'ルームの説明を次のように設定しました：',
} satisfies TranslationTable['roomChangeLog'];
