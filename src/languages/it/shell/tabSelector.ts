/*
 * Holds the Italian tab labels as plain strings, checked at compile time against the shared
 * translation shape.
 */
import type {TranslationTable} from '@src/languages/types';

export const tabSelector = {
    chat: 'Chat',
    distance: 'Distanza',
    manual: 'Manuale',
    map: 'Mappa',
    room: 'Stanza',
    scan: 'Scansiona',
} satisfies TranslationTable['tabSelector'];
