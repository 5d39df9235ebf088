/*
 * Supplies the fixed Simplified Chinese texts for sending invoices and collecting their payments.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The balance subtitle promises automatic transfer only if a bank account has been added; keep
 * that condition when rewording.
 */
export const invoices = {
    bankAccounts: '银行账户',
    bankAccountsSubtitle: '添加银行账户以支付和收取发票款项。',
    companyName: '公司名称',
    companyWebsite: '公司网站',
    invoiceBalance: '发票余额',
    invoiceBalanceSubtitle: '这是您通过收取发票付款获得的当前余额。如果您已添加银行账户，它将自动转入您的银行账户。',
    invoicingDetails: '发票详情',
    invoicingDetailsDescription: '这些信息将显示在您的发票上。',
    paymentMethods: {
        business: '企业',
        chooseInvoiceMethod: '请在下方选择支付方式：',
        payingAsBusiness: '以企业身份付款',
        payingAsIndividual: '以个人身份付款',
        personal: '个人',
    },
    sendFrom: '发送方',
    sendInvoice: '发送发票',
} satisfies TranslationTable['workspace']['invoices'];
