/*
 * Gives the Italian texts for choosing a theme. Each theme key holds an object with a label, so
 * read themes.dark.label rather than themes.dark.
 */
import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: 'Scegli un tema qui sotto o segui le impostazioni del dispositivo.',
    theme: 'Tema',
    themes: {
        dark: {
            label: 'Scuro',
        },
        light: {
            label: 'Chiaro',
        },
        system: {
            label: 'Usa le impostazioni del dispositivo',
        },
    },
} satisfies TranslationTable['themePage'];
