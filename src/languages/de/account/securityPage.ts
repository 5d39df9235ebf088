/*
 * German texts for the security options, including the advice to turn on two-factor
 * authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: 'Zurück zur Sicherheitsseite',
    subtitle: 'Aktivieren Sie die Zwei-Faktor-Authentifizierung, um Ihr Konto zu schützen.',
    title: 'Sicherheitsoptionen',
} satisfies TranslationTable['securityPage'];
