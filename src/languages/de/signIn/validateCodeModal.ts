/*
 * Provides the German titles and descriptions for the outcomes of opening a magic code link: the
 * code to copy, an expired code, a finished sign-in, or a two-factor code still being needed.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `or` begins with a space and `requestOneHere` with a lower-case letter because both continue a
 * sentence; trimming the space would run the words together.
 */
export const validateCodeModal = {
    description: 'Geben Sie ihn dort ein, wo Sie die Anmeldung begonnen haben.',
    expiredCodeDescription: 'Fordern Sie auf dem ursprünglichen Gerät einen neuen Code an',
    expiredCodeTitle: 'Magischer Code abgelaufen',
    or: ' oder',
    requestOneHere: 'fordern Sie hier einen an',
    signInHere: 'Stattdessen hier anmelden',
    successfulSignInDescription: 'Kehren Sie zu Ihrem ursprünglichen Tab zurück, um fortzufahren.',
    successfulSignInTitle: 'Sie sind angemeldet!',
    tfaRequiredDescription: 'Bitte geben Sie den Zwei-Faktor-Authentifizierungscode dort ein, wo Sie sich anmelden möchten.',
    tfaRequiredTitle: 'Zwei-Faktor-Authentifizierung erforderlich',
    title: 'Hier ist Ihr magischer Code',
} satisfies TranslationTable['validateCodeModal'];
