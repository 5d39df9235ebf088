/*
 * Holds the French title, search placeholder and profile visibility note for choosing pronouns.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: 'Vos pronoms apparaissent sur votre profil.',
    placeholderText: 'Recherchez pour voir les options',
    pronouns: 'Pronoms',
} satisfies TranslationTable['pronounsPage'];
