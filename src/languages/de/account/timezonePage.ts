/*
 * German texts for the time zone setting, including the notice that the zone appears on the
 * profile.
 */
import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: 'Standort automatisch ermitteln',
    isShownOnProfile: 'Ihre Zeitzone wird in Ihrem Profil angezeigt.',
    timezone: 'Zeitzone',
} satisfies TranslationTable['timezonePage'];
