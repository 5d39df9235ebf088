/*
 * Holds the French names of the dark, light and device-following themes. Each theme keeps its
 * label in a nested object under its own key.
 */
import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: 'Choisissez un thème ci-dessous, ou suivez les paramètres de votre appareil.',
    theme: 'Thème',
    themes: {
        dark: {
            label: 'Sombre',
        },
        light: {
            label: 'Clair',
        },
        system: {
            label: "Utiliser les paramètres de l'appareil",
        },
    },
} satisfies TranslationTable['themePage'];
