/*
 * Gives the German label „Beitreten“ for joining from the welcome sign-up form.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: 'Beitreten',
} satisfies TranslationTable['welcomeSignUpForm'];
