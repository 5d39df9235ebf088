/*
 * German texts for creating a room, including the errors for a missing, taken, reserved or
 * malformed name. Each key under visibilityOptions has a matching text named with that key plus
 * Description, such as public_announce and public_announceDescription, so add or rename them in
 * pairs.
 */
import type {TranslationTable} from '@src/languages/types';

export const newRoomPage = {
    createRoom: 'Raum erstellen',
    groupName: 'Gruppenname',
    pleaseEnterRoomName: 'Bitte geben Sie einen Raumnamen ein',
    pleaseSelectWorkspace: 'Bitte wählen Sie einen Arbeitsbereich aus',
    roomAlreadyExistsError: 'Ein Raum mit diesem Namen existiert bereits',
    roomName: 'Raumname',
    roomNameInvalidError: 'Raumnamen dürfen nur Kleinbuchstaben, Ziffern und Bindestriche enthalten',
    // A reserved name is a default room in every workspace, so this error asks for another name
    // instead of reporting a duplicate.
    roomNameReservedError: ({reservedName}) =>
        `${reservedName} ist ein Standardraum in allen Arbeitsbereichen. Bitte wählen Sie einen anderen Namen.`,
    social: 'sozial',
    visibility: 'Sichtbarkeit',
    privateDescription: 'Eingeladene Personen können diesen Raum finden',
    publicDescription: 'Alle können diesen Raum finden',
    public_announceDescription: 'Alle können diesen Raum finden, aber nur Admins können darin posten',
    restrictedDescription: 'Personen in Ihrem Arbeitsbereich können diesen Raum finden',
    visibilityOptions: {
        private: 'Privat',
        public: 'Öffentlich',
        public_announce: 'Öffentliche Ankündigungen',
        restricted: 'Arbeitsbereich',
    },
} satisfies TranslationTable['newRoomPage'];
