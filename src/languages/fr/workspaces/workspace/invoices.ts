/*
 * Supplies the French texts for a workspace's invoicing settings, its balance from collected
 * invoices and the ways of paying.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The balance text promises an automatic transfer only once a bank account has been added; keep
 * that condition when rewording. Under paymentMethods, business and personal are short labels,
 * while the two payingAs entries are full phrases.
 */
export const invoices = {
    bankAccounts: 'Comptes bancaires',
    bankAccountsSubtitle: 'Ajoutez un compte bancaire pour payer et encaisser des factures.',
    companyName: "Nom de l'entreprise",
    companyWebsite: "Site web de l'entreprise",
    invoiceBalance: 'Solde de la facture',
    invoiceBalanceSubtitle:
        'Voici votre solde actuel, issu des factures encaissées. Il sera transféré automatiquement sur votre compte bancaire si vous en avez ajouté un.',
    invoicingDetails: 'Détails de facturation',
    invoicingDetailsDescription: 'Ces informations figureront sur vos factures.',
    paymentMethods: {
        business: 'Professionnel',
        chooseInvoiceMethod: 'Choisissez une méthode de paiement ci-dessous :',
        payingAsBusiness: "Payer en tant qu'entreprise",
        payingAsIndividual: "Payer en tant qu'individu",
        personal: 'Personnel',
    },
    sendFrom: 'Envoyer depuis',
    sendInvoice: 'Envoyer la facture',
} satisfies TranslationTable['workspace']['invoices'];
