/*
 * Holds the Spanish error texts for failing to add a member or leave a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: 'Hubo un problema al añadir a este miembro a la sala',
        genericLeave: 'Hubo un problema al salir de este chat',
    },
} satisfies TranslationTable['roomMembersPage'];
