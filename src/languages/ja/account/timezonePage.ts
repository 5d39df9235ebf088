/*
 * Supplies the Japanese time zone label, location option and profile visibility note.
 */
import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: '現在地を自動で判定',
    isShownOnProfile: 'タイムゾーンはプロフィールに表示されます。',
    timezone: 'タイムゾーン',
} satisfies TranslationTable['timezonePage'];
