/*
 * Holds the Brazilian Portuguese text for workspace invoicing: bank accounts, company details, the
 * invoice balance and the choice of payment method. All entries are fixed strings, with the
 * payment wording grouped in its own nested object. The satisfies clause makes a misspelled or
 * unknown key a compile error, at the nested level too.
 */
import type {TranslationTable} from '@src/languages/types';

export const invoices = {
    bankAccounts: 'Contas bancárias',
    bankAccountsSubtitle: 'Adicione uma conta bancária para pagar e receber faturas.',
    companyName: 'Nome da empresa',
    companyWebsite: 'Site da empresa',
    invoiceBalance: 'Saldo de faturas',
    invoiceBalanceSubtitle:
        'Este é seu saldo atual de faturas recebidas. Ele será transferido automaticamente para sua conta bancária, se você tiver adicionado uma.',
    invoicingDetails: 'Dados de faturamento',
    invoicingDetailsDescription: 'Estas informações aparecerão nas suas faturas.',
    paymentMethods: {
        business: 'Empresa',
        chooseInvoiceMethod: 'Escolha um método de pagamento abaixo:',
        payingAsBusiness: 'Pagando como empresa',
        payingAsIndividual: 'Pagando como indivíduo',
        personal: 'Pessoal',
    },
    sendFrom: 'Enviar de',
    sendInvoice: 'Enviar fatura',
} satisfies TranslationTable['workspace']['invoices'];
