/*
 * Japanese tab labels for chats, rooms and the ways of entering an expense.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'チャット',
    distance: '距離',
    manual: '手動',
    map: '地図',
    room: 'ルーム',
    scan: 'スキャン',
} satisfies TranslationTable['tabSelector'];
