/*
 * Holds the German test drive invitation for an empty search view.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: 'Machen Sie eine Probefahrt',
} satisfies TranslationTable['emptySearchView'];
