/*
 * Supplies the Italian welcome texts for users who come from the classic version.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The subtitle ends in a colon because it introduces the feature texts, so they need to be
 * displayed after it.
 */
export const migratedUserWelcomeModal = {
    confirmText: 'Iniziamo!',
    features: {
        chat: 'Chatta su qualsiasi spesa per chiarire subito i dubbi',
        search: 'Ricerca più potente su mobile, web e desktop',
        valetor: "L'IA di Valetor integrata per automatizzare le tue spese",
    },
    helpText: 'Prova la demo di 2 minuti',
    subtitle: "C'è tutto ciò che ami della versione classica, con tanti miglioramenti per semplificarti ancora di più la vita:",
    title: 'Benvenuto in New Tallivo!',
} satisfies TranslationTable['migratedUserWelcomeModal'];
