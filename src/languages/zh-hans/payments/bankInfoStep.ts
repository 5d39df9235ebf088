/*
 * Labels the business bank details and their final check in Simplified Chinese, including the
 * authorised signer's name.
 */
import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: '授权签署人的全名',
    accountNumber: '账号',
    letsDoubleCheck: '请再核对一遍，确保信息无误。',
    thisBankAccount: '此银行账户将用于您工作区的业务付款',
    whatAreYour: '请填写您的企业银行账户信息',
} satisfies TranslationTable['bankInfoStep'];
