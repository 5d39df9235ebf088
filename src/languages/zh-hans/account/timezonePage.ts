/*
 * Time zone label, with the option to determine the location automatically.
 */
import type {TranslationTable} from '@src/languages/types';

export const timezonePage = {
    getLocationAutomatically: '自动确定您的位置',
    isShownOnProfile: '您的时区会显示在个人资料中。',
    timezone: '时区',
} satisfies TranslationTable['timezonePage'];
