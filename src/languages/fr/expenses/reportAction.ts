/*
 * Holds a French fragment that ends in "pour" and needs a name after it.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: 'en tant que Sidekar pour',
} satisfies TranslationTable['reportAction'];
