/*
 * Dutch texts for creating a chat room: field labels, input errors and visibility choices. The
 * four keys under visibilityOptions each have a matching entry ending in Description, such as
 * public_announce and public_announceDescription, so a new option needs both texts.
 */
import type {TranslationTable} from '@src/languages/types';

export const newRoomPage = {
    createRoom: 'Kamer aanmaken',
    groupName: 'Groepsnaam',
    pleaseEnterRoomName: 'Voer een kamernaam in',
    pleaseSelectWorkspace: 'Selecteer een werkruimte',
    roomAlreadyExistsError: 'Er bestaat al een kamer met deze naam',
    roomName: 'Kamernaam',
    roomNameInvalidError: 'Kamernamen mogen alleen kleine letters, cijfers en koppeltekens bevatten',
    // Separate from the "already exists" error, because a reserved name is taken in every
    // workspace.
    roomNameReservedError: ({reservedName}) => `${reservedName} is een standaardkamer in alle werkruimtes. Kies een andere naam.`,
    social: 'sociaal',
    visibility: 'Zichtbaarheid',
    privateDescription: 'Wie voor deze kamer is uitgenodigd, kan hem vinden',
    publicDescription: 'Iedereen kan deze kamer vinden',
    public_announceDescription: 'Iedereen kan deze kamer vinden, alleen beheerders kunnen er berichten plaatsen',
    restrictedDescription: 'Mensen in je werkruimte kunnen deze kamer vinden',
    visibilityOptions: {
        private: 'Privé',
        public: 'Openbaar',
        public_announce: 'Openbare mededelingen',
        restricted: 'Werkruimte',
    },
} satisfies TranslationTable['newRoomPage'];
