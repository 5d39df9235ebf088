/*
 * Italian text for an empty people list, pointing to the search field above it.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: "Digita qui sopra un nome, un'email o un numero di telefono per trovare o invitare qualcuno.",
        title: 'Ancora nessuno qui',
    },
} satisfies TranslationTable['emptyList'];
