/*
 * Japanese notices for an unconfirmed email address or phone number, each offering a resend.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated: 'このメールアドレスは未確認です。ボタンをクリックすると、確認リンクをメールで再送信します。',
    numberHasNotBeenValidated: 'この電話番号は未確認です。ボタンをクリックすると、確認リンクをSMSで再送信します。',
} satisfies TranslationTable['loginField'];
