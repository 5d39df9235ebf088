/*
 * French labels for a set of tabs, checked against the matching section of the translation table.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'Discussion',
    distance: 'Distance',
    manual: 'Manuel',
    map: 'Carte',
    room: 'Salle',
    scan: 'Scanner',
} satisfies TranslationTable['tabSelector'];
