/*
 * Labels the theme choices; system follows the device setting instead of fixing a dark or light
 * appearance. Each label sits in its own object under the theme's key.
 */
import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: 'Escolha um tema abaixo ou siga as configurações do seu dispositivo.',
    theme: 'Tema',
    themes: {
        dark: {
            label: 'Escuro',
        },
        light: {
            label: 'Claro',
        },
        system: {
            label: 'Usar configurações do dispositivo',
        },
    },
} satisfies TranslationTable['themePage'];
