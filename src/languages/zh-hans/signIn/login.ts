/*
 * Chinese headline and supporting line for the login screen.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: '收据、报告、卡片及相关聊天，尽在一页。',
        header: '每笔费用，聊聊就清楚',
    },
} satisfies TranslationTable['login'];
