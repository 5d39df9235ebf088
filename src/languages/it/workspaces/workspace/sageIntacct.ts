/*
 * Supplies the Italian wording for connecting a workspace to Sage Intacct, covering export timing,
 * export formats, employee import and synchronisation. Almost everything is a fixed string grouped
 * by setting, with option codes as keys and labels as values. The one function adjusts a sentence
 * to the kind of expense it describes.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Option codes are specific to this integration: the export dates are EXPORTED, LAST_EXPENSE and
 * SUBMITTED, without the REPORT_ prefix that the QuickBooks Online texts use for two of theirs, so
 * the groups cannot be swapped between the two. VENDOR_BILL occurs under both reimbursable and
 * non-reimbursable expenses with the same label, while the other choice differs: EXPENSE_REPORT
 * for the former and CREDIT_CARD_CHARGE for the latter. The satisfies check ties these keys to the
 * shared translation type.
 */
export const sageIntacct = {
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
    autoSync: 'Sincronizzazione automatica',
    autoSyncDescription: 'Tallivo si sincronizzerà automaticamente con Sage Intacct ogni giorno.',
    creditCardAccount: 'Conto della carta di credito',
    defaultVendor: 'Fornitore predefinito',
    // One sentence serves both cases by adding or leaving out the negation. True gives "alle spese
    // rimborsabili" and false gives "alle spese non rimborsabili". The space belongs to the
    // inserted "non " rather than to the template, so the positive form has no double space and
    // the negative form does not run together.
    defaultVendorDescription: ({isReimbursable}) =>
        `Imposta un fornitore predefinito che verrà applicato alle spese ${isReimbursable ? '' : 'non '}rimborsabili che non hanno un fornitore corrispondente in Sage Intacct.`,
    exportDate: {
        description: 'Usa questa data quando esporti i report su Sage Intacct.',
        label: 'Data di esportazione',
        values: {
            EXPORTED: {
                description: 'Data in cui il report è stato esportato su Sage Intacct.',
                label: 'Data di esportazione',
            },
            LAST_EXPENSE: {
                description: 'Data della spesa più recente nel report.',
                label: "Data dell'ultima spesa",
            },
            SUBMITTED: {
                description: "Data in cui il report è stato inviato per l'approvazione.",
                label: 'Data di invio',
            },
        },
    },
    exportDescription: 'Configura come esportare i dati di Tallivo su Sage Intacct.',
    exportPreferredExporterNote:
        "L'esportatore preferito può essere un qualsiasi amministratore dello spazio di lavoro, ma deve essere anche amministratore del dominio se nelle impostazioni del dominio assegni conti di esportazione diversi alle singole carte aziendali.",
    exportPreferredExporterSubNote: "Una volta impostato, l'esportatore preferito vedrà nel proprio account i report da esportare.",
    inviteEmployees: 'Invita i dipendenti',
    inviteEmployeesDescription:
        "Importa le anagrafiche dei dipendenti da Sage Intacct e invitali in questo spazio di lavoro. Il flusso predefinito sarà l'approvazione del responsabile e potrai configurarlo nella pagina Membri.",
    noAccountsFound: 'Nessun conto trovato',
    noAccountsFoundDescription: 'Aggiungi il conto in Sage Intacct e sincronizza di nuovo la connessione',
    nonReimbursableExpenses: {
        description: 'Imposta come esportare su Sage Intacct gli acquisti con carta aziendale.',
        values: {
            CREDIT_CARD_CHARGE: 'Carte di credito',
            VENDOR_BILL: 'Fatture fornitore',
        },
    },
    notConfigured: 'Non configurato',
    paymentAccount: 'Conto di pagamento Sage Intacct',
    preferredExporter: 'Esportatore preferito',
    reimbursableExpenses: {
        description: 'Imposta come esportare su Sage Intacct le spese anticipate.',
        values: {
            EXPENSE_REPORT: 'Report di spesa',
            VENDOR_BILL: 'Fatture fornitore',
        },
    },
    syncReimbursedReports: 'Sincronizza i report rimborsati',
    syncReimbursedReportsDescription:
        'Ogni volta che un report viene pagato con Tallivo ACH, il relativo pagamento della fattura verrà creato nel conto Sage Intacct qui sotto.',
    taxSolution: 'Soluzione fiscale',
} satisfies TranslationTable['workspace']['sageIntacct'];
