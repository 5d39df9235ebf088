/*
 * Supplies a Polish phrase that a user's name can follow.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: 'jako sidekar użytkownika',
} satisfies TranslationTable['reportAction'];
