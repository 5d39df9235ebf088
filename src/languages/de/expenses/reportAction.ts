/*
 * Holds a German phrase ending in "für", which needs a name after it.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: 'als Sidekar für',
} satisfies TranslationTable['reportAction'];
