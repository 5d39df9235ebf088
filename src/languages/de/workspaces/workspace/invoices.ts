/*
 * Fixed German texts for a workspace's invoicing settings: bank accounts, balance, company details
 * and the choice of paying as a business or an individual.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The nesting of `paymentMethods` is part of the checked shape, so moving its entries to the top
 * level would fail to compile. `business` and `personal` name the payer type, while the two
 * `payingAs` entries are the full phrases.
 */
export const invoices = {
    bankAccounts: 'Bankkonten',
    bankAccountsSubtitle: 'Fügen Sie ein Bankkonto hinzu, um Rechnungszahlungen zu leisten und zu empfangen.',
    companyName: 'Firmenname',
    companyWebsite: 'Unternehmenswebsite',
    invoiceBalance: 'Rechnungsguthaben',
    invoiceBalanceSubtitle:
        'Dies ist Ihr aktuelles Guthaben aus eingegangenen Rechnungszahlungen. Es wird automatisch auf Ihr Bankkonto überwiesen, wenn Sie eines hinzugefügt haben.',
    invoicingDetails: 'Rechnungsdetails',
    invoicingDetailsDescription: 'Diese Angaben erscheinen auf Ihren Rechnungen.',
    paymentMethods: {
        business: 'Unternehmen',
        chooseInvoiceMethod: 'Wählen Sie unten eine Zahlungsmethode aus:',
        payingAsBusiness: 'Als Unternehmen bezahlen',
        payingAsIndividual: 'Als Einzelperson bezahlen',
        personal: 'Persönlich',
    },
    sendFrom: 'Senden von',
    sendInvoice: 'Rechnung senden',
} satisfies TranslationTable['workspace']['invoices'];
