/*
 * Brazilian Portuguese tab names for chats, rooms and ways of entering an expense.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'Bate-papo',
    distance: 'Distância',
    manual: 'Manual',
    map: 'Mapa',
    room: 'Sala',
    scan: 'Digitalizar',
} satisfies TranslationTable['tabSelector'];
