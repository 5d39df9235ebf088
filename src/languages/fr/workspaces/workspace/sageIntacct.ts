/*
 * Supplies the French wording for a workspace's Sage Intacct connection: when and how expenses are
 * exported, which accounts and vendor they use, and how syncing behaves. The entries are plain
 * strings apart from defaultVendorDescription, which builds its sentence from an argument. No
 * state is kept and nothing runs on import beyond creating the object. The closing satisfies
 * clause checks the object against the sageIntacct part of TranslationTable without widening it to
 * that type, so the keys have to follow the shared type.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The upper-case keys are option codes; only their values are French. A code can occur in several
 * groups: ACCRUAL and CASH each have a short label under values and a full sentence under
 * alternateText, and VENDOR_BILL is listed for both personal and company card expenses. Edit such
 * entries together so that an option reads the same wherever it is described, and leave the codes
 * untranslated.
 */
export const sageIntacct = {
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
    autoSync: 'Synchronisation automatique',
    autoSyncDescription: 'Tallivo se synchronisera automatiquement avec Sage Intacct chaque jour.',
    creditCardAccount: 'Compte de carte de crédit',
    defaultVendor: 'Fournisseur par défaut',
    // The prefix sits directly against the adjective, with no space: true gives « dépenses
    // remboursables », false gives « dépenses non-remboursables ». A missing flag would read as
    // false.
    defaultVendorDescription: ({isReimbursable}) =>
        `Définissez un fournisseur par défaut qui s'appliquera aux dépenses ${isReimbursable ? '' : 'non-'}remboursables qui n'ont pas de fournisseur correspondant dans Sage Intacct.`,
    exportDate: {
        description: "Utilisez cette date lors de l'exportation des rapports vers Sage Intacct.",
        label: "Date d'exportation",
        values: {
            EXPORTED: {
                description: 'Date à laquelle le rapport a été exporté vers Sage Intacct.',
                label: "Date d'exportation",
            },
            LAST_EXPENSE: {
                description: 'Date de la dépense la plus récente du rapport.',
                label: 'Date de la dernière dépense',
            },
            SUBMITTED: {
                description: 'Date à laquelle le rapport a été soumis pour approbation.',
                label: 'Date de soumission',
            },
        },
    },
    exportDescription: "Configurez l'exportation des données Tallivo vers Sage Intacct.",
    exportPreferredExporterNote:
        "L'exportateur préféré peut être n'importe quel administrateur de l'espace de travail, mais doit également être un administrateur de domaine si vous définissez différents comptes d'exportation pour des cartes d'entreprise individuelles dans les paramètres de domaine.",
    exportPreferredExporterSubNote: "Une fois défini, l'exportateur préféré verra les rapports à exporter dans son compte.",
    inviteEmployees: 'Inviter les employés',
    inviteEmployeesDescription:
        "Importer les dossiers des employés Sage Intacct et inviter les employés à cet espace de travail. Votre flux de travail d'approbation sera par défaut une approbation par le manager et peut être configuré davantage sur la page Membres.",
    noAccountsFound: 'Aucun compte trouvé',
    noAccountsFoundDescription: 'Veuillez ajouter le compte dans Sage Intacct et synchroniser à nouveau la connexion.',
    nonReimbursableExpenses: {
        description: "Définissez comment les achats par carte d'entreprise sont exportés vers Sage Intacct.",
        values: {
            CREDIT_CARD_CHARGE: 'Cartes de crédit',
            VENDOR_BILL: 'Factures fournisseurs',
        },
    },
    notConfigured: 'Non configuré',
    paymentAccount: 'Compte de paiement Sage Intacct',
    preferredExporter: 'Exportateur préféré',
    reimbursableExpenses: {
        description: 'Définissez comment les dépenses personnelles sont exportées vers Sage Intacct.',
        values: {
            EXPENSE_REPORT: 'Rapports de dépenses',
            VENDOR_BILL: 'Factures fournisseurs',
        },
    },
    syncReimbursedReports: 'Synchroniser les rapports remboursés',
    syncReimbursedReportsDescription:
        "Chaque fois qu'un rapport est payé en utilisant Tallivo ACH, le paiement de facture correspondant sera créé dans le compte Sage Intacct ci-dessous.",
    taxSolution: 'Solution fiscale',
} satisfies TranslationTable['workspace']['sageIntacct'];
