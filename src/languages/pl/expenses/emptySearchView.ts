import type {TranslationTable} from '@src/languages/types';

export const emptySearchView = {
    takeATestDrive: 'Wybierz się na jazdę próbną',
} satisfies TranslationTable['emptySearchView'];
