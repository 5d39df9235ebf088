/*
 * French errors for failing to add a member to a room or to leave it.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: "Un problème est survenu lors de l'ajout de ce membre à la salle",
        genericLeave: 'Un problème est survenu en quittant cette discussion',
    },
} satisfies TranslationTable['roomMembersPage'];
