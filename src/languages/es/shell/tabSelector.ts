/*
 * Spanish labels for tabs, covering kinds of chat and ways to enter an expense.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'Chat',
    distance: 'Distancia',
    manual: 'Manual',
    map: 'Mapa',
    room: 'Sala',
    scan: 'Escanear',
} satisfies TranslationTable['tabSelector'];
