/*
 * Supplies the French time zone label, automatic location option and profile visibility note.
 */
import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: 'Déterminer automatiquement votre emplacement',
    isShownOnProfile: 'Votre fuseau horaire apparaît sur votre profil.',
    timezone: 'Fuseau horaire',
} satisfies TranslationTable['timezonePage'];
