import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    defaultReportName: ({displayName}) => `Czat grupowy ${displayName}`,
    lastMemberTitle: 'Uwaga!',
    lastMemberWarning:
        'Jesteś tu ostatnią osobą, więc po Twoim wyjściu nikt nie będzie miał dostępu do tego czatu. Czy na pewno chcesz go opuścić?',
} satisfies TranslationTable['groupChat'];
