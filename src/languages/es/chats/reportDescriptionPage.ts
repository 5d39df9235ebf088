/*
 * Labels the room description field in Spanish, with a separate variant that marks it as optional.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: 'Escribe una descripción personalizada para la sala de chat.',
    roomDescription: 'Descripción de la sala de chat',
    roomDescriptionOptional: 'Descripción de la sala de chat (opcional)',
} satisfies TranslationTable['reportDescriptionPage'];
