/*
 * Chinese wording for choosing the authorised payer and the account paid from.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: '管理员',
    genericErrorMessage: '授权付款人无法更改。请再试一次。',
    payer: '付款人',
    paymentAccount: '付款账户',
    title: '授权付款人',
} satisfies TranslationTable['workflowsPayerPage'];
