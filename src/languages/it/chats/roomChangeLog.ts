/*
 * Supplies the Italian texts for room changes; renamed builds its text from both names, while the
 * others are fixed predicates that leave out their subject.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: "ha cambiato l'avatar della stanza",
    clearRoomDescription: 'ha cancellato la descrizione della stanza',
    removedRoomAvatar: "ha rimosso l'avatar della stanza",
    renamed: ({newName, oldName}) => `ha cambiato il nome in «${newName}» (prima «${oldName}»).`,
    updateRoomDescription: 'ha impostato la descrizione della stanza:',
} satisfies TranslationTable['roomChangeLog'];
