/*
 * German text confirming that a new password has been saved.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: 'Alles erledigt. Bewahren Sie Ihr neues Passwort sicher auf.',
    passwordUpdated: 'Passwort aktualisiert!',
} satisfies TranslationTable['passwordConfirmationScreen'];
