import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'Chat',
    distance: 'Entfernung',
    manual: 'Handbuch',
    map: 'Karte',
    room: 'Zimmer',
    scan: 'Scannen',
} satisfies TranslationTable['tabSelector'];
