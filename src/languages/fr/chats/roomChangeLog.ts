/*
 * French log entries for room changes, phrased as predicates that follow the name of whoever
 * acted.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'a changé l’avatar de la salle',
    clearRoomDescription: 'a effacé la description de la salle',
    removedRoomAvatar: "a supprimé l'avatar de la salle",
    // The new name comes first, the former one in brackets.
    renamed: ({newName, oldName}) => `a changé le nom en « ${newName} » (auparavant « ${oldName} »).`,
    updateRoomDescription: 'a défini la description de la salle :',
} satisfies TranslationTable['roomChangeLog'];
