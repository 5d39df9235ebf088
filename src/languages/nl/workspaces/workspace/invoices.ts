/*
 * Offers the Dutch texts for workspace invoicing: the bank account, the balance of collected
 * invoices, the company details and the payment choice.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The paymentMethods group pairs each kind of payer with a short label and a full phrase: business
 * goes with payingAsBusiness, personal with payingAsIndividual. Reword the two of a pair together.
 */
export const invoices = {
    bankAccounts: 'Bankrekeningen',
    bankAccountsSubtitle: 'Voeg een bankrekening toe om facturen te betalen en betalingen te ontvangen.',
    companyName: 'Bedrijfsnaam',
    companyWebsite: 'Bedrijfswebsite',
    invoiceBalance: 'Factuursaldo',
    invoiceBalanceSubtitle:
        'Dit is je huidige saldo uit geïnde facturen. Het wordt automatisch naar je bankrekening overgemaakt als je er een hebt toegevoegd.',
    invoicingDetails: 'Factuurgegevens',
    invoicingDetailsDescription: 'Deze gegevens komen op uw facturen te staan.',
    paymentMethods: {
        business: 'Zakelijk',
        chooseInvoiceMethod: 'Kies hieronder een betaalmethode:',
        payingAsBusiness: 'Betalen als bedrijf',
        payingAsIndividual: 'Betalen als particulier',
        personal: 'Persoonlijk',
    },
    sendFrom: 'Verzenden vanuit',
    sendInvoice: 'Factuur versturen',
} satisfies TranslationTable['workspace']['invoices'];
