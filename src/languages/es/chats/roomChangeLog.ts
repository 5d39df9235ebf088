/*
 * Supplies Spanish phrases for room changes that start with a verb and name no actor; renamed
 * quotes both names, new before old.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'cambió el avatar de la sala',
    clearRoomDescription: 'borró la descripción de la sala',
    removedRoomAvatar: 'eliminó el avatar de la sala',
    renamed: ({newName, oldName}) => `cambió el nombre a «${newName}» (antes «${oldName}»).`,
    updateRoomDescription: 'estableció la descripción de la sala:',
} satisfies TranslationTable['roomChangeLog'];
