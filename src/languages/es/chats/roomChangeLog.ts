import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'Cambió el avatar de la sala',
    clearRoomDescription: 'la descripción de la habitación ha sido borrada',
    removedRoomAvatar: 'Eliminó el avatar de la sala',
    updateRoomDescription: 'establece la descripción de la sala a:',
} satisfies TranslationTable['roomChangeLog'];
