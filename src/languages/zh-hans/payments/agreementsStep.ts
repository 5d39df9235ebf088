/*
 * Words the business bank account agreements in Simplified Chinese, with an error for each kind of
 * consent.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const agreementsStep = {
    accept: '接受并添加银行账户',
    agreements: '协议',
    error: {
        authorized: '您必须是有权操作企业银行账户的负责人。',
        certify: '请确认信息真实准确。',
        consent: '请同意隐私声明',
    },
    // The Accessibility entry below repeats this sentence without the link markup, so the two must
    // be reworded together.
    iAcceptTheTermsAndConditions: () => `我接受<a href="${PAYMENT_PROVIDER_TERMS_URL}">条款和条件</a>。`,
    iAcceptTheTermsAndConditionsAccessibility: '我接受条款和条件。',
    iAmAuthorized: '我已获授权将该企业银行账户用于业务支出。',
    iCertify: '我保证所提供的信息真实准确。',
    // Follows the same pairing, with the privacy URL read from a shared constant.
    iConsentToThePrivacyNotice: () => `我同意<a href="${PAYMENT_PROVIDER_PRIVACY_URL}">隐私声明</a>。`,
    iConsentToThePrivacyNoticeAccessibility: '我同意隐私声明。',
    pleaseConfirm: '请确认以下协议',
    regulationRequiresUs: '法规要求我们核实持有企业25%以上股份的每位个人的身份。',
} satisfies TranslationTable['agreementsStep'];
