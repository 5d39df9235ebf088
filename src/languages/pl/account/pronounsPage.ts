import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: 'Zaimki są widoczne w Twoim profilu.',
    placeholderText: 'Wyszukaj, aby zobaczyć opcje',
    pronouns: 'Zaimki',
} satisfies TranslationTable['pronounsPage'];
