/*
 * Japanese wording for validating a bank account through small transactions: three are sent within
 * one to two business days, and the user types in each amount, such as 1.51. Too many wrong
 * entries disable validation for that account.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectBankAccountStep = {
    description: '1～2営業日以内に、「Tallivo, Inc. Validation」などの名義で、銀行口座に少額の取引を3件送信します。',
    descriptionCTA: '各取引の金額を以下に入力してください。例: 1.51',
    enable2FAText: '私たちはセキュリティを重視しています。今すぐ2FAを設定して、アカウントの保護を強化してください。',
    enable2FATitle: '二要素認証（2FA）を有効にして詐欺を防ぎましょう',
    letsChatText: 'あと少しです！最後にいくつかの情報をチャットで確認させてください。よろしいですか？',
    maxAttemptsReached: '入力ミスが上限に達したため、この銀行口座の検証は無効になりました。',
    secureYourAccount: 'アカウントを保護する',
    validateButtonText: '検証する',
    validateYourBankAccount: '銀行口座を確認してください',
    validationInputLabel: '取引',
} satisfies TranslationTable['connectBankAccountStep'];
