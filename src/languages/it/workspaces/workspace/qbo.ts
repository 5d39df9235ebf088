/*
 * Supplies the Italian wording for connecting a workspace to QuickBooks Online: what is imported,
 * how expenses and invoices are exported, and what is shown when an option is unavailable. All the
 * text sits in one constant object of plain strings, with no functions, so nothing is computed or
 * filled in at run time. Related choices are grouped in nested objects whose keys identify the
 * option and whose values are what the user reads. The type-only import is erased on compilation
 * and serves the check at the end of the object.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies check at the end compares this object with the qbo branch of the translation type
 * while keeping its own inferred type, so a key that type requires cannot be dropped or renamed
 * here alone. ACCRUAL and CASH occur under both alternateText and values, and bill, check and
 * journal_entry occur in both exportDestination groups, so a new option needs text in each group.
 * Some wording is repeated on purpose of place: journal_entryError and outOfPocketTaxEnabledError
 * hold the same sentence, and editing one leaves the other unchanged. Strings containing an
 * apostrophe use double quotes to avoid escaping.
 */
export const qbo = {
    account: 'Conto',
    accountDescription: 'Scegli dove contabilizzare le registrazioni contabili.',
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
    accounts: {
        bill: 'Fattura fornitore',
        billAccountDescription: 'Scegli un fornitore da applicare a tutte le transazioni con carta di credito.',
        billDescription:
            "Creeremo una fattura dettagliata del fornitore per ogni report di Tallivo con la data dell'ultima spesa e la aggiungeremo al conto sottostante. Se questo periodo è chiuso, la registreremo al 1° del prossimo periodo aperto.",
        billError:
            "Le fatture dei fornitori non sono disponibili quando le località sono abilitate. Si prega di scegliere un'opzione di esportazione diversa.",
        check: 'Assegno',
        checkError:
            "Gli assegni non sono disponibili quando le località sono abilitate. Si prega di scegliere un'opzione di esportazione diversa.",
        credit_card: 'Carta di credito',
        credit_cardAccountDescription: 'Scegli dove esportare le transazioni con carta di credito.',
        credit_cardDescription:
            "Abbineremo automaticamente il nome dell'esercente della transazione con carta di credito ai fornitori corrispondenti in QuickBooks. Se non ne esistono, creeremo un fornitore 'Credit Card Misc.' a cui associarla.",
        debit_card: 'Carta di debito',
        debit_cardAccountDescription: 'Scegli dove esportare le transazioni con carta di debito.',
        debit_cardDescription:
            "Abbineremo automaticamente il nome dell'esercente della transazione con carta di debito ai fornitori corrispondenti in QuickBooks. Se non ne esistono, creeremo un fornitore 'Carta di Debito Varie' a cui associarla.",
        journal_entry: 'Scrittura contabile',
        journal_entryError:
            "Le registrazioni contabili non sono disponibili quando le tasse sono abilitate. Si prega di scegliere un'opzione di esportazione diversa.",
    },
    accountsDescription: 'Il tuo piano dei conti di QuickBooks Online verrà importato in Tallivo come categorie.',
    accountsPayable: 'Debiti verso fornitori',
    accountsPayableDescription: 'Scegli dove creare le fatture fornitore.',
    accountsSwitchDescription: 'I membri potranno selezionare le categorie abilitate quando creano le spese.',
    accountsSwitchTitle: 'Scegli se importare i nuovi conti come categorie abilitate o disabilitate.',
    advancedConfig: {
        accountSelectDescription: 'Scegli da dove pagare le fatture e creeremo il pagamento in QuickBooks Online.',
        autoSyncDescription: 'Tallivo si sincronizzerà automaticamente con QuickBooks Online ogni giorno.',
        createEntities: 'Crea entità automaticamente',
        createEntitiesDescription:
            'Tallivo creerà automaticamente i fornitori in QuickBooks Online, se non esistono già, e i clienti quando esporti le fatture.',
        inviteEmployees: 'Invita i dipendenti',
        inviteEmployeesDescription: 'Importa le anagrafiche dei dipendenti da QuickBooks Online e invitali in questo spazio di lavoro.',
        invoiceAccountSelectorDescription: 'Scegli dove incassare le fatture e creeremo il pagamento in QuickBooks Online.',
        qboBillPaymentAccount: 'Conto QuickBooks per il pagamento delle fatture',
        qboInvoiceDaruzuzionAccount: "Conto QuickBooks per l'incasso delle fatture",
        reimbursedReportsDescription:
            'Ogni volta che un report viene pagato con Tallivo ACH, il relativo pagamento della fattura verrà creato nel conto QuickBooks Online qui sotto.',
    },
    archive: 'Archivio dei crediti verso clienti',
    bankAccount: 'Conto bancario',
    bankAccountDescription: 'Scegli da dove inviare gli assegni.',
    classes: 'Classi',
    classesDescription: 'Scegli come gestire in Tallivo le classi di QuickBooks Online.',
    companyCardsLocationEnabledDescription:
        "QuickBooks Online non supporta le località nell'esportazione delle fatture fornitore. Poiché nel tuo spazio di lavoro le località sono abilitate, questa opzione non è disponibile.",
    connectedTo: 'Connesso a',
    creditCardAccount: 'Conto della carta di credito',
    customers: 'Clienti/progetti',
    customersDescription: 'Scegli come gestire in Tallivo i clienti/progetti di QuickBooks Online.',
    date: 'Data di esportazione',
    defaultVendorDescription: "Imposta un fornitore predefinito da applicare all'esportazione a tutte le transazioni con carta di credito.",
    exportCheckDescription: 'Creeremo un assegno dettagliato per ogni report di Tallivo e lo invieremo dal conto bancario sottostante.',
    exportCompanyCardsDescription: 'Imposta come esportare su QuickBooks Online gli acquisti con carta aziendale.',
    exportDate: {
        description: 'Usa questa data quando esporti i report su QuickBooks Online.',
        label: 'Data di esportazione',
        values: {
            LAST_EXPENSE: {
                description: 'Data della spesa più recente nel report.',
                label: "Data dell'ultima spesa",
            },
            REPORT_EXPORTED: {
                description: 'Data in cui il report è stato esportato su QuickBooks Online.',
                label: 'Data di esportazione',
            },
            REPORT_SUBMITTED: {
                description: "Data in cui il report è stato inviato per l'approvazione.",
                label: 'Data di invio',
            },
        },
    },
    exportDescription: 'Configura come esportare i dati di Tallivo su QuickBooks Online.',
    exportDestinationAccountsMisconfigurationError: {
        bill: "Scegli un conto valido per l'esportazione delle fatture fornitore",
        check: "Scegli un conto valido per l'esportazione dell'assegno",
        journal_entry: "Scegli un conto valido per l'esportazione della registrazione contabile",
    },
    exportDestinationSetupAccountsInfo: {
        bill: "Per utilizzare l'esportazione delle fatture dei fornitori, configura un conto contabile fornitori in QuickBooks Online.",
        check: "Per utilizzare l'esportazione degli assegni, configura un conto bancario in QuickBooks Online.",
        journal_entry: "Per utilizzare l'esportazione delle registrazioni contabili, configura un conto contabile in QuickBooks Online.",
    },
    exportInvoices: 'Esporta le fatture in',
    exportInvoicesDescription: 'Usa questo conto quando esporti le fatture su QuickBooks Online.',
    exportJournalEntryDescription:
        'Creeremo una registrazione contabile dettagliata per ogni report di Tallivo e la contabilizzeremo sul conto sottostante.',
    exportOutOfPocketExpensesDescription: 'Imposta come esportare su QuickBooks Online le spese anticipate.',
    exportTallivoCard: 'Esporta le transazioni della Tallivo Card come',
    exportVendorBillDescription:
        'Creeremo una fattura dettagliata del fornitore per ogni report di Tallivo e la aggiungeremo al conto sottostante. Se questo periodo è chiuso, la registreremo al 1° del prossimo periodo aperto.',
    importDescription: 'Scegli quali codifiche importare da QuickBooks Online in Tallivo.',
    locations: 'Località',
    locationsDescription: 'Scegli come gestire in Tallivo le località di QuickBooks Online.',
    locationsLineItemsRestrictionDescription:
        'QuickBooks Online non supporta le località a livello di riga per assegni e fatture fornitore. Se ti servono a livello di riga, usa le registrazioni contabili e le spese con carta di credito o di debito.',
    noAccountsFound: 'Nessun conto trovato',
    noAccountsFoundDescription: 'Aggiungi il conto in QuickBooks Online e sincronizza di nuovo la connessione.',
    notConfigured: 'Non configurato',
    outOfPocketTaxEnabledDescription:
        "QuickBooks Online non supporta le tasse nell'esportazione delle registrazioni contabili. Poiché nel tuo spazio di lavoro le tasse sono abilitate, questa opzione non è disponibile.",
    outOfPocketTaxEnabledError:
        "Le registrazioni contabili non sono disponibili quando le tasse sono abilitate. Si prega di scegliere un'opzione di esportazione diversa.",
    receivable: 'Crediti verso clienti',
    taxesDescription: 'Scegli come gestire in Tallivo le tasse di QuickBooks Online.',
    taxesJournalEntrySwitchNote:
        "QuickBooks Online non supporta le tasse nelle registrazioni contabili. Cambia l'opzione di esportazione in fattura fornitore o assegno.",
    vendor: 'Fornitore',
} satisfies TranslationTable['workspace']['qbo'];
