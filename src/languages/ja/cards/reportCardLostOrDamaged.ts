/*
 * Supplies the Japanese texts for replacing a card. The two reasons differ in what happens to the
 * current card: a damaged one keeps working until the new card is activated, while a lost or
 * stolen one is deactivated as soon as the request is made.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportCardLostOrDamaged = {
    address: '住所',
    addressError: '住所は必須です',
    cardDamaged: 'カードが破損しました',
    cardDamagedInfo: '新しいカードは2～3営業日で届きます。新しいカードを有効化するまでは、現在のカードを引き続き利用できます。',
    cardLostOrStolen: 'カードを紛失した、または盗まれました',
    cardLostOrStolenInfo: 'お申し込みと同時に、現在のカードは完全に無効化されます。新しいカードは通常、数営業日で届きます。',
    confirmAddressTitle: '新しいカードの送付先住所を確認してください。',
    deactivateCardButton: 'カードを無効化する',
    nextButtonLabel: '次へ',
    reasonError: '理由は必須です',
    reasonTitle: '新しいカードが必要な理由は何ですか？',
    screenTitle: 'カードの紛失・破損を報告',
    shipNewCardButton: '新しいカードを発送する',
    successDescription: '数営業日後にカードが届いたら、有効化してください。それまでは仮想カードを利用できます。',
    successTitle: '新しいカードを発送します！',
} satisfies TranslationTable['reportCardLostOrDamaged'];
