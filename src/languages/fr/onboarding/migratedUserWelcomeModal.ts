/*
 * Provides the French wording of the welcome modal for migrated users, as plain strings checked
 * against the translation table type.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The no-break space before the subtitle's colon keeps a line wrap from stranding the colon.
 */
export const migratedUserWelcomeModal = {
    confirmText: "C'est parti !",
    features: {
        chat: "Discutez de n'importe quelle dépense pour régler vite les questions",
        search: 'Une recherche plus puissante sur mobile, sur le web et sur ordinateur',
        valetor: 'IA Valetor intégrée pour aider à automatiser vos dépenses',
    },
    helpText: 'Essayer la démo de 2 min',
    subtitle:
        'Tout ce que vous aimez dans notre version classique, avec de nombreuses améliorations pour vous simplifier encore la vie\u00A0:',
    title: 'Bienvenue sur New Tallivo !',
} satisfies TranslationTable['migratedUserWelcomeModal'];
