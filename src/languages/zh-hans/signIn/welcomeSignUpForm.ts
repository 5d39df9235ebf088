/*
 * Holds the Chinese label of the button for joining.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeSignUpForm = {
    join: '加入',
} satisfies TranslationTable['welcomeSignUpForm'];
