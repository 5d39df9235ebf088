/*
 * Chinese legal lines for the sign-in page, naming the money transfer licence and linking the
 * terms and privacy pages. Names, numbers and links are interpolated from shared constants, so a
 * translation edit should leave the placeholders and tags alone.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_LICENSE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsOfUse = {
    license: () =>
        `<muted-text-xs>资金转账服务由${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS}（NMLS ID：${PAYMENTS_LICENSE_NUMBER}）依据其<a href="${CONST.OLD_DECK_PUBLIC_URLS.LICENSES_URL}">许可</a>提供。</muted-text-xs>`,
    terms: () =>
        `<muted-text-xs>登录后，即表示您同意<a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">服务条款</a>和<a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">隐私条款</a>。</muted-text-xs>`,
} satisfies TranslationTable['termsOfUse'];
