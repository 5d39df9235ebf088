import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'zmieniono awatar pokoju',
    clearRoomDescription: 'wyczyszczono opis pokoju',
    removedRoomAvatar: 'usunięto awatar pokoju',
    updateRoomDescription: 'ustawiono opis pokoju:',
} satisfies TranslationTable['roomChangeLog'];
