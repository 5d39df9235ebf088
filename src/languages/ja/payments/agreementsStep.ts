/*
 * Japanese wording for the agreements accepted when a business bank account is added. The two
 * linked sentences each have an Accessibility twin with the same words and no markup, so edit both
 * copies together.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const agreementsStep = {
    accept: '同意して銀行口座を追加',
    agreements: '契約書',
    error: {
        authorized: 'ビジネス用銀行口座を操作する権限を持つ管理責任者である必要があります',
        certify: '情報が真実かつ正確であることを証明してください',
        consent: 'プライバシー通知に同意してください',
    },
    // This is a function although it takes no arguments, so callers must invoke it to get the
    // string.
    iAcceptTheTermsAndConditions: () => `<a href="${PAYMENT_PROVIDER_TERMS_URL}">利用規約</a>に同意します。`,
    iAcceptTheTermsAndConditionsAccessibility: '利用規約に同意します。',
    iAmAuthorized: '私は事業の支出にこのビジネス用銀行口座を使用する権限を持っています。',
    iCertify: '提供した情報が真実かつ正確であることを証明します。',
    // Links to the privacy constant, not the terms one used above.
    iConsentToThePrivacyNotice: () => `<a href="${PAYMENT_PROVIDER_PRIVACY_URL}">プライバシーポリシー</a>に同意します。`,
    iConsentToThePrivacyNoticeAccessibility: 'プライバシーポリシーに同意します。',
    pleaseConfirm: '以下の契約内容を確認してください',
    regulationRequiresUs: '規制により、事業の25%超を所有するすべての個人の本人確認が必要です。',
} satisfies TranslationTable['agreementsStep'];
