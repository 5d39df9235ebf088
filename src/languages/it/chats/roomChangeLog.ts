import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: "ha cambiato l'avatar della stanza",
    clearRoomDescription: 'ha cancellato la descrizione della stanza',
    removedRoomAvatar: "ha rimosso l'avatar della stanza",
    updateRoomDescription: 'ha impostato la descrizione della stanza:',
} satisfies TranslationTable['roomChangeLog'];
