/*
 * Holds the Polish texts of the room creation form: labels, name errors, and the wording for each
 * visibility. Every key in visibilityOptions has a counterpart with the suffix Description, such
 * as public_announce and public_announceDescription, which explains who can find the room.
 */
import type {TranslationTable} from '@src/languages/types';

export const newRoomPage = {
    createRoom: 'Utwórz pokój',
    groupName: 'Nazwa grupy',
    pleaseEnterRoomName: 'Wprowadź nazwę pokoju',
    pleaseSelectWorkspace: 'Wybierz przestrzeń roboczą',
    roomAlreadyExistsError: 'Pokój o tej nazwie już istnieje',
    roomName: 'Nazwa pokoju',
    roomNameInvalidError: 'Nazwa pokoju może zawierać tylko małe litery, cyfry i łączniki',
    // The reserved name opens the sentence unchanged, so reservedName "#admins" gives "#admins to
    // domyślny pokój w każdej przestrzeni roboczej."
    roomNameReservedError: ({reservedName}) => `${reservedName} to domyślny pokój w każdej przestrzeni roboczej. Wybierz inną nazwę.`,
    social: 'towarzyski',
    visibility: 'Widoczność',
    privateDescription: 'Ten pokój mogą znaleźć osoby do niego zaproszone',
    publicDescription: 'Każdy może znaleźć ten pokój',
    public_announceDescription: 'Każdy może znaleźć ten pokój, ale pisać mogą w nim tylko administratorzy',
    restrictedDescription: 'Ten pokój mogą znaleźć osoby z Twojej przestrzeni roboczej',
    visibilityOptions: {
        private: 'Prywatny',
        public: 'Publiczny',
        public_announce: 'Publiczne ogłoszenia',
        restricted: 'Przestrzeń robocza',
    },
} satisfies TranslationTable['newRoomPage'];
