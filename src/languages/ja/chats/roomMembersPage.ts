/*
 * Holds the Japanese errors for failing to add a room member or leave a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: 'このルームメンバーの追加中に問題が発生しました',
        genericLeave: 'このチャットからの退出中に問題が発生しました',
    },
} satisfies TranslationTable['roomMembersPage'];
