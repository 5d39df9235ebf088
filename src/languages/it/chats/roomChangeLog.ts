import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: "ha cambiato l'avatar della stanza",
    clearRoomDescription: 'ha cancellato la descrizione della stanza',
    removedRoomAvatar: "ha rimosso l'avatar della stanza",
    updateRoomDescription: 'imposta la descrizione della stanza su:',
} satisfies TranslationTable['roomChangeLog'];
