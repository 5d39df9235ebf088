/*
 * Chinese wait message while the company login page opens.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: '正在启动单点登录...',
    oneMoment: '请稍候，正在前往贵公司的登录页面。',
} satisfies TranslationTable['samlSignIn'];
