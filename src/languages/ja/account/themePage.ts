/*
 * Supplies the Japanese names of the dark and light themes and of the option that follows the
 * device setting.
 */
import type {TranslationTable} from '@src/languages/types';

export const themePage = {
    chooseThemeBelowOrSync: '以下からテーマを選択するか、デバイスの設定に合わせてください。',
    theme: 'テーマ',
    themes: {
        dark: {
            label: 'ダーク',
        },
        light: {
            label: 'ライト',
        },
        system: {
            label: 'デバイス設定を使用',
        },
    },
} satisfies TranslationTable['themePage'];
