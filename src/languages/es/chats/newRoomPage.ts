/*
 * Holds the Spanish labels, visibility choices and naming errors for creating a room. Each key in
 * visibilityOptions has a sibling ending in Description, such as public_announce with
 * public_announceDescription, so renaming one calls for renaming the other.
 */
import type {TranslationTable} from '@src/languages/types';

export const newRoomPage = {
    createRoom: 'Crear sala',
    groupName: 'Nombre del grupo',
    pleaseEnterRoomName: 'Por favor, introduce un nombre para la sala',
    pleaseSelectWorkspace: 'Por favor, selecciona un espacio de trabajo',
    roomAlreadyExistsError: 'Ya existe una sala con este nombre',
    roomName: 'Nombre de la sala',
    roomNameInvalidError: 'Los nombres de las salas solo pueden incluir letras minúsculas, números y guiones',
    // Reserved names get their own message because they belong to a default room in every
    // workspace, whereas roomAlreadyExistsError reports an ordinary clash.
    roomNameReservedError: ({reservedName}) =>
        `${reservedName} es una sala predeterminada de todos los espacios de trabajo. Por favor, elige otro nombre.`,
    social: 'social',
    visibility: 'Visibilidad',
    privateDescription: 'Solo las personas invitadas pueden encontrar esta sala',
    publicDescription: 'Cualquier persona puede encontrar esta sala',
    public_announceDescription: 'Cualquier persona puede encontrar esta sala, pero solo los administradores pueden publicar en ella',
    restrictedDescription: 'Las personas de tu espacio de trabajo pueden encontrar esta sala',
    visibilityOptions: {
        private: 'Privada',
        public: 'Pública',
        public_announce: 'Anuncios públicos',
        restricted: 'Espacio de trabajo',
    },
} satisfies TranslationTable['newRoomPage'];
