/*
 * Provides the Italian text for creating a room: name and workspace prompts, name errors and
 * visibility choices.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Each key in visibilityOptions has a matching Description entry one level up, for example
 * public_announce and public_announceDescription. A visibility added to one place needs its
 * counterpart in the other.
 */
export const newRoomPage = {
    createRoom: 'Crea stanza',
    groupName: 'Nome del gruppo',
    pleaseEnterRoomName: 'Inserisci un nome per la stanza',
    pleaseSelectWorkspace: 'Seleziona uno spazio di lavoro',
    roomAlreadyExistsError: 'Esiste già una stanza con questo nome',
    roomName: 'Nome della stanza',
    roomNameInvalidError: 'I nomi delle stanze possono contenere solo lettere minuscole, numeri e trattini',
    // The reserved name opens the sentence exactly as passed, including any prefix it carries.
    roomNameReservedError: ({reservedName}) =>
        `${reservedName} è una stanza predefinita di tutti gli spazi di lavoro. Scegli un altro nome.`,
    social: 'social',
    visibility: 'Visibilità',
    privateDescription: 'Le persone invitate possono trovare questa stanza',
    publicDescription: 'Chiunque può trovare questa stanza',
    public_announceDescription: 'Chiunque può trovare questa stanza, ma solo gli amministratori possono scrivere',
    restrictedDescription: 'Le persone del tuo spazio di lavoro possono trovare questa stanza',
    visibilityOptions: {
        private: 'Privata',
        public: 'Pubblica',
        public_announce: 'Annunci pubblici',
        restricted: 'Spazio di lavoro',
    },
} satisfies TranslationTable['newRoomPage'];
