/*
 * One Chinese phrase marking an action taken in the role of Sidekar.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: '以Sidekar身份代表',
} satisfies TranslationTable['reportAction'];
