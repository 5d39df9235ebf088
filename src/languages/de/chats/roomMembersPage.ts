/*
 * Holds the German error texts for failing to add a room member or to leave a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: 'Beim Hinzufügen dieses Mitglieds zum Raum ist ein Problem aufgetreten',
        genericLeave: 'Beim Verlassen dieses Chats ist ein Problem aufgetreten',
    },
} satisfies TranslationTable['roomMembersPage'];
