/*
 * Supplies the short Dutch tab labels, covering chats, rooms and ways to enter an expense.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'Chat',
    distance: 'Afstand',
    manual: 'Handmatig',
    map: 'Kaart',
    room: 'Kamer',
    scan: 'Scannen',
} satisfies TranslationTable['tabSelector'];
