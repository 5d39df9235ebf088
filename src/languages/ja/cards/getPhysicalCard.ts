/*
 * Supplies the Japanese texts for ordering a physical card, from legal name, phone number and
 * shipping address to the final check and the shipping button. The delivery estimate of two to
 * three business days is part of the fixed text.
 */
import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: '住所',
    addressMessage: '配送先住所を入力してください。',
    city: '市区町村',
    confirmMessage: '以下の内容を確認してください。',
    country: '国',
    estimatedDeliveryMessage: '物理カードは2～3営業日で届きます。',
    getPhysicalCard: '物理カードを申し込む',
    header: '物理カードを申し込む',
    legalFirstName: '法的な名前',
    legalLastName: '法的な姓',
    legalName: '法的氏名',
    nameMessage: 'カードに記載される氏名を入力してください。',
    next: '次へ',
    phoneMessage: '電話番号を入力してください。',
    phoneNumber: '電話番号',
    shipCard: 'カードを発送',
    state: '州',
    streetAddress: '番地',
    zipPostcode: '郵便番号',
} satisfies TranslationTable['getPhysicalCard'];
