import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: 'Wybierz motyw poniżej lub dopasuj go do ustawień urządzenia.',
    theme: 'Motyw',
    themes: {
        dark: {
            label: 'Ciemny',
        },
        light: {
            label: 'Jasny',
        },
        system: {
            label: 'Użyj ustawień urządzenia',
        },
    },
} satisfies TranslationTable['themePage'];
