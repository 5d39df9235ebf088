/*
 * Polish tab names, each a single word to keep the tabs short.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'Czat',
    distance: 'Dystans',
    manual: 'Ręcznie',
    map: 'Mapa',
    room: 'Pokój',
    scan: 'Skan',
} satisfies TranslationTable['tabSelector'];
