/*
 * Japanese texts for workspace invoicing: bank accounts, balance, sender details and payment
 * choices. They are plain strings without parameters, and the paying-as choices sit in their own
 * paymentMethods group, whose nesting must match the table type.
 */
import type {TranslationTable} from '@src/languages/types';

export const invoices = {
    bankAccounts: '銀行口座',
    bankAccountsSubtitle: '請求書の支払いや代金の受け取りに使う銀行口座を追加します。',
    companyName: '会社名',
    companyWebsite: '会社のウェブサイト',
    invoiceBalance: '請求書の残高',
    invoiceBalanceSubtitle: '回収した請求代金の現在の残高です。銀行口座を追加済みの場合は、自動的に振り込まれます。',
    invoicingDetails: '請求元の情報',
    invoicingDetailsDescription: 'この情報は請求書に記載されます。',
    paymentMethods: {
        business: 'ビジネス',
        chooseInvoiceMethod: '以下から支払い方法を選択してください:',
        payingAsBusiness: 'ビジネスとして支払う',
        payingAsIndividual: '個人として支払う',
        personal: '個人',
    },
    sendFrom: '送信元',
    sendInvoice: '請求書を送信',
} satisfies TranslationTable['workspace']['invoices'];
