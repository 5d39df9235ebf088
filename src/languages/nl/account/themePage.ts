/*
 * Dutch labels for choosing a theme. Under themes, the keys dark, light and system each wrap a
 * label, so a theme key leads to its text.
 */
import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: 'Kies hieronder een thema of volg de instellingen van je apparaat.',
    theme: 'Thema',
    themes: {
        dark: {
            label: 'Donker',
        },
        light: {
            label: 'Licht',
        },
        system: {
            label: 'Apparaatinstellingen gebruiken',
        },
    },
} satisfies TranslationTable['themePage'];
