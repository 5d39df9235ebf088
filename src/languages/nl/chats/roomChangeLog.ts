/*
 * Supplies Dutch phrases for changes to a room's avatar, name or description. Each starts with
 * "heeft", so the name of the person must come before it.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'heeft de avatar van de kamer gewijzigd',
    clearRoomDescription: 'heeft de kamerbeschrijving gewist',
    removedRoomAvatar: 'heeft de avatar van de kamer verwijderd',
    renamed: ({newName, oldName}) => `heeft de naam gewijzigd in ‘${newName}’ (eerder ‘${oldName}’).`,
    updateRoomDescription: 'heeft de kamerbeschrijving ingesteld op:',
} satisfies TranslationTable['roomChangeLog'];
