/*
 * Supplies the Dutch confirmation shown after a password has been changed.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: 'Alles is geregeld. Bewaar je nieuwe wachtwoord goed.',
    passwordUpdated: 'Wachtwoord bijgewerkt!',
} satisfies TranslationTable['passwordConfirmationScreen'];
