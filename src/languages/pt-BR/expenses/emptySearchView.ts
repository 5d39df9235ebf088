/*
 * Supplies the Portuguese invitation to take a test drive.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: 'Faça um test drive',
} satisfies TranslationTable['emptySearchView'];
