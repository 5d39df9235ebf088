/*
 * Italian texts for the time zone setting and for detecting the location automatically.
 */
import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: 'Rileva automaticamente la tua posizione',
    isShownOnProfile: 'Il tuo fuso orario compare sul tuo profilo.',
    timezone: 'Fuso orario',
} satisfies TranslationTable['timezonePage'];
