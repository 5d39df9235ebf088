/*
 * Labels for the dark and light themes and for following the device setting.
 */
import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: '在下方选择主题，或与设备设置同步。',
    theme: '主题',
    themes: {
        dark: {
            label: '深色',
        },
        light: {
            label: '浅色',
        },
        system: {
            label: '使用设备设置',
        },
    },
} satisfies TranslationTable['themePage'];
