/*
 * Spanish text for an empty people search, telling the user what to type.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: 'Escribe arriba un nombre, correo electrónico o número de teléfono para encontrar o invitar a alguien.',
        title: 'Aún no hay nadie',
    },
} satisfies TranslationTable['emptyList'];
