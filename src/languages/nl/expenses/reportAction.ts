/*
 * Supplies the Dutch phrase "als sidekar voor", which needs a name after it.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: 'als sidekar voor',
} satisfies TranslationTable['reportAction'];
