/*
 * Provides German log phrases for room changes. They start with the verb "hat", so whoever
 * displays them must put the person's name in front.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'hat das Bild des Raums geändert',
    clearRoomDescription: 'hat die Raumbeschreibung gelöscht',
    removedRoomAvatar: 'hat das Bild des Raums entfernt',
    renamed: ({newName, oldName}) => `hat den Namen in „${newName}“ geändert (vorher „${oldName}“).`,
    updateRoomDescription: 'hat die Raumbeschreibung festgelegt:',
} satisfies TranslationTable['roomChangeLog'];
