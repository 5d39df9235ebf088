/*
 * Supplies the Italian phrase that introduces whom a sidekar acts for.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: 'come sidekar di',
} satisfies TranslationTable['reportAction'];
