import type {TranslationTable} from '@src/languages/types';

export const roomChangeLog = {
    changedRoomAvatar: 'A changé l’avatar de la salle',
    clearRoomDescription: 'effacé la description de la salle',
    removedRoomAvatar: "a supprimé l'avatar de la salle",
    updateRoomDescription: 'définir la description de la salle sur :',
} satisfies TranslationTable['roomChangeLog'];
