import CONST from '@src/constants/CONST';
import {MAIL_DOMAIN, PUBLIC_SITE} from '@src/constants/hosts';

/** Numbers, addresses and examples that texts of every language mention. A deployment of its own changes them here. */
export const PAYMENTS_LICENSE_NUMBER = '0000000';
export const PAYMENTS_PHONE_NUMBER = '+1 500 555 0100';
export const RECEIPT_SHORT_CODE = CONST.SMS.RECEIPTS_PHONE_NUMBER;
export const PAYMENT_PROVIDER_TERMS_URL = `${PUBLIC_SITE}/payment-provider/terms`;
export const PAYMENT_PROVIDER_PRIVACY_URL = `${PUBLIC_SITE}/payment-provider/privacy`;
export const EXAMPLE_ALIAS = `expenses@${MAIL_DOMAIN}`;
export const EXAMPLE_WORK_EMAIL = 'alex@company.example';
export const EXAMPLE_PERSONAL_EMAIL = 'alex@mail.example';
export {MAIL_DOMAIN};
