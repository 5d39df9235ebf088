/*
 * Gives the Italian labels and explanations for invoicing: the bank account, the invoice balance,
 * the company details and the choice of paying as a business or an individual.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Every value is a fixed string, so nothing here depends on a count, a name or a currency; an
 * amount has to be displayed separately.
 */
export const invoices = {
    bankAccounts: 'Conti bancari',
    bankAccountsSubtitle: 'Aggiungi un conto bancario per pagare e incassare fatture.',
    companyName: "Nome dell'azienda",
    companyWebsite: "Sito web dell'azienda",
    invoiceBalance: 'Saldo fatture',
    invoiceBalanceSubtitle:
        'È il saldo attuale degli incassi delle fatture. Verrà trasferito automaticamente sul tuo conto bancario, se ne hai aggiunto uno.',
    invoicingDetails: 'Dati di fatturazione',
    invoicingDetailsDescription: 'Questi dati compariranno sulle tue fatture.',
    paymentMethods: {
        business: 'Business',
        chooseInvoiceMethod: 'Scegli un metodo di pagamento qui sotto:',
        payingAsBusiness: 'Pagamento come azienda',
        payingAsIndividual: 'Pagamento come privato',
        personal: 'Personale',
    },
    sendFrom: 'Invia da',
    sendInvoice: 'Invia fattura',
} satisfies TranslationTable['workspace']['invoices'];
