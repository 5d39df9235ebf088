/*
 * Supplies the Italian wording for setting up a Xero connection: what to import, how to export
 * reports and invoices, and which Xero accounts record the payments. Settings with a fixed set of
 * choices keep their texts in nested objects keyed by the choice's code, so code holding ACCRUAL
 * or DRAFT can index straight to the matching text. The two mapping texts are functions because
 * they name a tracking category known only at run time; the rest are plain strings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The upper-case keys are identifiers, not wording, so they must stay as the shared table spells
 * them. accountingMethods splits each choice over two maps: ACCRUAL takes its label "Competenza"
 * from values and its explanation, export on final approval, from alternateText, while CASH reads
 * "Cassa" and exports on payment. A choice added to one map needs its partner in the other.
 * exportDate instead keeps label and description together under each key, and invoiceStatus has
 * labels alone.
 */
export const xero = {
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Le spese anticipate verranno esportate quando approvate definitivamente.',
            CASH: 'Le spese anticipate verranno esportate quando pagate',
        },
        description: 'Scegli quando esportare le spese:',
        label: 'Quando Esportare',
        values: {
            ACCRUAL: 'Competenza',
            CASH: 'Cassa',
        },
    },
    accountsDescription: 'Il tuo piano dei conti di Xero verrà importato in Tallivo come categorie.',
    accountsSwitchDescription: 'I membri potranno selezionare le categorie abilitate quando creano le spese.',
    accountsSwitchTitle: 'Scegli se importare i nuovi conti come categorie abilitate o disabilitate.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo si sincronizzerà automaticamente con Xero ogni giorno.',
        invoiceAccountSelectorDescription: 'Scegli dove incassare le fatture e creeremo il pagamento in Xero.',
        purchaseBillStatusTitle: 'Stato della fattura di acquisto',
        reimbursedReportsDescription:
            'Ogni volta che un report viene pagato con Tallivo ACH, il relativo pagamento della fattura verrà creato nel conto Xero qui sotto.',
        xeroBillPaymentAccount: 'Conto Xero per il pagamento delle fatture',
        xeroBillPaymentAccountDescription: 'Scegli da dove pagare le fatture e creeremo il pagamento in Xero.',
        xeroInvoiceDaruzuzionAccount: "Conto Xero per l'incasso delle fatture",
    },
    bankTransactions: 'Transazioni bancarie',
    customers: 'Rifattura ai clienti',
    customersDescription:
        'Scegli se rifatturare ai clienti in Tallivo. I contatti dei clienti di Xero possono essere assegnati come tag alle spese, che verranno esportate su Xero come fattura di vendita.',
    exportDate: {
        description: 'Usa questa data quando esporti i report su Xero.',
        label: 'Data della fattura di acquisto',
        values: {
            LAST_EXPENSE: {
                description: 'Data della spesa più recente nel report.',
                label: "Data dell'ultima spesa",
            },
            REPORT_EXPORTED: {
                description: 'Data in cui il report è stato esportato su Xero.',
                label: 'Data di esportazione',
            },
            REPORT_SUBMITTED: {
                description: "Data in cui il report è stato inviato per l'approvazione.",
                label: 'Data di invio',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'Le spese esportate verranno registrate come transazioni bancarie sul conto Xero qui sotto, con le stesse date del tuo estratto conto.',
    exportDescription: 'Configura come esportare i dati di Tallivo su Xero.',
    exportExpensesDescription: 'I report verranno esportati come fattura di acquisto con la data e lo stato selezionati qui sotto.',
    exportInvoices: 'Esporta le fatture come',
    exportInvoicesDescription: 'Le fatture di vendita riportano sempre la data in cui sono state inviate.',
    importDescription: 'Scegli quali codifiche importare da Xero in Tallivo.',
    invoiceStatus: {
        description: 'Usa questo stato quando esporti le fatture di acquisto su Xero.',
        label: 'Stato della fattura di acquisto',
        values: {
            AWT_APPROVAL: 'In attesa di approvazione',
            AWT_PAYMENT: 'In attesa di pagamento',
            DRAFT: 'Bozza',
        },
    },
    // Ends on the preposition "a", so it reads as complete only with a mapping target after it:
    // the category Region gives "Mappa Region di Xero a".
    mapTrackingCategoryTo: ({categoryName}) => `Mappa ${categoryName} di Xero a`,
    // categoryName goes in as given, without quotes or translation, so the user sees the name
    // exactly as passed: Region gives "Scegli dove mappare Region quando esporti su Xero."
    mapTrackingCategoryToDescription: ({categoryName}) => `Scegli dove mappare ${categoryName} quando esporti su Xero.`,
    noAccountsFound: 'Nessun conto trovato',
    noAccountsFoundDescription: 'Aggiungi il conto in Xero e sincronizza di nuovo la connessione',
    notConfigured: 'Non configurato',
    notImported: 'Non importato',
    organization: 'Organizzazione Xero',
    organizationDescription: "Scegli l'organizzazione Xero da cui importare i dati.",
    purchaseBill: 'Fattura di acquisto',
    purchaseBillDate: 'Data della fattura di acquisto',
    salesInvoice: 'Fattura di vendita',
    taxesDescription: 'Scegli come gestire in Tallivo le tasse di Xero.',
    trackingCategories: 'Categorie di tracciamento',
    trackingCategoriesDescription: 'Scegli come gestire in Tallivo le categorie di tracciamento di Xero.',
    trackingCategoriesOptions: {
        DEFAULT: 'Contatto predefinito Xero',
        REPORT_FIELD: 'Campi del report',
        TAG: 'Tag',
    },
    xeroBankAccount: 'Conto bancario Xero',
    xeroBankAccountDescription: 'Scegli dove registrare le spese come transazioni bancarie.',
} satisfies TranslationTable['workspace']['xero'];
