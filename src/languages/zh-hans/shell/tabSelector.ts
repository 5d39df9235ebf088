/*
 * Chinese tab names for chats, rooms and ways of entering expenses.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: '聊天',
    distance: '距离',
    manual: '手动',
    map: '地图',
    room: '房间',
    scan: '扫描',
} satisfies TranslationTable['tabSelector'];
