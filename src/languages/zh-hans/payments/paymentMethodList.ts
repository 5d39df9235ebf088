/*
 * Labels saved payment methods in Simplified Chinese.
 */
import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: '尾号',
    addFirstPaymentMethod: '添加支付方式，即可直接在应用中收付款。',
    addNewBankAccount: '添加新银行账户',
    addNewDebitCard: '添加新借记卡',
    addPaymentMethod: '添加支付方式',
    // Inserts the digits as given, without shortening them: 1234 gives 银行账户 • 1234.
    bankAccountLastFour: ({lastFour}) => `银行账户 • ${lastFour}`,
    cardLastFour: '卡片尾号',
    defaultPaymentMethod: '默认',
} satisfies TranslationTable['paymentMethodList'];
