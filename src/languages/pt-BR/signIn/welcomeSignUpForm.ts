/*
 * Holds the single button label for joining with a new account.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: 'Participar',
} satisfies TranslationTable['welcomeSignUpForm'];
