/*
 * Supplies the Dutch invitation to take a test drive.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: 'Neem een proefrit',
} satisfies TranslationTable['emptySearchView'];
