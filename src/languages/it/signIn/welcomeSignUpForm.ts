/*
 * Gives the Italian label for joining at sign-up.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: 'Iscriviti',
} satisfies TranslationTable['welcomeSignUpForm'];
