/*
 * Japanese labels for listing payment methods and adding new ones.
 */
import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: '末尾',
    addFirstPaymentMethod: '支払い方法を追加すると、アプリ内で直接送金や受け取りができます。',
    addNewBankAccount: '新しい銀行口座を追加',
    addNewDebitCard: '新しいデビットカードを追加',
    addPaymentMethod: '支払い方法を追加',
    // The value is inserted unchanged, so pass only the final digits: '1234' gives '銀行口座 • 1234'.
    bankAccountLastFour: ({lastFour}) => `銀行口座 • ${lastFour}`,
    cardLastFour: 'カード番号の末尾',
    defaultPaymentMethod: 'デフォルト',
} satisfies TranslationTable['paymentMethodList'];
