/*
 * Holds the Brazilian Portuguese wording for the `reportAction` section of the translations.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportAction = {
    asSidekar: 'como sidekar de',
} satisfies TranslationTable['reportAction'];
