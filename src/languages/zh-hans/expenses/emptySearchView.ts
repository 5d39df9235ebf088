/*
 * A single Chinese label that offers a trial from an empty search.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: '试用',
} satisfies TranslationTable['emptySearchView'];
