import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    updateApp: 'Zaktualizuj aplikację',
    updatePrompt: 'Dostępna jest nowa wersja aplikacji. Zaktualizuj ją teraz lub uruchom ponownie później, aby pobrać najnowsze zmiany.',
} satisfies TranslationTable['baseUpdateAppModal'];
