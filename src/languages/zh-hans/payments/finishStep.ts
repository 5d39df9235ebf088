/*
 * Closes the bank setup in Simplified Chinese, announcing a review and urging the user to enable
 * two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: '启用双重身份验证（2FA）以防范欺诈',
    iHaveA: '我有疑问',
    letsFinish: '让我们在聊天中完成！',
    secure: '保护您的账户',
    thanksFor: '感谢您提供这些信息。专属客服将进行审核，如需补充材料，我们会再与您联系。在此期间如有疑问，欢迎随时联系我们。',
    weTake: '我们非常重视您的安全。请立即设置双重身份验证，为账户增添一层保护。',
} satisfies TranslationTable['finishStep'];
