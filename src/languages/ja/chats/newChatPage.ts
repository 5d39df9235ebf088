/*
 * Gives the Japanese labels for starting a group and adding people to it.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: 'グループに追加',
    startGroup: 'グループを開始',
} satisfies TranslationTable['newChatPage'];
