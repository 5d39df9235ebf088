/*
 * Dutch texts for the profile page, including online status, avatar errors, pronouns and time
 * zone.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * publicSection and privateSection make opposite promises about who can see the details below
 * them, so a field moved from one section to the other in the view changes what its member is
 * told.
 */
export const profilePage = {
    avatarUploadFailureMessage: 'Er is een fout opgetreden bij het uploaden van de avatar. Probeer het opnieuw.',
    changePicture: 'Foto wijzigen',
    emailAddress: 'E-mailadres',
    invalidFileMessage: 'Ongeldig bestand. Probeer een andere afbeelding.',
    offline: 'Offline',
    online: 'Online',
    preferredPronouns: 'Gewenste voornaamwoorden',
    privateSection: {
        subtitle: 'Deze gegevens worden gebruikt voor reizen en betalingen. Ze staan nooit op je openbare profiel.',
        title: 'Privé',
    },
    profile: 'Profiel',
    profileAvatar: 'Profielavatar',
    publicSection: {
        subtitle: 'Deze gegevens staan op je openbare profiel. Iedereen kan ze zien.',
        title: 'Openbaar',
    },
    selectYourPronouns: 'Selecteer je voornaamwoorden',
    selfSelectYourPronoun: 'Kies zelf je voornaamwoord',
    setMyTimezoneAutomatically: 'Mijn tijdzone automatisch instellen',
    syncing: 'Synchroniseren',
    timezone: 'Tijdzone',
} satisfies TranslationTable['profilePage'];
