/*
 * Supplies the Dutch error texts for a failed attempt to add a room member or leave a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: 'Dit lid kon niet aan de kamer worden toegevoegd',
        genericLeave: 'Deze chat kon niet worden verlaten',
    },
} satisfies TranslationTable['roomMembersPage'];
