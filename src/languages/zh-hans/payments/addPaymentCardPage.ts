/*
 * Labels the payment card form in Simplified Chinese, with failure messages under error. Here the
 * top-level expirationDate shows a slash, so month 03 of year 30 reads 03/30; the entry of the
 * same name under error is a message.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPaymentCardPage = {
    addAPaymentCard: '添加支付卡',
    billingAddress: '账单地址',
    cvv: 'CVV',
    error: {
        addressCity: '请输入城市名称',
        addressState: '请选择一个州',
        addressStreet: '请输入有效的账单地址，不能是邮政信箱',
        addressZipCode: '请输入有效的邮政编码',
        expirationDate: '请选择有效的到期日期',
        genericFailureMessage: '添加您的卡时发生错误。请重试。',
        invalidName: '姓名只能包含字母',
        password: '请输入您的Tallivo密码',
        paymentCardNumber: '请输入有效的卡号',
        securityCode: '请输入有效的安全代码',
    },
    expiration: '到期日期',
    expirationDate: 'MM/YY',
    growlMessageOnSave: '您的支付卡已成功添加',
    nameOnCard: '持卡人姓名',
    paymentCardNumber: '卡号',
    tallivoPassword: 'Tallivo密码',
} satisfies TranslationTable['addPaymentCardPage'];
