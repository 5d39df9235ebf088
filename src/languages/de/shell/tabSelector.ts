/*
 * German tab labels for chats, rooms and the ways to enter an expense.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'Chat',
    distance: 'Entfernung',
    manual: 'Manuell',
    map: 'Karte',
    room: 'Raum',
    scan: 'Scannen',
} satisfies TranslationTable['tabSelector'];
