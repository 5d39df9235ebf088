/*
 * Supplies the Italian error texts for adding a member to a room and for leaving a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: "C'è stato un problema nell'aggiungere questo membro alla stanza",
        genericLeave: "C'è stato un problema nell'uscire da questa chat",
    },
} satisfies TranslationTable['roomMembersPage'];
