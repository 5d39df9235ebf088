import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'チャット',
    distance: '距離',
    manual: 'マニュアル',
    map: '地図',
    room: '部屋',
    scan: 'スキャン',
} satisfies TranslationTable['tabSelector'];
