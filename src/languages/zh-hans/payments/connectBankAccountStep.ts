/*
 * Guides bank account validation in Simplified Chinese: three small transactions arrive within 1-2
 * business days, and the user enters each amount, such as 1.51. Repeated wrong attempts disable
 * validation.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectBankAccountStep = {
    description: '我们将在1-2个工作日内向您的银行账户发起三（3）笔小额交易，付款方名称类似“Tallivo, Inc. Validation”。',
    descriptionCTA: '请在下面的字段中输入每笔交易金额。示例：1.51。',
    enable2FAText: '我们非常重视您的安全。请立即设置双重身份验证，为账户增添一层保护。',
    enable2FATitle: '启用双重身份验证（2FA），防范欺诈',
    letsChatText: '即将完成！还有最后几项信息需要您在聊天中协助核实。准备好了吗？',
    maxAttemptsReached: '由于多次尝试错误，此银行账户的验证已被禁用。',
    secureYourAccount: '保护您的账户',
    validateButtonText: '验证',
    validateYourBankAccount: '验证您的银行账户',
    validationInputLabel: '交易',
} satisfies TranslationTable['connectBankAccountStep'];
