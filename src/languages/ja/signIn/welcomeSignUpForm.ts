/*
 * Japanese label for the button that joins.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: '参加',
} satisfies TranslationTable['welcomeSignUpForm'];
