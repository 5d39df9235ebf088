/*
 * Japanese legal lines for the sign-in page.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    // Company name, licence number and link all come from shared constants, so the legal details
    // are not retyped in each translation.
    license: () =>
        `<muted-text-xs>送金サービスは、${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} (NMLS ID:${PAYMENTS_LICENSE_NUMBER})がその<a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">ライセンス</a>に基づいて提供しています。</muted-text-xs>`,
    terms: () =>
        `<muted-text-xs>ログインすると、<a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">利用規約</a>と<a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">プライバシー</a>ポリシーに同意したものとみなされます。</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
