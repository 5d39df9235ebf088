/*
 * Holds the Japanese test-drive label for an empty search view.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: '試してみる',
} satisfies TranslationTable['emptySearchView'];
