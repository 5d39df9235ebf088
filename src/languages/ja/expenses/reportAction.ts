/*
 * Holds the Japanese phrase that marks an action as done in the Sidekar role.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: 'のSidekarとして',
} satisfies TranslationTable['reportAction'];
