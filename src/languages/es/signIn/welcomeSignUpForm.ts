/*
 * Spanish label for the button that joins as a new user.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: 'Unirse',
} satisfies TranslationTable['welcomeSignUpForm'];
