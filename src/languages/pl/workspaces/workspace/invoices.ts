/*
 * Holds the Polish texts for a workspace's invoicing: the company details printed on invoices, the
 * balance collected from them, the bank accounts used and the choice of paying as a business or as
 * an individual. The entries are plain strings, so callers add amounts and names next to them
 * instead of passing them in.
 */
import type {TranslationTable} from '@src/languages/types';

export const invoices = {
    bankAccounts: 'Konta bankowe',
    bankAccountsSubtitle: 'Dodaj konto bankowe, aby opłacać faktury i przyjmować za nie płatności.',
    companyName: 'Nazwa firmy',
    companyWebsite: 'Strona internetowa firmy',
    invoiceBalance: 'Saldo z faktur',
    invoiceBalanceSubtitle:
        'To Twoje bieżące saldo z płatności za faktury. Jeśli masz dodane konto bankowe, zostanie na nie przelane automatycznie.',
    invoicingDetails: 'Dane do faktur',
    invoicingDetailsDescription: 'Te dane pojawią się na Twoich fakturach.',
    paymentMethods: {
        business: 'Firma',
        chooseInvoiceMethod: 'Wybierz metodę płatności:',
        payingAsBusiness: 'Płacisz jako firma',
        payingAsIndividual: 'Płacisz jako osoba prywatna',
        personal: 'Osoba prywatna',
    },
    sendFrom: 'Nadawca',
    sendInvoice: 'Wyślij fakturę',
} satisfies TranslationTable['workspace']['invoices'];
