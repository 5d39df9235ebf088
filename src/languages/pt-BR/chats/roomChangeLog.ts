/*
 * Words room changes in Portuguese without a subject, so the name of whoever made the change has
 * to come first.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'alterou o avatar da sala',
    clearRoomDescription: 'apagou a descrição da sala',
    removedRoomAvatar: 'removeu o avatar da sala',
    renamed: ({newName, oldName}) => `alterou o nome para “${newName}” (antes “${oldName}”).`,
    updateRoomDescription: 'definiu a descrição da sala como:',
} satisfies TranslationTable['roomChangeLog'];
