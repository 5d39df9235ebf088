/*
 * Dutch labels for showing the time zone on a profile and deriving it from location.
 */
import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: 'Uw locatie automatisch bepalen',
    isShownOnProfile: 'Je tijdzone staat op je profiel.',
    timezone: 'Tijdzone',
} satisfies TranslationTable['timezonePage'];
