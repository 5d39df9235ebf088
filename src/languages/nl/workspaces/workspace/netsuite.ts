/*
 * Provides the Dutch texts for the NetSuite connection: setting it up with tokens, choosing what
 * to import, and deciding how and when to export. Fixed labels are strings, and texts that depend
 * on field names or import types are functions. The longer help footers are built by
 * withInstructions, which joins an introduction, numbered steps and a help link into one Markdown
 * text. Help links come from CONST and are read only when a footer or link function is called,
 * whereas the two vendor hints below are pasted into their descriptions as the module loads.
 */
import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

/**
 * Appended to the out-of-pocket descriptions for journal entries and vendor bills. It opens with
 * two line breaks so that it becomes a paragraph of its own straight after the description's full
 * stop. It has to be declared above netsuite, because the template strings there read it while the
 * object is being built.
 */
const VENDOR_PER_CARD =
    '\n\nAls je voor elke kaart een specifieke leverancier wilt instellen, ga naar *Instellingen > Domeinen > Bedrijfskaarten*.\n';

/**
 * Company card counterpart of VENDOR_PER_CARD, used for the journal entry and vendor bill
 * descriptions of card expenses. The two differ by a single word, so a change to the settings path
 * must be made in both. The expense report descriptions use neither.
 */
const VENDOR_PER_COMPANY_CARD =
    '\n\nAls je voor elke kaart een specifieke leverancier wilt instellen, ga dan naar *Instellingen > Domeinen > Bedrijfskaarten*.\n';

/**
 * Builds a help footer in Markdown: the introduction, the steps as a numbered list and a closing
 * line in italics with a link. Pass the steps without numbers, since numbering happens here. The
 * site argument is only the visible link text and can be left out; the address comes from
 * helpLink.
 */
function withInstructions(lead: string, steps: string[], helpLink: string, site = 'help-site') {
    // The index starts at 0, hence the + 1: two steps 'A' and 'B' become "1. A" and "2. B" on
    // separate lines. An empty array gives an empty string, which the next statement relies on.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // filter(Boolean) removes the list when there were no steps. Without it the join would put two
    // separators in a row, four line breaks, between the introduction and the link. With steps the
    // result has three blocks, each split from the next by one blank line.
    return [lead, list, `_Voor meer gedetailleerde instructies, [bezoek onze ${site}](${helpLink})_.`].filter(Boolean).join('\n\n');
}

/**
 * Upper-case keys such as ACCRUAL or VENDOR_BILL are option values used as lookup keys, so
 * translate the text and never the key. Where an option appears in two groups, as in alternateText
 * and values under accountingMethods, both need the same keys. The tokenInput steps are stored
 * alphabetically, which is not the order in which to carry them out: createAccessToken tells the
 * reader to keep the token ID and secret for the next step, which is where enterCredentials asks
 * for them.
 */
export const netsuite = {
    advancedConfig: {
        accountingMethods: {
            alternateText: {
                ACCRUAL: 'Uit eigen zak gemaakte uitgaven worden geëxporteerd wanneer ze definitief zijn goedgekeurd.',
                CASH: 'Uit eigen zak gemaakte uitgaven worden geëxporteerd wanneer ze zijn betaald.',
            },
            description: 'Kies wanneer u de uitgaven wilt exporteren:',
            label: 'Wanneer exporteren',
            values: {
                ACCRUAL: 'Transactiebasis',
                CASH: 'Kasbasis',
            },
        },
        approvalAccount: 'Goedkeuringsrekening crediteuren',
        approvalAccountDescription:
            'Kies de rekening waarop transacties in NetSuite worden goedgekeurd. Als je vergoede rapporten synchroniseert, worden hierop ook de factuurbetalingen aangemaakt.',
        autoCreateEntities: 'Werknemers/leveranciers automatisch aanmaken',
        autoSyncDescription: 'Tallivo synchroniseert elke dag automatisch met NetSuite.',
        customFormID: 'ID van aangepast formulier',
        customFormIDDescription:
            'Standaard maakt Tallivo boekingen met het transactieformulier dat in NetSuite de voorkeur heeft. Je kunt ook een ander transactieformulier opgeven.',
        customFormIDNonReimbursable: 'Uitgave op bedrijfskaart',
        customFormIDReimbursable: 'Uit eigen zak gemaakte uitgave',
        daruzuzionsAccount: 'Ontvangstenrekening',
        daruzuzionsAccountDescription:
            'Facturen die in Tallivo als betaald zijn gemarkeerd en naar NetSuite zijn geëxporteerd, verschijnen op de onderstaande rekening.',
        defaultApprovalAccount: 'NetSuite-standaard',
        enableCategories: 'Nieuw geïmporteerde categorieën inschakelen',
        error: {
            customFormID: 'Voer een geldige numerieke formulier-ID in',
        },
        exportJournalsTo: {
            description:
                'Zodra een journaalpost in Tallivo is aangemaakt en in NetSuite is geboekt, kan NetSuite die langs een extra goedkeuringsniveau sturen.',
            label: 'Goedkeuringsniveau voor journaalposten',
            values: {
                JOURNALS_APPROVAL_PENDING: 'In afwachting van goedkeuring',
                JOURNALS_APPROVED: 'Goedgekeurd voor boeking',
                JOURNALS_APPROVED_NONE: 'NetSuite standaardvoorkeur',
            },
        },
        exportReportsTo: {
            description:
                'Voor onkostendeclaraties die in Tallivo zijn goedgekeurd en naar NetSuite zijn geëxporteerd, kun je vóór de boeking een extra goedkeuringsniveau in NetSuite instellen.',
            label: 'Goedkeuringsniveau voor onkostendeclaraties',
            values: {
                REPORTS_ACCOUNTING_APPROVED: 'Alleen door boekhouding goedgekeurd',
                REPORTS_APPROVED_BOTH: 'Door supervisor en boekhouding goedgekeurd',
                REPORTS_APPROVED_NONE: 'NetSuite standaardvoorkeur',
                REPORTS_SUPERVISOR_APPROVED: 'Alleen door supervisor goedgekeurd',
            },
        },
        exportVendorBillsTo: {
            description:
                'Voor leveranciersfacturen die in Tallivo zijn goedgekeurd en naar NetSuite zijn geëxporteerd, kun je vóór de boeking een extra goedkeuringsniveau in NetSuite instellen.',
            label: 'Goedkeuringsniveau voor leveranciersfacturen',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: 'In afwachting van goedkeuring',
                VENDOR_BILLS_APPROVED: 'Goedgekeurd voor boeking',
                VENDOR_BILLS_APPROVED_NONE: 'NetSuite standaardvoorkeur',
            },
        },
        inviteEmployees: 'Werknemers uitnodigen en goedkeuringen instellen',
        inviteEmployeesDescription:
            'Importeer werknemersrecords uit NetSuite en nodig werknemers uit voor deze werkruimte. Je goedkeuringsworkflow staat standaard op goedkeuring door de manager en is verder in te stellen op de pagina Leden.',
        reimbursedReportsDescription:
            'Telkens als een rapport met Tallivo ACH wordt betaald, wordt de factuurbetaling aangemaakt op de onderstaande NetSuite-rekening.',
        reimbursementsAccount: 'Vergoedingsrekening',
        reimbursementsAccountDescription:
            'Kies de bankrekening die je voor vergoedingen gebruikt, dan maken wij de bijbehorende betaling in NetSuite aan.',
    },
    exportDate: {
        description: 'Gebruik deze datum bij het exporteren van rapporten naar NetSuite.',
        label: 'Exportdatum',
        values: {
            EXPORTED: {
                description: 'Datum waarop het rapport is geëxporteerd naar NetSuite.',
                label: 'Exportdatum',
            },
            LAST_EXPENSE: {
                description: 'Datum van de meest recente uitgave op het rapport.',
                label: 'Datum van laatste uitgave',
            },
            SUBMITTED: {
                description: 'Datum waarop het rapport ter goedkeuring is ingediend.',
                label: 'Indieningsdatum',
            },
        },
    },
    exportDescription: 'Bepaal hoe Tallivo-gegevens naar NetSuite worden geëxporteerd.',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            'Als je de exportinstelling voor bedrijfskaarten wijzigt naar onkostenrapporten, worden NetSuite-leveranciers en boekingsrekeningen voor individuele kaarten uitgeschakeld.\n\nGeen zorgen, we bewaren je vorige selecties nog steeds voor het geval je later terug wilt schakelen.',
        values: {
            EXPENSE_REPORT: {
                label: 'Onkostendeclaraties',
                nonReimbursableDescription: 'Uitgaven op bedrijfskaarten worden als onkostendeclaraties naar NetSuite geëxporteerd.',
                reimbursableDescription: 'Uit eigen zak gemaakte uitgaven worden als onkostendeclaraties naar NetSuite geëxporteerd.',
            },
            JOURNAL_ENTRY: {
                label: 'Journaalposten',
                nonReimbursableDescription: `Uitgaven op bedrijfskaarten worden als journaalposten geëxporteerd naar het hieronder opgegeven NetSuite-rekening.${VENDOR_PER_COMPANY_CARD}`,
                reimbursableDescription: `Uit eigen zak gemaakte uitgaven worden geëxporteerd als journaalposten naar de hieronder opgegeven NetSuite-rekening.${VENDOR_PER_CARD}`,
            },
            VENDOR_BILL: {
                label: 'Leveranciersfacturen',
                nonReimbursableDescription: `Uitgaven op bedrijfskaarten worden geëxporteerd als facturen, te betalen aan de hieronder opgegeven NetSuite-leverancier.${VENDOR_PER_COMPANY_CARD}`,
                reimbursableDescription: `Uit eigen zak gemaakte uitgaven worden geëxporteerd als facturen, te betalen aan de hieronder opgegeven NetSuite-leverancier.${VENDOR_PER_CARD}`,
            },
        },
    },
    exportInvoices: 'Facturen exporteren naar',
    exportToNextOpenPeriod: 'Exporteren naar de volgende open periode',
    foreignCurrencyAmount: 'Bedrag in vreemde valuta exporteren',
    import: {
        crossSubsidiaryCustomers: 'Klanten/projecten van meerdere dochterondernemingen',
        customersOrJobs: {
            customers: 'klanten',
            importCustomers: 'Klanten importeren',
            importJobs: 'Projecten importeren',
            jobs: 'projecten',
            // Joins the fields with "en" and adds the import type after a comma: ['klanten',
            // 'projecten'] with 'tags' gives "klanten en projecten, tags". A single field gets no
            // joining word, three fields get "en" twice, and an empty array leaves the text
            // starting with the comma.
            label: ({importFields, importType}) => `${importFields.join(' en ')}, ${importType}`,
            subtitle: 'Kies hoe Tallivo omgaat met *klanten* en *projecten* uit NetSuite.',
            title: 'Klanten/projecten',
        },
        expenseCategories: 'Uitgavencategorieën',
        expenseCategoriesDescription: 'Je NetSuite-uitgavencategorieën worden als categorieën in Tallivo geïmporteerd.',
        importCustomFields: {
            chooseOptionBelow: 'Kies hieronder een optie:',
            customLists: {
                addForm: {
                    listNameTitle: 'Kies een aangepaste lijst',
                    mappingTitle: 'Hoe moet deze aangepaste lijst in Tallivo worden weergegeven?',
                    // Gives three numbered steps followed by the link to the custom lists help
                    // page. Being a function, it builds the text and reads the link on each call
                    // instead of while the module loads.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            "Zo vind je transactieveld-ID's in NetSuite:",
                            [
                                'Typ "Transaction Line Fields" in de algemene zoekfunctie.',
                                'Open een aangepaste lijst.',
                                'De transactieveld-ID staat links.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: 'Wat is de transactieveld-ID?',
                },
                addText: 'Aangepaste lijst toevoegen',
                emptyTitle: 'Voeg een aangepaste lijst toe',
                errors: {
                    uniqueTransactionFieldIDError: 'Er bestaat al een aangepaste lijst met deze transactieveld-ID',
                },
                fields: {
                    internalID: 'Interne ID',
                    listName: 'Naam',
                    mapping: 'Weergegeven als',
                    transactionFieldID: 'Transactieveld-ID',
                },
                // Returns just the address, the same one that transactionFieldIDFooter links to.
                // The visible words are in helpLinkText, and helpText starts in lower case because
                // it continues that phrase.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: 'Bekijk gedetailleerde instructies',
                helpText: 'over het configureren van aangepaste lijsten.',
                recordTitle: 'Aangepaste lijst',
                removePrompt: 'Weet je zeker dat je deze aangepaste lijst wilt verwijderen?',
                removeTitle: 'Aangepaste lijst verwijderen',
                title: 'Aangepaste lijsten',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: 'Wat is de naam van het aangepaste record?',
                    // Takes the reader along the same NetSuite route as
                    // customRecordScriptIDFooter, and only the introduction and the last step name
                    // a different ID. If the search term or the second step changes, update both.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            "Zo vind je de interne ID's van aangepaste records in NetSuite:",
                            [
                                'Typ "Transaction Line Fields" in de algemene zoekfunctie.',
                                'Open een aangepast record.',
                                'De interne ID staat links.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: 'Hoe moet dit aangepaste record in Tallivo worden weergegeven?',
                    customRecordName: 'Naam van aangepast record',
                    // The whole instruction fits in the introduction, so the steps array is empty
                    // and withInstructions leaves the list out. The result is two paragraphs: this
                    // sentence and the help link. The array still has to be passed because the
                    // link and its visible text come after it in the argument list.
                    customRecordNameFooter: () =>
                        withInstructions(
                            'Je vindt de namen van aangepaste records in NetSuite door "Transaction Column Field" in de algemene zoekfunctie te typen.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                            'help site',
                        ),
                    customRecordNameTitle: 'Wat is de naam van het aangepaste record?',
                    // Differs from customRecordInternalIDFooter in the ID it points to, the script
                    // ID at the left of the opened record. The matching title,
                    // customRecordScriptIDTitle, calls this same value the transaction column ID,
                    // as does the customRecordScriptID field label.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            "Zo vind je de script-ID's van aangepaste records in NetSuite:",
                            [
                                'Typ "Transaction Line Fields" in de algemene zoekfunctie.',
                                'Open een aangepast record.',
                                'De script-ID staat links.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: 'Wat is de transactiekolom-ID?',
                    customSegmentAddTitle: 'Wat is de naam van het aangepaste segment?',
                    // The introduction holds two paragraphs of its own, so the finished footer has
                    // four blocks: switching on internal IDs, the heading, four steps and the
                    // link. The setting comes before the numbered list because the last step reads
                    // an ID that this preference makes visible. Menu names between asterisks stay
                    // in English, while the sentences around them are Dutch.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            "Schakel eerst interne ID's in NetSuite in onder *Home > Set Preferences > Show Internal ID.*\n\nZo vind je de interne ID's van aangepaste segmenten in NetSuite:",
                            [
                                'Ga naar *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Open een aangepast segment.',
                                'Klik op de link naast *Custom Record Type*.',
                                'De interne ID staat in de tabel onderaan.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                            'help site',
                        ),
                    customSegmentInternalIDTitle: 'Wat is de interne ID?',
                    customSegmentMappingTitle: 'Hoe moet dit aangepaste segment in Tallivo worden weergegeven?',
                    customSegmentName: 'Naam van aangepast segment',
                    // Like customRecordNameFooter, this passes no steps, so the output is one
                    // sentence and the link line. It leaves out the last argument and so gets the
                    // default link text.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'U kunt aangepaste segmentnamen vinden in NetSuite op de pagina *Customizations > Links, Records & Fields > Custom Segments*.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: 'Wat is de naam van het aangepaste segment?',
                    // The third step is one array item with its own line breaks and indented a and
                    // b lines. withInstructions numbers items, not lines, so only "3. " is put in
                    // front and the two choices stay beneath it. As separate items they would
                    // become steps 4 and 5. The choice decides which ID to copy: a tag, set per
                    // line, uses the Transaction Columns subtab, and a report field, set per
                    // report, uses Transactions.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            "Zo vind je de script-ID's van aangepaste segmenten in NetSuite:",
                            [
                                'Ga naar *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Open een aangepast segment.',
                                'Klik onderaan op het tabblad *Application and Sourcing* en dan:\n    a. Voor weergave als *tag* (op regelniveau) in Tallivo: klik op het subtabblad *Transaction Columns* en gebruik de *Field ID*.\n    b. Voor weergave als *rapportveld* (op rapportniveau) in Tallivo: klik op het subtabblad *Transactions* en gebruik de *Field ID*.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                            'help site',
                        ),
                    customSegmentScriptIDTitle: 'Wat is de script-ID?',
                    recordTitle: 'Aangepast record',
                    segmentRecordType: 'Wil je een aangepast segment of een aangepast record toevoegen?',
                    segmentTitle: 'Aangepast segment',
                },
                addText: 'Aangepast segment/record toevoegen',
                emptyTitle: 'Voeg een aangepast segment of record toe',
                errors: {
                    // Lowers the whole field name because it stands in the middle of the sentence,
                    // so 'Naam' gives "met deze naam bestaat al". This affects abbreviations too:
                    // 'Script-ID' becomes "script-id". A missing fieldName would throw here, as
                    // toLowerCase is called on it directly.
                    uniqueFieldError: ({fieldName}) => `Een aangepast segment/record met deze ${fieldName.toLowerCase()} bestaat al.`,
                },
                fields: {
                    customRecordScriptID: 'Transactiekolom-ID',
                    internalID: 'Interne ID',
                    mapping: 'Weergegeven als',
                    scriptID: 'Script-ID',
                    segmentName: 'Naam',
                },
                // Address only, as with the custom lists helpLink, but pointing at the custom
                // segments page. The helpLinkText and helpText beside it supply the words.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: 'Bekijk gedetailleerde instructies',
                helpText: 'over het configureren van aangepaste segmenten/records.',
                recordTitle: 'Aangepast segment/record',
                removePrompt: 'Weet je zeker dat je dit aangepaste segment/record wilt verwijderen?',
                removeTitle: 'Aangepast segment/record verwijderen',
                title: 'Aangepaste segmenten/records',
            },
            // ['Tags', 'Rapportvelden'] gives "Geïmporteerd als Tags en Rapportvelden", and a
            // single type appears without "en". An empty array would leave the sentence unfinished
            // after "als", so pass at least one type.
            label: ({importedTypes}) => `Geïmporteerd als ${importedTypes.join(' en ')}`,
            // Unlike uniqueFieldError, this keeps the capitals of the field name: 'Interne ID'
            // gives "Voer alstublieft de Interne ID in." The article "de" is fixed, whatever name
            // is passed.
            requiredFieldError: ({fieldName}) => `Voer alstublieft de ${fieldName} in.`,
        },
        importFields: {
            classes: {
                subtitle: 'Kies hoe Tallivo omgaat met *klassen*.',
                title: 'Klassen',
            },
            departments: {
                subtitle: 'Kies hoe Tallivo omgaat met de *afdelingen* uit NetSuite.',
                title: 'Afdelingen',
            },
            locations: {
                subtitle: 'Kies hoe Tallivo omgaat met *locaties*.',
                title: 'Locaties',
            },
        },
        importTaxDescription: 'Importeer belastinggroepen uit NetSuite.',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: 'Niet geïmporteerd in Tallivo, toegepast bij exporteren',
                // Used when the field is not imported and NetSuite's employee default is applied
                // at export. The field name is inserted unchanged because it falls in
                // mid-sentence, so pass it in the form it should have there. The text ties this
                // default to exports as expense report or journal entry.
                footerContent: ({importField}) =>
                    `Als je ${importField} in NetSuite gebruikt, passen we de standaardinstelling toe die in het werknemersrecord is ingesteld bij export als onkostendeclaratie of journaalpost.`,
                label: 'Standaard van medewerker in NetSuite',
            },
            REPORT_FIELD: {
                description: 'Rapportniveau',
                // The field name is quoted as a label here, so it goes through toStartCase, unlike
                // in the NETSUITE_DEFAULT text. Report level means one choice covers all expenses
                // on the report; compare TAG, where the choice is made per expense.
                footerContent: ({importField}) =>
                    `De keuze bij '${toStartCase(importField)}' geldt voor alle uitgaven op het rapport van een werknemer.`,
                label: 'Rapportvelden',
            },
            TAG: {
                description: 'Regelniveau',
                // Line level: each expense on a report can get its own value, so two expenses on
                // one report may carry different departments. The quoted name is formatted as in
                // REPORT_FIELD, which keeps the two footers alike when a reader switches between
                // the options.
                footerContent: ({importField}) =>
                    `'${toStartCase(importField)}' is per uitgave op het rapport van een werknemer te kiezen.`,
                label: 'Tags',
            },
        },
    },
    invoiceItem: {
        label: 'Factuuritem',
        values: {
            create: {
                description: 'We zullen een "Tallivo factuurregelitem" voor je aanmaken bij export (als er nog geen bestaat).',
                label: 'Maak er een voor mij.',
            },
            select: {
                description: 'We koppelen facturen van Tallivo aan het hieronder geselecteerde item.',
                label: 'Bestaande selecteren',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: 'Boekingsrekening voor provinciale belasting op journaalposten',
    journalEntriesTaxPostingAccount: 'Boekingsrekening voor belasting op journaalposten',
    journalPostingPreference: {
        label: 'Boekingsvoorkeur voor journaalposten',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'Enkele, gespecificeerde invoer voor elk rapport',
            JOURNALS_POSTING_TOTAL_LINE: 'Enkele invoer voor elke uitgave',
        },
    },
    noAccountsFound: 'Geen rekeningen gevonden',
    noAccountsFoundDescription: 'Voeg de rekening toe in NetSuite en synchroniseer de verbinding opnieuw',
    noItemsFound: 'Geen factuuritems gevonden',
    noItemsFoundDescription: 'Voeg factuuritems toe in NetSuite en synchroniseer de verbinding opnieuw',
    noSubsidiariesFound: 'Geen dochterondernemingen gevonden',
    noSubsidiariesFoundDescription: 'Voeg een dochteronderneming toe in NetSuite en synchroniseer de verbinding opnieuw',
    noVendorsFound: 'Geen leveranciers gevonden',
    noVendorsFoundDescription: 'Voeg alstublieft leveranciers toe in NetSuite en synchroniseer de verbinding opnieuw.',
    nonReimbursableJournalPostingAccount: 'Journaalrekening voor niet-vergoedbare uitgaven',
    reimbursableJournalPostingAccount: 'Journaalrekening voor vergoedbare uitgaven',
    subsidiary: 'Dochteronderneming',
    subsidiarySelectDescription: 'Kies de dochteronderneming in NetSuite waarvan je gegevens wilt importeren.',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'Ga in NetSuite naar *Setup > Users/Roles > Access Tokens* > maak een toegangstoken voor de app "Tallivo" en de rol "Tallivo Integration" of "Administrator".\n\n*Belangrijk:* bewaar de *Token ID* en het *Token Secret* uit deze stap. Je hebt ze in de volgende stap nodig.',
                title: 'Maak een toegangstoken',
            },
            enableSoapServices: {
                description: 'Ga in NetSuite naar *Setup > Company > Enable Features > SuiteCloud* > schakel *SOAP Web Services* in.',
                title: 'Schakel SOAP-webservices in',
            },
            enableTokenAuthentication: {
                description:
                    'Ga in NetSuite naar *Setup > Company > Enable Features > SuiteCloud* > schakel *token-based authentication* in.',
                title: 'Schakel authenticatie met tokens in',
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'NetSuite Account ID',
                    netSuiteTokenID: 'Token-ID',
                    netSuiteTokenSecret: 'Tokengeheim',
                },
                netSuiteAccountIDDescription: 'Ga in NetSuite naar *Setup > Integration > SOAP Web Services Preferences*.',
                title: 'Voer je NetSuite-inloggegevens in',
            },
            installBundle: {
                description:
                    'Ga in NetSuite naar *Customization > SuiteBundler > Search & Install Bundles* > zoek naar "Tallivo" > installeer de bundel.',
                title: 'Installeer de Tallivo-bundel',
            },
        },
        title: 'NetSuite instellen',
    },
} satisfies TranslationTable['workspace']['netsuite'];
