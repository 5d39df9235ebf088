/*
 * Supplies the French wording for a workspace's Xero connection, covering what is imported from
 * Xero, how expenses and invoices are exported to it, and which accounts record payments. Imported
 * accounts become categories, and tracking categories can become tags or report fields or keep the
 * Xero contact default. On export, reports are described as purchase bills with a chosen date and
 * status, and company card expenses as bank transactions. Two functions insert a tracking
 * category's name; the other entries are strings checked against TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Much of the wording parallels the Sage Intacct texts, but the option codes differ. Under
 * exportDate this object uses REPORT_EXPORTED and REPORT_SUBMITTED where Sage Intacct has EXPORTED
 * and SUBMITTED, while ACCRUAL, CASH and LAST_EXPENSE are the same in both. Text can be copied
 * between the two, keys can't. The date under exportDate applies to purchase bills; sales invoices
 * show the date they were sent, as exportInvoicesDescription says. The same status label appears
 * in invoiceStatus and advancedConfig, so reword both together.
 */
export const xero = {
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Les dépenses personnelles seront exportées une fois approuvées définitivement.',
            CASH: "Les dépenses personnelles seront exportées lorsqu'elles seront payées.",
        },
        description: 'Choisissez quand exporter les dépenses :',
        label: 'Quand exporter',
        values: {
            ACCRUAL: 'Engagement',
            CASH: 'Trésorerie',
        },
    },
    accountsDescription: 'Votre plan comptable Xero sera importé dans Tallivo en tant que catégories.',
    accountsSwitchDescription: 'Les membres pourront sélectionner les catégories activées lors de la création de leurs dépenses.',
    accountsSwitchTitle: "Choisissez d'importer les nouveaux comptes en tant que catégories activées ou désactivées.",
    advancedConfig: {
        autoSyncDescription: 'Tallivo se synchronisera automatiquement avec Xero chaque jour.',
        invoiceAccountSelectorDescription:
            'Choisissez le compte sur lequel encaisser les factures, et nous créerons le paiement dans Xero.',
        purchaseBillStatusTitle: "Statut de la facture d'achat",
        reimbursedReportsDescription:
            "Chaque fois qu'un rapport est payé en utilisant Tallivo ACH, le paiement de facture correspondant sera créé dans le compte Xero ci-dessous.",
        xeroBillPaymentAccount: 'Compte de paiement des factures Xero',
        xeroBillPaymentAccountDescription: 'Choisissez le compte depuis lequel payer les factures, et nous créerons le paiement dans Xero.',
        xeroInvoiceDaruzuzionAccount: "Compte d'encaissement des factures Xero",
    },
    bankTransactions: 'Transactions bancaires',
    customers: 'Refacturer les clients',
    customersDescription:
        'Choisissez si vous souhaitez refacturer les clients dans Tallivo. Vos contacts clients Xero peuvent être associés à des dépenses et seront exportés vers Xero en tant que facture de vente.',
    exportDate: {
        description: "Utilisez cette date lors de l'exportation des rapports vers Xero.",
        label: "Date de la facture d'achat",
        values: {
            LAST_EXPENSE: {
                description: 'Date de la dépense la plus récente du rapport.',
                label: 'Date de la dernière dépense',
            },
            REPORT_EXPORTED: {
                description: 'Date à laquelle le rapport a été exporté vers Xero.',
                label: "Date d'exportation",
            },
            REPORT_SUBMITTED: {
                description: 'Date à laquelle le rapport a été soumis pour approbation.',
                label: 'Date de soumission',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'Les dépenses exportées seront enregistrées comme transactions bancaires sur le compte bancaire Xero ci-dessous, et les dates des transactions correspondront aux dates de votre relevé bancaire.',
    exportDescription: "Configurez l'exportation des données Tallivo vers Xero.",
    exportExpensesDescription:
        "Les rapports seront exportés sous forme de facture d'achat, avec la date et le statut sélectionnés ci-dessous.",
    exportInvoices: 'Exporter les factures en tant que',
    exportInvoicesDescription: 'Les factures de vente affichent toujours la date à laquelle la facture a été envoyée.',
    importDescription: 'Choisissez les configurations de codage à importer de Xero vers Tallivo.',
    invoiceStatus: {
        description: "Utilisez ce statut lors de l'exportation des factures d'achat vers Xero.",
        label: "Statut de la facture d'achat",
        values: {
            AWT_APPROVAL: "En attente d'approbation",
            AWT_PAYMENT: 'En attente de paiement',
            DRAFT: 'Brouillon',
        },
    },
    // Ends on the preposition « à » because the chosen destination is meant to follow: « Région »
    // gives « Mapper Région de Xero à ». Don't close the phrase with a full stop.
    mapTrackingCategoryTo: ({categoryName}) => `Mapper ${categoryName} de Xero à`,
    // Takes the same category name as the label above but forms a full sentence about the export
    // direction, so the name should be passed in the same form to both.
    mapTrackingCategoryToDescription: ({categoryName}) => `Choisissez où mapper ${categoryName} lors de l'exportation vers Xero.`,
    noAccountsFound: 'Aucun compte trouvé',
    noAccountsFoundDescription: 'Veuillez ajouter le compte dans Xero et synchroniser à nouveau la connexion.',
    notConfigured: 'Non configuré',
    notImported: 'Non importé',
    organization: 'organisation Xero',
    organizationDescription: "Choisissez l'organisation Xero dont vous souhaitez importer les données.",
    purchaseBill: "Facture d'achat",
    purchaseBillDate: "Date de la facture d'achat",
    salesInvoice: 'Facture de vente',
    taxesDescription: 'Choisissez comment gérer les taxes Xero dans Tallivo.',
    trackingCategories: 'Catégories de suivi',
    trackingCategoriesDescription: 'Choisissez comment gérer les catégories de suivi Xero dans Tallivo.',
    trackingCategoriesOptions: {
        DEFAULT: 'Xero contact par défaut',
        REPORT_FIELD: 'Champs de rapport',
        TAG: 'Étiquettes',
    },
    xeroBankAccount: 'Compte bancaire Xero',
    xeroBankAccountDescription: 'Choisissez où comptabiliser les dépenses en tant que transactions bancaires.',
} satisfies TranslationTable['workspace']['xero'];
