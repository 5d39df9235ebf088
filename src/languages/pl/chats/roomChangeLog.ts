/*
 * Supplies the Polish log phrases for room changes, in impersonal verb forms that fit an actor of
 * either gender.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'zmieniono awatar pokoju',
    clearRoomDescription: 'wyczyszczono opis pokoju',
    removedRoomAvatar: 'usunięto awatar pokoju',
    // The new name comes first and the old one follows in brackets.
    renamed: ({newName, oldName}) => `zmieniono nazwę na „${newName}” (poprzednio „${oldName}”).`,
    updateRoomDescription: 'ustawiono opis pokoju:',
} satisfies TranslationTable['roomChangeLog'];
