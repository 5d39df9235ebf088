/*
 * Gives the Italian confirmation that a password was updated, with advice to keep it secure.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: 'È tutto pronto. Conserva al sicuro la nuova password.',
    passwordUpdated: 'Password aggiornata!',
} satisfies TranslationTable['passwordConfirmationScreen'];
