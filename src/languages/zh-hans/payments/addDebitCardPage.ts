/*
 * Labels the debit card form in Simplified Chinese and groups its failure messages under error.
 * The top-level expirationDate is the input format, not a message: month 03 of year 30 is typed
 * 0330, without a slash.
 */
import type {TranslationTable} from '@src/languages/types';

export const addDebitCardPage = {
    addADebitCard: '添加借记卡',
    billingAddress: '账单地址',
    cvv: 'CVV',
    debitCardNumber: '借记卡号',
    error: {
        addressCity: '请输入城市名称',
        addressState: '请选择一个州',
        addressStreet: '请输入一个有效的账单地址，不能是邮政信箱。',
        addressZipCode: '请输入有效的邮政编码',
        debitCardNumber: '请输入有效的借记卡号',
        expirationDate: '请选择一个有效的到期日期',
        genericFailureMessage: '添加您的卡时发生错误。请重试。',
        invalidName: '名称只能包含字母',
        password: '请输入您的Tallivo密码',
        securityCode: '请输入有效的安全代码',
    },
    expiration: '到期日期',
    expirationDate: 'MMYY',
    growlMessageOnSave: '您的借记卡已成功添加',
    nameOnCard: '持卡人姓名',
    tallivoPassword: 'Tallivo密码',
} satisfies TranslationTable['addDebitCardPage'];
