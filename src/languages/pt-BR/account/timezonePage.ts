/*
 * Labels the timezone page, including automatic location detection and the note that the timezone
 * is visible on the profile.
 */
import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: 'Detectar sua localização automaticamente',
    isShownOnProfile: 'Seu fuso horário aparece no seu perfil.',
    timezone: 'Fuso horário',
} satisfies TranslationTable['timezonePage'];
