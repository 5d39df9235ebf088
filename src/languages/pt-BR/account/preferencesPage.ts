/*
 * Labels the preferences screen, with app settings such as sounds and news kept apart from a test
 * section for debugging in staging.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: 'Preferências do aplicativo',
    },
    muteAllSounds: 'Silenciar todos os sons do Tallivo',
    receiveRelevantFeatureUpdatesAndTallivoNews: 'Receber novidades sobre recursos e notícias do Tallivo',
    testSection: {
        subtitle: 'Configurações para depurar e testar o aplicativo em staging.',
        title: 'Preferências de teste',
    },
} satisfies TranslationTable['preferencesPage'];
