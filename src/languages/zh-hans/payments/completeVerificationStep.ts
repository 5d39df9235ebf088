/*
 * Words the final declarations for a business bank account in Simplified Chinese; the accuracy and
 * authorisation statements each have a matching Error entry.
 */
import type {TranslationTable} from '@src/languages/types';

export const completeVerificationStep = {
    certifyTrueAndAccurate: '我保证所提供的信息真实准确',
    certifyTrueAndAccurateError: '请确认信息真实准确。',
    completeVerification: '完成验证',
    confirmAgreements: '请确认以下协议。',
    isAuthorizedToUseBankAccount: '我已获授权将此企业银行账户用于业务支出',
    isAuthorizedToUseBankAccountError: '您必须是有权操作企业银行账户的负责人。',
    termsAndConditions: '条款和条件',
} satisfies TranslationTable['completeVerificationStep'];
