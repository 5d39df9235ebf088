/*
 * Security options, with the advice to turn on two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: '返回安全页面',
    subtitle: '启用双重身份验证，保障账户安全。',
    title: '安全选项',
} satisfies TranslationTable['securityPage'];
