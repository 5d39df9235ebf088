/*
 * Polish message for a failed attempt to lock an account, pointing the user to a chat for help.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: 'Czat z Valetor',
    failedToLockAccount: 'Nie udało się zablokować konta',
    failedToLockAccountDescription: 'Nie udało się zablokować Twojego konta. Porozmawiaj z Valetor, aby rozwiązać ten problem.',
} satisfies TranslationTable['failedToLockAccountPage'];
