/*
 * French label for joining from the sign-up form.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: 'Rejoindre',
} satisfies TranslationTable['welcomeSignUpForm'];
