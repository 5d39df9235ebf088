/*
 * German texts for the notice that an account could not be locked, with a way to reach support.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: 'Chatten Sie mit Valetor',
    failedToLockAccount: 'Konto konnte nicht gesperrt werden',
    failedToLockAccountDescription: 'Wir konnten Ihr Konto nicht sperren. Bitte chatten Sie mit Valetor, um das Problem zu lösen.',
} satisfies TranslationTable['failedToLockAccountPage'];
