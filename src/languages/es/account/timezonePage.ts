/*
 * Provides the Spanish texts for the time zone setting, including automatic location detection.
 */
import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: 'Detectar tu ubicación automáticamente',
    isShownOnProfile: 'Tu zona horaria se muestra en tu perfil.',
    timezone: 'Zona horaria',
} satisfies TranslationTable['timezonePage'];
