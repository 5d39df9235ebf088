import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'Hat das Raum-Avatar geändert',
    clearRoomDescription: 'Raumbeschreibung gelöscht',
    removedRoomAvatar: 'Hat das Raum-Avatar entfernt',
    updateRoomDescription: 'setze die Raumbeschreibung auf:',
} satisfies TranslationTable['roomChangeLog'];
