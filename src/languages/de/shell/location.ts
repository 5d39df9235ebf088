/*
 * German text for finding the user's position. After permissionDenied, the fragments please,
 * allowPermission and tryAgain form one sentence in that order, which is why two of them start in
 * lower case.
 */
import type {TranslationTable} from '@src/languages/types';

export const location = {
    allowPermission: 'erlauben Sie den Standortzugriff in den Einstellungen',
    notFound: 'Wir konnten Ihren Standort nicht ermitteln. Bitte versuchen Sie es erneut oder geben Sie eine Adresse manuell ein.',
    permissionDenied: 'Sie haben den Zugriff auf Ihren Standort offenbar verweigert.',
    please: 'Bitte',
    tryAgain: 'und versuchen Sie es erneut.',
    useCurrent: 'Aktuellen Standort verwenden',
} satisfies TranslationTable['location'];
