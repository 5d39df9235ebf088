/*
 * German texts for the profile screen: picture, pronouns, time zone, email address and online
 * state. Two groups divide the data by who sees it: publicSection says that it is visible to
 * everyone, privateSection that it serves travel and payments and never appears in the public
 * profile.
 */
import type {TranslationTable} from '@src/languages/types';

export const profilePage = {
    avatarUploadFailureMessage: 'Beim Hochladen des Avatars ist ein Fehler aufgetreten. Bitte versuche es erneut.',
    changePicture: 'Bild ändern',
    emailAddress: 'E-Mail-Adresse',
    invalidFileMessage: 'Ungültige Datei. Bitte versuchen Sie es mit einem anderen Bild.',
    offline: 'Offline',
    online: 'Online',
    preferredPronouns: 'Bevorzugte Pronomen',
    privateSection: {
        subtitle: 'Diese Angaben werden für Reisen und Zahlungen verwendet. Sie erscheinen nie in Ihrem öffentlichen Profil.',
        title: 'Privat',
    },
    profile: 'Profil',
    profileAvatar: 'Profil-Avatar',
    publicSection: {
        subtitle: 'Diese Angaben erscheinen in Ihrem öffentlichen Profil und sind für alle sichtbar.',
        title: 'Öffentlich',
    },
    selectYourPronouns: 'Wählen Sie Ihre Pronomen aus',
    selfSelectYourPronoun: 'Geben Sie Ihr Pronomen selbst an',
    setMyTimezoneAutomatically: 'Meine Zeitzone automatisch festlegen',
    syncing: 'Synchronisieren',
    timezone: 'Zeitzone',
} satisfies TranslationTable['profilePage'];
