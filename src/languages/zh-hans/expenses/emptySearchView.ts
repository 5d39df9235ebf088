import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: '试驾',
} satisfies TranslationTable['emptySearchView'];
