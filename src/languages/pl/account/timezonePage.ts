import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: 'Automatycznie określaj lokalizację',
    isShownOnProfile: 'Strefa czasowa jest widoczna w Twoim profilu.',
    timezone: 'Strefa czasowa',
} satisfies TranslationTable['timezonePage'];
