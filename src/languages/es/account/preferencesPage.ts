/*
 * Provides the Spanish texts for app preferences, such as sounds and product news, with a separate
 * section whose settings help debug and test on staging.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: 'Preferencias de la aplicación',
    },
    muteAllSounds: 'Silenciar todos los sonidos de Tallivo',
    receiveRelevantFeatureUpdatesAndTallivoNews: 'Recibir noticias sobre Tallivo y actualizaciones del producto',
    testSection: {
        subtitle: 'Ajustes para ayudar a depurar y probar la aplicación en “staging”.',
        title: 'Preferencias para tests',
    },
} satisfies TranslationTable['preferencesPage'];
