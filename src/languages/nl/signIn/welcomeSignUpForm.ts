/*
 * Dutch label with which a new user joins.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: 'Deelnemen',
} satisfies TranslationTable['welcomeSignUpForm'];
