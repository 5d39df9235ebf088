/*
 * Supplies the French text for the profile screen: avatar, online state, pronouns, time zone, and
 * the split between public and private details. The two section subtitles tell users who can see
 * what, so they must stay true to what is displayed. The private subtitle has the same wording as
 * privateDataMessage in privatePersonalDetails, and an edit to one usually belongs in both.
 */
import type {TranslationTable} from '@src/languages/types';

export const profilePage = {
    avatarUploadFailureMessage: "Une erreur s'est produite lors du téléchargement de l'avatar. Veuillez réessayer.",
    changePicture: 'Changer de photo',
    emailAddress: 'Adresse e-mail',
    invalidFileMessage: 'Fichier invalide. Veuillez essayer une autre image.',
    offline: 'Hors ligne',
    online: 'En ligne',
    preferredPronouns: 'Pronoms préférés',
    privateSection: {
        subtitle: 'Ces détails sont utilisés pour les voyages et les paiements. Ils ne sont jamais affichés sur votre profil public.',
        title: 'Privé',
    },
    profile: 'Profil',
    profileAvatar: 'Avatar du profil',
    publicSection: {
        subtitle: 'Ces détails sont affichés sur votre profil public. Tout le monde peut les voir.',
        title: 'Public',
    },
    selectYourPronouns: 'Sélectionnez vos pronoms',
    selfSelectYourPronoun: 'Indiquez vous-même votre pronom',
    setMyTimezoneAutomatically: 'Définir mon fuseau horaire automatiquement',
    syncing: 'Synchronisation',
    timezone: 'Fuseau horaire',
} satisfies TranslationTable['profilePage'];
