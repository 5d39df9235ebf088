/*
 * Japanese labels and validation messages for a form that adds a payment card. The error group
 * pairs messages with single inputs, plus a general one for when adding the card fails.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The key expirationDate occurs at two levels: here it is the MM/YY pattern, while under error it
 * is a full message.
 */
export const addPaymentCardPage = {
    addAPaymentCard: '支払いカードを追加',
    billingAddress: '請求先住所',
    cvv: 'CVV',
    error: {
        addressCity: '市区町村を入力してください',
        addressState: '州を選択してください',
        addressStreet: '私書箱（PO Box）以外の有効な請求先住所を入力してください',
        addressZipCode: '有効な郵便番号を入力してください',
        expirationDate: '正しい有効期限を選択してください',
        genericFailureMessage: 'カードの追加中にエラーが発生しました。もう一度お試しください。',
        invalidName: '名前に数字や記号は使用できません',
        password: 'Tallivoのパスワードを入力してください',
        paymentCardNumber: '有効なカード番号を入力してください',
        securityCode: '有効なセキュリティコードを入力してください',
    },
    expiration: '有効期限',
    expirationDate: 'MM/YY',
    growlMessageOnSave: '支払いカードを追加しました',
    nameOnCard: 'カード名義人',
    paymentCardNumber: 'カード番号',
    tallivoPassword: 'Tallivoのパスワード',
} satisfies TranslationTable['addPaymentCardPage'];
