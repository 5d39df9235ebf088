/*
 * Gives the Italian texts for the profile page, including connection states, picture errors and
 * time zone settings. Public and private details have separate groups, each with a title and a
 * subtitle saying who can see the data. The private subtitle also appears word for word in the
 * private personal details texts, so change both together.
 */
import type {TranslationTable} from '@src/languages/types';

export const profilePage = {
    avatarUploadFailureMessage: "Si è verificato un errore durante il caricamento dell'avatar. Riprova.",
    changePicture: 'Cambia immagine',
    emailAddress: 'Indirizzo email',
    invalidFileMessage: "File non valido. Prova con un'altra immagine.",
    offline: 'Offline',
    online: 'Online',
    preferredPronouns: 'Pronomi preferiti',
    privateSection: {
        subtitle: 'Questi dati servono per viaggi e pagamenti. Non compaiono mai sul tuo profilo pubblico.',
        title: 'Privato',
    },
    profile: 'Profilo',
    profileAvatar: 'Avatar del profilo',
    publicSection: {
        subtitle: 'Questi dati compaiono sul tuo profilo pubblico. Chiunque può vederli.',
        title: 'Pubblico',
    },
    selectYourPronouns: 'Seleziona i tuoi pronomi',
    selfSelectYourPronoun: 'Indica tu il tuo pronome',
    setMyTimezoneAutomatically: 'Imposta automaticamente il mio fuso orario',
    syncing: 'Sincronizzazione',
    timezone: 'Fuso orario',
} satisfies TranslationTable['profilePage'];
