/*
 * Polish confirmation shown once a password has been changed.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: 'Wszystko gotowe. Chroń swoje nowe hasło.',
    passwordUpdated: 'Hasło zmienione!',
} satisfies TranslationTable['passwordConfirmationScreen'];
