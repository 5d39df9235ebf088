/*
 * Polish label for the button that creates an account.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: 'Dołącz',
} satisfies TranslationTable['welcomeSignUpForm'];
