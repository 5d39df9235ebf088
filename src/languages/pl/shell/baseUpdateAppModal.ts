/*
 * Polish texts for the prompt to update the app, now or by restarting it later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: 'Dostępna jest nowa wersja tej aplikacji!',
    notificationTitle: 'Dostępna aktualizacja',
    updateApp: 'Zaktualizuj aplikację',
    updatePrompt: 'Dostępna jest nowa wersja aplikacji. Zaktualizuj ją teraz lub uruchom ponownie później, aby pobrać najnowsze zmiany.',
} satisfies TranslationTable['baseUpdateAppModal'];
