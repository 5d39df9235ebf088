/*
 * Gives the French texts for creating a room: its fields, the name errors and the visibility
 * choices. Separate errors cover a missing name, forbidden characters, a name already taken and a
 * reserved name.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Visibility labels and explanations are tied by key: option public_announce goes with
 * public_announceDescription. Renaming one side breaks that pairing.
 */
export const newRoomPage = {
    createRoom: 'Créer la salle',
    groupName: 'Nom du groupe',
    pleaseEnterRoomName: 'Veuillez entrer un nom de salle',
    pleaseSelectWorkspace: 'Veuillez sélectionner un espace de travail',
    roomAlreadyExistsError: 'Une salle avec ce nom existe déjà',
    roomName: 'Nom de la salle',
    roomNameInvalidError: 'Les noms de salle ne peuvent contenir que des minuscules, des chiffres et des tirets',
    // The reserved name opens the sentence, exactly as passed in.
    roomNameReservedError: ({reservedName}) =>
        `${reservedName} est une salle par défaut de tous les espaces de travail. Veuillez choisir un autre nom.`,
    social: 'social',
    visibility: 'Visibilité',
    privateDescription: 'Seules les personnes invitées peuvent trouver cette salle',
    publicDescription: 'Tout le monde peut trouver cette salle',
    public_announceDescription: 'Tout le monde peut trouver cette salle, mais seuls les administrateurs peuvent y publier',
    restrictedDescription: 'Les membres de votre espace de travail peuvent trouver cette salle',
    visibilityOptions: {
        private: 'Privé',
        public: 'Public',
        public_announce: 'Annonces publiques',
        restricted: 'Espace de travail',
    },
} satisfies TranslationTable['newRoomPage'];
