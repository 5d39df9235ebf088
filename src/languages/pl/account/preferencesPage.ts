/*
 * Polish texts for the app preferences, covering sounds and news about features, plus a separate
 * section for settings that help with debugging in a test environment.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: 'Preferencje aplikacji',
    },
    muteAllSounds: 'Wycisz wszystkie dźwięki Tallivo',
    receiveRelevantFeatureUpdatesAndTallivoNews: 'Otrzymuj informacje o nowych funkcjach i aktualności Tallivo',
    testSection: {
        subtitle: 'Ustawienia pomocne w debugowaniu i testowaniu aplikacji w środowisku testowym.',
        title: 'Preferencje testowe',
    },
} satisfies TranslationTable['preferencesPage'];
