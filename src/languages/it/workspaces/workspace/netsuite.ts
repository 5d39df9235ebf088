/*
 * Supplies the Italian texts for connecting to NetSuite and for setting up what is imported, how
 * reports are exported and which accounts are used. Fixed labels are strings, and entries that
 * depend on field names or import types are functions that splice them into a sentence. Two vendor
 * notes are shared by the export descriptions, and withInstructions assembles the help footers for
 * custom lists, records and segments, taking their links from CONST. Many texts carry
 * Markdown-style asterisks, numbered steps and links, so they rely on a renderer that understands
 * them.
 */
import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

/**
 * Appended to the reimbursable descriptions of the journal entry and vendor bill destinations; the
 * expense report destination does not use it. The leading blank line makes the note a paragraph of
 * its own. It must be declared before the netsuite object, whose template strings read it as soon
 * as the module loads; moving it below would throw a ReferenceError.
 */
const OUT_OF_POCKET_VENDOR =
    '\n\nSe desideri impostare un fornitore specifico per ogni carta, vai a *Impostazioni > Domini > Carte aziendali*.\n';

/**
 * Counterpart for the non-reimbursable descriptions of the same two destinations. The settings
 * path inside it is also written out in OUT_OF_POCKET_VENDOR, so if that menu is renamed both
 * notes need the change.
 */
const COMPANY_CARD_VENDOR =
    '\n\nSe desideri impostare un fornitore specifico per ciascuna carta, vai su *Impostazioni > Domini > Carte aziendali*.\n';

/**
 * Joins up to three paragraphs: the lead, the numbered steps and a closing line in italics that
 * links to the help page. Callers pass steps without numbers, in the order the user must follow.
 * The site wording is the visible link text and comes after "nostro", so it must be a masculine
 * singular phrase; left out, it reads "sito di aiuto".
 */
function withInstructions(lead: string, steps: string[], helpLink: string, site = 'sito di aiuto') {
    // The index starts at 0, hence the 1 added for display. Two steps "A" and "B" become "1. A"
    // and "2. B" on adjacent lines. An empty array gives an empty string, which the next statement
    // relies on.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // filter(Boolean) removes empty strings before joining. Without it, a call with no steps would
    // leave an empty paragraph, that is four line breaks in a row between the lead and the closing
    // line instead of two. The closing line is never empty, so the result always ends with the
    // help link.
    return [lead, list, `_Per istruzioni più dettagliate, [visita il nostro ${site}](${helpLink})_.`].filter(Boolean).join('\n\n');
}

/**
 * Uppercase keys such as ACCRUAL, CASH or VENDOR_BILL stand for option values rather than wording,
 * so they must stay as the shared table spells them; only the text beside them is translated.
 * accountingMethods lists its two options twice, once for the short label and once for the
 * explanation, and both lists have to cover the same options. NetSuite menu paths stay in English
 * inside the Italian sentences, as they quote what the user has to look for.
 */
export const netsuite = {
    advancedConfig: {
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
        approvalAccount: 'Conto di approvazione dei debiti verso fornitori',
        approvalAccountDescription:
            'Scegli il conto su cui verranno approvate le transazioni in NetSuite. Se sincronizzi i report rimborsati, è anche il conto su cui verranno creati i pagamenti delle fatture.',
        autoCreateEntities: 'Crea automaticamente dipendenti/fornitori',
        autoSyncDescription: 'Tallivo si sincronizzerà automaticamente con NetSuite ogni giorno.',
        customFormID: 'ID del modulo personalizzato',
        customFormIDDescription:
            'Di norma Tallivo crea le registrazioni con il modulo di transazione preferito impostato in NetSuite. In alternativa puoi indicare un modulo specifico.',
        customFormIDNonReimbursable: 'Spesa con carta aziendale',
        customFormIDReimbursable: 'Spesa anticipata',
        daruzuzionsAccount: 'Conto incassi',
        daruzuzionsAccountDescription:
            'Una volta segnate come pagate in Tallivo ed esportate su NetSuite, le fatture compariranno sul conto qui sotto.',
        defaultApprovalAccount: 'Predefinito di NetSuite',
        enableCategories: 'Abilita le nuove categorie importate',
        error: {
            customFormID: 'Inserisci un ID numerico valido per il modulo personalizzato',
        },
        exportJournalsTo: {
            description:
                'Una volta creata in Tallivo e registrata in NetSuite, una scrittura contabile può passare per un ulteriore livello di approvazione in NetSuite.',
            label: 'Livello di approvazione delle scritture contabili',
            values: {
                JOURNALS_APPROVAL_PENDING: 'In attesa di approvazione',
                JOURNALS_APPROVED: 'Approvato per la registrazione',
                JOURNALS_APPROVED_NONE: 'Preferenza predefinita di NetSuite',
            },
        },
        exportReportsTo: {
            description:
                'Quando un report di spesa è approvato in Tallivo ed esportato su NetSuite, puoi prevedere un ulteriore livello di approvazione in NetSuite prima della registrazione.',
            label: 'Livello di approvazione dei report di spesa',
            values: {
                REPORTS_ACCOUNTING_APPROVED: 'Approvato solo dalla contabilità',
                REPORTS_APPROVED_BOTH: 'Approvato da supervisore e contabilità',
                REPORTS_APPROVED_NONE: 'Preferenza predefinita di NetSuite',
                REPORTS_SUPERVISOR_APPROVED: 'Approvato solo dal supervisore',
            },
        },
        exportVendorBillsTo: {
            description:
                'Quando una fattura fornitore è approvata in Tallivo ed esportata su NetSuite, puoi prevedere un ulteriore livello di approvazione in NetSuite prima della registrazione.',
            label: 'Livello di approvazione delle fatture fornitore',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: 'In attesa di approvazione',
                VENDOR_BILLS_APPROVED: 'Approvato per la registrazione',
                VENDOR_BILLS_APPROVED_NONE: 'Preferenza predefinita di NetSuite',
            },
        },
        inviteEmployees: 'Invita i dipendenti e imposta le approvazioni',
        inviteEmployeesDescription:
            "Importa le anagrafiche dei dipendenti da NetSuite e invitali in questo spazio di lavoro. Il flusso predefinito sarà l'approvazione del responsabile e potrai configurarlo nella pagina *Membri*.",
        reimbursedReportsDescription:
            'Ogni volta che un report viene pagato con Tallivo ACH, il relativo pagamento della fattura verrà creato nel conto NetSuite qui sotto.',
        reimbursementsAccount: 'Conto per i rimborsi',
        reimbursementsAccountDescription:
            'Scegli il conto bancario che userai per i rimborsi e creeremo il relativo pagamento in NetSuite.',
    },
    exportDate: {
        description: 'Usa questa data quando esporti i report su NetSuite.',
        label: 'Data di esportazione',
        values: {
            EXPORTED: {
                description: 'Data in cui il report è stato esportato su NetSuite.',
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
    exportDescription: 'Configura come esportare i dati di Tallivo su NetSuite.',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            "Se imposti l'esportazione delle carte aziendali su report di spesa, i fornitori NetSuite e i conti di registrazione delle singole carte verranno disabilitati.\n\nNon preoccuparti: conserveremo le tue scelte precedenti, nel caso volessi tornare indietro.",
        values: {
            EXPENSE_REPORT: {
                label: 'Report di spesa',
                nonReimbursableDescription: 'Le spese delle carte aziendali verranno esportate su NetSuite come report di spesa.',
                reimbursableDescription: 'Le spese anticipate verranno esportate su NetSuite come report di spesa.',
            },
            JOURNAL_ENTRY: {
                label: 'Scritture contabili',
                nonReimbursableDescription: `Le spese delle carte aziendali verranno esportate come scritture contabili nel conto NetSuite indicato di seguito.${COMPANY_CARD_VENDOR}`,
                reimbursableDescription: `Le spese anticipate verranno esportate come scritture contabili sul conto NetSuite specificato di seguito.${OUT_OF_POCKET_VENDOR}`,
            },
            VENDOR_BILL: {
                label: 'Fatture fornitore',
                nonReimbursableDescription: `Le spese delle carte aziendali verranno esportate come fatture da pagare al fornitore NetSuite indicato di seguito.${COMPANY_CARD_VENDOR}`,
                reimbursableDescription: `Le spese anticipate verranno esportate come fatture da pagare al fornitore NetSuite indicato di seguito.${OUT_OF_POCKET_VENDOR}`,
            },
        },
    },
    exportInvoices: 'Esporta le fatture in',
    exportToNextOpenPeriod: 'Esporta nel prossimo periodo aperto',
    foreignCurrencyAmount: "Esporta l'importo in valuta estera",
    import: {
        crossSubsidiaryCustomers: 'Clienti/progetti di più controllate',
        customersOrJobs: {
            customers: 'clienti',
            importCustomers: 'Importa clienti',
            importJobs: 'Importa progetti',
            jobs: 'progetti',
            // Joins the field names with " e " and adds the import type after a comma. With
            // "clienti" and "progetti" as fields and "tag" as type it gives "clienti e progetti,
            // tag"; a single field appears without the conjunction. At least one field is
            // expected, since an empty array would leave the text starting with the comma. The
            // lowercase customers and jobs strings above are in the right form to be used as
            // fields.
            label: ({importFields, importType}) => `${importFields.join(' e ')}, ${importType}`,
            subtitle: 'Scegli come gestire in Tallivo i *clienti* e i *progetti* di NetSuite.',
            title: 'Clienti/progetti',
        },
        expenseCategories: 'Categorie di spesa',
        expenseCategoriesDescription: 'Le tue categorie di spesa di NetSuite verranno importate in Tallivo come categorie.',
        importCustomFields: {
            chooseOptionBelow: "Scegli un'opzione qui sotto:",
            customLists: {
                addForm: {
                    listNameTitle: 'Scegli un elenco personalizzato',
                    mappingTitle: 'Come va visualizzato in Tallivo questo elenco personalizzato?',
                    // The three steps come out numbered 1 to 3, followed by the closing line. The
                    // last argument replaces the default link text with "sito di assistenza". As a
                    // function, the footer is built on the call rather than while the module
                    // loads.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            'Per trovare gli ID dei campi di transazione in NetSuite, segui questi passaggi:',
                            [
                                'Digita "Transaction Line Fields" nella ricerca globale.',
                                'Apri un elenco personalizzato.',
                                "Trova l'ID del campo di transazione sulla sinistra.",
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                            'sito di assistenza',
                        ),
                    transactionFieldIDTitle: "Qual è l'ID del campo di transazione?",
                },
                addText: 'Aggiungi elenco personalizzato',
                emptyTitle: 'Aggiungi un elenco personalizzato',
                errors: {
                    uniqueTransactionFieldIDError: 'Esiste già un elenco personalizzato con questo ID del campo di transazione',
                },
                fields: {
                    internalID: 'ID interno',
                    listName: 'Nome',
                    mapping: 'Visualizzato come',
                    transactionFieldID: 'ID del campo di transazione',
                },
                // Returns the bare address, the same one linked in the transaction field footer
                // above. The visible words are in helpLinkText, and helpText continues the
                // sentence after the link.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: 'Visualizza istruzioni dettagliate',
                helpText: 'su come configurare elenchi personalizzati.',
                recordTitle: 'Elenco personalizzato',
                removePrompt: 'Sei sicuro di voler rimuovere questo elenco personalizzato?',
                removeTitle: 'Rimuovi elenco personalizzato',
                title: 'Elenchi personalizzati',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: 'Qual è il nome del record personalizzato?',
                    // No site wording is passed, so the closing link reads "sito di aiuto". The
                    // first two steps are the same as in customRecordScriptIDFooter; only the last
                    // one tells the user which ID to copy, so a change to the search steps belongs
                    // in both.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            'Per trovare gli ID interni dei record personalizzati in NetSuite, segui questi passaggi:',
                            [
                                'Digita "Transaction Line Fields" nella ricerca globale.',
                                'Apri un record personalizzato.',
                                "Trova l'ID interno sulla sinistra.",
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: 'Come va visualizzato in Tallivo questo record personalizzato?',
                    customRecordName: 'Nome del record personalizzato',
                    // The empty array is intentional input: the whole instruction fits in the
                    // lead, so there is nothing to number. withInstructions then drops the list
                    // and returns two paragraphs, the lead and the help link.
                    customRecordNameFooter: () =>
                        withInstructions(
                            'Trovi i nomi dei record personalizzati in NetSuite digitando "Transaction Column Field" nella ricerca globale.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                            'sito di assistenza',
                        ),
                    customRecordNameTitle: 'Qual è il nome del record personalizzato?',
                    // Leads to the script ID where customRecordInternalIDFooter leads to the
                    // internal one. The matching title and field label call this value the
                    // transaction column ID, so keep the three texts in step when renaming it.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            'Per trovare gli ID script dei record personalizzati in NetSuite, segui questi passaggi:',
                            [
                                'Digita "Transaction Line Fields" nella ricerca globale.',
                                'Apri un record personalizzato.',
                                "Trova l'ID script sulla sinistra.",
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: "Qual è l'ID della colonna transazione?",
                    customSegmentAddTitle: 'Qual è il nome del segmento personalizzato?',
                    // The lead itself holds two paragraphs, split by its own blank line. The first
                    // asks the user to switch on the display of internal IDs, and the second
                    // introduces the steps. Keeping that condition outside the array means the
                    // numbering 1 to 4 covers just the search; without the setting, the ID in step
                    // 4 might not be visible to the user.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            'Per prima cosa, assicurati di aver abilitato gli ID interni in NetSuite in *Home > Set Preferences > Show Internal ID.*\n\nPer trovare gli ID interni dei segmenti personalizzati in NetSuite, segui questi passaggi:',
                            [
                                'Vai su *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Apri un segmento personalizzato.',
                                'Fai clic sul link accanto a *Custom Record Type*.',
                                "Trova l'ID interno nella tabella in basso.",
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: "Qual è l'ID interno?",
                    customSegmentMappingTitle: 'Come va visualizzato in Tallivo questo segmento personalizzato?',
                    customSegmentName: 'Nome del segmento personalizzato',
                    // Segment counterpart of customRecordNameFooter, again with no steps. The
                    // difference is where to look: segments are listed under a menu path, whereas
                    // record names are found through the global search.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'Trovi i nomi dei segmenti personalizzati in NetSuite in *Customization > Lists, Records, & Fields > Custom Segments*.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                            'sito di assistenza',
                        ),
                    customSegmentNameTitle: 'Qual è il nome del segmento personalizzato?',
                    // Steps 1 to 3 are common, but 4 and 5 are alternatives even though they are
                    // numbered in sequence. To show the segment as a tag, the user takes the Field
                    // ID from Transaction Columns; to show it as a report field, from
                    // Transactions. The choice therefore has to agree with the mapping selected
                    // for the segment, since a tag works per line item and a report field per
                    // report.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            'Per trovare gli ID script dei segmenti personalizzati in NetSuite, segui questi passaggi:',
                            [
                                'Vai su *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Apri un segmento personalizzato.',
                                'Fai clic sulla scheda *Application and Sourcing* in basso.',
                                'Per visualizzare il segmento in Tallivo come *tag* (a livello di voce di dettaglio), fai clic sulla sottoscheda *Transaction Columns* e usa il *Field ID*.',
                                'Per visualizzare il segmento in Tallivo come *campo del report* (a livello di report), fai clic sulla sottoscheda *Transactions* e usa il *Field ID*.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentScriptIDTitle: "Qual è l'ID script?",
                    recordTitle: 'Record personalizzato',
                    segmentRecordType: 'Vuoi aggiungere un segmento personalizzato o un record personalizzato?',
                    segmentTitle: 'Segmento personalizzato',
                },
                addText: 'Aggiungi segmento/record personalizzato',
                emptyTitle: 'Aggiungi un segmento o un record personalizzato',
                errors: {
                    // Lowercases the field name because it lands mid-sentence: "Nome" gives "con
                    // questo nome esiste già". An ID label is lowercased as well, so "ID interno"
                    // becomes "id interno". The name must be a string, as a missing value would
                    // throw here. "Questo" also assumes a masculine field name.
                    uniqueFieldError: ({fieldName}) => `Un segmento/record personalizzato con questo ${fieldName.toLowerCase()} esiste già`,
                },
                fields: {
                    customRecordScriptID: 'ID colonna transazione',
                    internalID: 'ID interno',
                    mapping: 'Visualizzato come',
                    scriptID: 'ID script',
                    segmentName: 'Nome',
                },
                // Same address that the custom record footers and the segment name footer link to,
                // returned on its own so that helpLinkText can serve as the visible link.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: 'Visualizza istruzioni dettagliate',
                helpText: 'sulla configurazione di segmenti/record personalizzati.',
                recordTitle: 'Segmento/record personalizzato',
                removePrompt: 'Sei sicuro di voler rimuovere questo segmento/record personalizzato?',
                removeTitle: 'Rimuovi segmento/record personalizzato',
                title: 'Segmenti/record personalizzati',
            },
            // Lists the import types with " e " between them: "tag" and "campi del report" give
            // "Importati come tag e campi del report". A single type is shown alone, and an empty
            // array would leave the phrase without its ending, so call it once something is
            // imported.
            label: ({importedTypes}) => `Importati come ${importedTypes.join(' e ')}`,
            // Inserts the field name exactly as given, without the lowercasing done in
            // uniqueFieldError, so the capitals of the label are kept: "Nome" gives "inserisci il
            // Nome".
            requiredFieldError: ({fieldName}) => `Per favore, inserisci il ${fieldName}`,
        },
        importFields: {
            classes: {
                subtitle: 'Scegli come gestire le *classi* in Tallivo.',
                title: 'Classi',
            },
            departments: {
                subtitle: 'Scegli come gestire in Tallivo i *dipartimenti* di NetSuite.',
                title: 'Dipartimenti',
            },
            locations: {
                subtitle: 'Scegli come gestire le *località* in Tallivo.',
                title: 'Località',
            },
        },
        importTaxDescription: 'Importa i gruppi di tasse da NetSuite.',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: "Non importato in Tallivo, applicato all'esportazione",
                // Used for the option that imports nothing: the value is taken from the employee
                // record when the report is exported. The field name sits mid-sentence and is
                // inserted unchanged, so it should arrive in lowercase, for example "classi".
                footerContent: ({importField}) =>
                    `Se utilizzi ${importField} in NetSuite, applicheremo il valore predefinito impostato nel record del dipendente all'esportazione come report di spesa o scrittura contabile.`,
                label: 'Impostazione predefinita dipendente NetSuite',
            },
            REPORT_FIELD: {
                description: 'Livello del report',
                // A report field holds one value for the whole report, so the text warns that the
                // selection reaches all of its expenses. The name is passed through toStartCase
                // because it opens the sentence, in quotes, as the title of a field; the
                // NETSUITE_DEFAULT footer above uses it as an ordinary word instead.
                footerContent: ({importField}) =>
                    `La selezione in "${toStartCase(importField)}" verrà applicata a tutte le spese nel report di un dipendente.`,
                label: 'Campi del report',
            },
            TAG: {
                description: 'Livello voce di dettaglio',
                // Contrast with REPORT_FIELD: a tag is chosen separately on individual expenses,
                // so one report can mix several values. The name gets the same toStartCase
                // treatment and quotes, which keeps the two footers consistent when the user
                // switches between the options.
                footerContent: ({importField}) =>
                    `"${toStartCase(importField)}" sarà selezionabile per ogni singola spesa nel report di un dipendente.`,
                label: 'Tag',
            },
        },
    },
    invoiceItem: {
        label: 'Voce di fattura',
        values: {
            create: {
                description: 'All\'esportazione creeremo per te una "voce di fattura Tallivo" (se non esiste già).',
                label: 'Creane uno per me',
            },
            select: {
                description: "Assoceremo le fatture di Tallivo all'elemento selezionato qui sotto.",
                label: 'Seleziona esistente',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: 'Conto delle tasse provinciali per le scritture contabili',
    journalEntriesTaxPostingAccount: 'Conto delle tasse per le scritture contabili',
    journalPostingPreference: {
        label: 'Preferenza di registrazione delle scritture contabili',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'Singola voce dettagliata per ciascun report',
            JOURNALS_POSTING_TOTAL_LINE: 'Voce singola per ogni spesa',
        },
    },
    noAccountsFound: 'Nessun conto trovato',
    noAccountsFoundDescription: 'Aggiungi il conto in NetSuite e sincronizza di nuovo la connessione',
    noItemsFound: 'Nessuna voce di fattura trovata',
    noItemsFoundDescription: 'Aggiungi voci di fattura in NetSuite e sincronizza di nuovo la connessione',
    noSubsidiariesFound: 'Nessuna controllata trovata',
    noSubsidiariesFoundDescription: 'Aggiungi una controllata in NetSuite e sincronizza di nuovo la connessione',
    noVendorsFound: 'Nessun fornitore trovato',
    noVendorsFoundDescription: 'Aggiungi fornitori in NetSuite e sincronizza di nuovo la connessione',
    nonReimbursableJournalPostingAccount: 'Conto di registrazione delle spese non rimborsabili',
    reimbursableJournalPostingAccount: 'Conto di registrazione delle spese rimborsabili',
    subsidiary: 'Controllata',
    subsidiarySelectDescription: 'Scegli la controllata di NetSuite da cui importare i dati.',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'In NetSuite, vai su *Setup > Users/Roles > Access Tokens* > crea un token di accesso per l\'app "Tallivo" e il ruolo "Tallivo Integration" o "Administrator".\n\n*Importante:* salva il *Token ID* e il *Token Secret* di questo passaggio. Ti serviranno nel prossimo.',
                title: 'Crea un token di accesso',
            },
            enableSoapServices: {
                description: 'In NetSuite, vai su *Setup > Company > Enable Features > SuiteCloud* > abilita *SOAP Web Services*.',
                title: 'Abilita i servizi web SOAP',
            },
            enableTokenAuthentication: {
                description: 'In NetSuite, vai su *Setup > Company > Enable Features > SuiteCloud* > abilita *token-based authentication*.',
                title: "Abilita l'autenticazione tramite token",
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'NetSuite Account ID',
                    netSuiteTokenID: 'Token ID',
                    netSuiteTokenSecret: 'Token Secret',
                },
                netSuiteAccountIDDescription: 'In NetSuite, vai su *Setup > Integration > SOAP Web Services Preferences*.',
                title: 'Inserisci le tue credenziali NetSuite',
            },
            installBundle: {
                description:
                    'In NetSuite, vai su *Customization > SuiteBundler > Search & Install Bundles* > cerca "Tallivo" > installa il pacchetto.',
                title: 'Installa il pacchetto Tallivo',
            },
        },
        title: 'Configurazione di NetSuite',
    },
} satisfies TranslationTable['workspace']['netsuite'];
