/*
 * Holds the Spanish phrase that introduces whom someone acts for.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: 'como sidekaro de',
} satisfies TranslationTable['reportAction'];
