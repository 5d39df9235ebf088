/*
 * Provides the Spanish names of the dark, light and device-driven themes, with the prompt to
 * choose one or sync with the device.
 */
import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: 'Elige un tema o sincronízalo con los ajustes de tu dispositivo.',
    theme: 'Tema',
    themes: {
        dark: {
            label: 'Oscuro',
        },
        light: {
            label: 'Claro',
        },
        system: {
            label: 'Utiliza los ajustes del dispositivo',
        },
    },
} satisfies TranslationTable['themePage'];
