import type {TranslationTable} from '@src/languages/types';

export const qbd = {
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
        CHECK: 'Assegno',
        CHECKAccountDescription: 'Scegli da dove inviare gli assegni.',
        CHECKDescription: 'Creeremo un assegno dettagliato per ogni report di Tallivo e lo invieremo dal conto bancario sottostante.',
        CHECKError:
            "Gli assegni non sono disponibili quando le località sono abilitate. Si prega di scegliere un'opzione di esportazione diversa.",
        CREDIT_CARD_CHARGE: 'Carta di credito',
        CREDIT_CARD_CHARGEAccountDescription: 'Scegli dove esportare le transazioni con carta di credito.',
        CREDIT_CARD_CHARGEDescription:
            "Abbineremo automaticamente il nome dell'esercente della transazione con carta di credito ai fornitori corrispondenti in QuickBooks. Se non ne esistono, creeremo un fornitore 'Credit Card Misc.' a cui associarla.",
        JOURNAL_ENTRY: 'Scrittura contabile',
        JOURNAL_ENTRYError:
            "Le registrazioni contabili non sono disponibili quando le tasse sono abilitate. Si prega di scegliere un'opzione di esportazione diversa.",
        VENDOR_BILL: 'Fattura fornitore',
        VENDOR_BILLAccountDescription: 'Scegli un fornitore da applicare a tutte le transazioni con carta di credito.',
        VENDOR_BILLDescription:
            "Creeremo una fattura dettagliata del fornitore per ogni report di Tallivo con la data dell'ultima spesa e la aggiungeremo al conto sottostante. Se questo periodo è chiuso, la registreremo al 1° del prossimo periodo aperto.",
        VENDOR_BILLError:
            "Le fatture dei fornitori non sono disponibili quando le località sono abilitate. Si prega di scegliere un'opzione di esportazione diversa.",
    },
    accountsDescription: 'Il tuo piano dei conti di QuickBooks Desktop verrà importato in Tallivo come categorie.',
    accountsPayable: 'Debiti verso fornitori',
    accountsPayableDescription: 'Scegli dove creare le fatture fornitore.',
    accountsSwitchDescription: 'I membri potranno selezionare le categorie abilitate quando creano le spese.',
    accountsSwitchTitle: 'Scegli se importare i nuovi conti come categorie abilitate o disabilitate.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo si sincronizzerà automaticamente con QuickBooks Desktop ogni giorno.',
        createEntities: 'Crea entità automaticamente',
        createEntitiesDescription: 'Tallivo creerà automaticamente i fornitori in QuickBooks Desktop, se non esistono già.',
    },
    bankAccount: 'Conto bancario',
    bankAccountDescription: 'Scegli da dove inviare gli assegni.',
    classes: 'Classi',
    classesDescription: 'Scegli come gestire in Tallivo le classi di QuickBooks Desktop.',
    creditCardAccount: 'Conto della carta di credito',
    customers: 'Clienti/progetti',
    customersDescription: 'Scegli come gestire in Tallivo i clienti/progetti di QuickBooks Desktop.',
    date: 'Data di esportazione',
    defaultVendorDescription: "Imposta un fornitore predefinito da applicare all'esportazione a tutte le transazioni con carta di credito.",
    exportCheckDescription: 'Creeremo un assegno dettagliato per ogni report di Tallivo e lo invieremo dal conto bancario sottostante.',
    exportCompanyCardsDescription: 'Imposta come esportare su QuickBooks Desktop gli acquisti con carta aziendale.',
    exportDate: {
        description: 'Usa questa data quando esporti i report su QuickBooks Desktop.',
        label: 'Data di esportazione',
        values: {
            LAST_EXPENSE: {
                description: 'Data della spesa più recente nel report.',
                label: "Data dell'ultima spesa",
            },
            REPORT_EXPORTED: {
                description: 'Data in cui il report è stato esportato su QuickBooks Desktop.',
                label: 'Data di esportazione',
            },
            REPORT_SUBMITTED: {
                description: "Data in cui il report è stato inviato per l'approvazione.",
                label: 'Data di invio',
            },
        },
    },
    exportDescription: 'Configura come esportare i dati di Tallivo su QuickBooks Desktop.',
    exportInvoices: 'Esporta le fatture in',
    exportJournalEntryDescription:
        'Creeremo una registrazione contabile dettagliata per ogni report di Tallivo e la contabilizzeremo sul conto sottostante.',
    exportOutOfPocketExpensesCheckToggle: 'Contrassegna gli assegni come "stampa più tardi"',
    exportOutOfPocketExpensesDescription: 'Imposta come esportare su QuickBooks Desktop le spese anticipate.',
    exportTallivoCard: 'Esporta le transazioni della Tallivo Card come',
    exportVendorBillDescription:
        'Creeremo una fattura dettagliata del fornitore per ogni report di Tallivo e la aggiungeremo al conto sottostante. Se questo periodo è chiuso, la registreremo al 1° del prossimo periodo aperto.',
    importDescription: 'Scegli quali codifiche importare da QuickBooks Desktop in Tallivo.',
    items: 'Articoli',
    itemsDescription: 'Scegli come gestire in Tallivo gli articoli di QuickBooks Desktop.',
    noAccountsFound: 'Nessun conto trovato',
    noAccountsFoundDescription: 'Aggiungi il conto in QuickBooks Desktop e sincronizza di nuovo la connessione',
    notConfigured: 'Non configurato',
    outOfPocketTaxEnabledDescription:
        "QuickBooks Desktop non supporta le tasse nell'esportazione delle registrazioni contabili. Poiché nel tuo spazio di lavoro le tasse sono abilitate, questa opzione non è disponibile.",
    outOfPocketTaxEnabledError:
        "Le registrazioni contabili non sono disponibili quando le tasse sono abilitate. Si prega di scegliere un'opzione di esportazione diversa.",
    qbdSetup: 'Configurazione di QuickBooks Desktop',
    reportFieldsDisplayedAsDescription: 'Livello del report',
    requiredSetupDevice: {
        body1: 'Devi configurare questa connessione dal computer che ospita il file aziendale di QuickBooks Desktop.',
        body2: 'Una volta stabilita la connessione, potrai sincronizzare ed esportare da qualsiasi luogo.',
        title: 'Impossibile connettersi da questo dispositivo',
    },
    setupPage: {
        body: 'Per completare la configurazione, apri il link seguente sul computer su cui è in esecuzione QuickBooks Desktop.',
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>La connessione a QuickBooks Desktop non funziona al momento. Riprovare più tardi o <a href="${valetorLink}">contattare Valetor</a> se il problema persiste.</centered-text></muted-text>`,
        setupErrorTitle: 'Qualcosa è andato storto',
        title: 'Apri questo link per connetterti',
    },
    tagsDisplayedAsDescription: 'Livello voce di dettaglio',
} satisfies TranslationTable['workspace']['qbd'];
