/*
 * Provides the German texts for setting up NetSuite: entering credentials, choosing what is
 * imported and deciding how expenses are exported. Two helpers build the longer passages.
 * `vendorPerCard` runs while the module loads, and its result is embedded in the export
 * descriptions, whereas `withInstructions` runs each time a footer function is called and turns a
 * lead, some steps and a help link into one text. Texts that depend on the user's choices are
 * functions taking a single object. Many strings carry light markup such as *bold* and line
 * breaks, so they need a renderer that understands it.
 */
import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

/**
 * Builds a paragraph meant to be appended to another sentence, not shown alone. It is a function
 * declaration and therefore hoisted, but the constants that call it are not, so they have to stay
 * above the `netsuite` object.
 */
function vendorPerCard(path: string) {
    // The two leading line breaks separate the note from the sentence it follows, and the callers
    // add no space of their own. The asterisks set the menu path in bold; the text ends with a
    // line break.
    return `\n\nWenn Sie für jede Karte einen bestimmten Lieferanten festlegen möchten, gehen Sie zu *${path}*.\n`;
}

/**
 * Evaluated once at load and appended to `reimbursableDescription` for journal entries and vendor
 * bills. The expense report option doesn't use it. Declaring it below `netsuite` would throw a
 * ReferenceError on import, because the object's template strings read it immediately.
 */
const OUT_OF_POCKET_NOTE = vendorPerCard('Einstellungen > Domains > Firmenkarten');

/**
 * Counterpart for company card spending, appended to `nonReimbursableDescription` of the same two
 * destinations. It currently produces the same text as OUT_OF_POCKET_NOTE, but as a separate
 * constant its path can change without touching the out-of-pocket texts.
 */
const COMPANY_CARD_NOTE = vendorPerCard('Einstellungen > Domains > Firmenkarten');

/**
 * Joins up to three paragraphs: the lead, a numbered list and a closing sentence that links to the
 * help page. Steps are passed without numbers, since the numbering is added here. An empty `steps`
 * array is allowed and simply yields a text without a list, which the two name footers below rely
 * on.
 */
function withInstructions(lead: string, steps: string[], helpLink: string) {
    // The index starts at 0, hence the + 1: ['Suchen', 'Öffnen'] becomes '1. Suchen' and '2.
    // Öffnen' on separate lines. Single line breaks keep the steps together as one block. For an
    // empty array the result is an empty string.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // `filter(Boolean)` drops an empty list before joining. Without it, a call with no steps would
    // leave four line breaks in a row between the lead and the help sentence instead of two. The
    // help sentence is never dropped, as its fixed wording makes it non-empty even if the link is
    // missing. Underscores make it italic, with the Markdown link inside.
    return [lead, list, `_Für detailliertere Anweisungen, [besuchen Sie unsere Hilfeseite](${helpLink})_.`].filter(Boolean).join('\n\n');
}

/**
 * Parallel blocks have to stay in step: `accountingMethods` uses the keys ACCRUAL and CASH both
 * for the short labels and for the explanations, where ACCRUAL means export on final approval and
 * CASH export on payment. In the three approval blocks, each key ending in _NONE stands for
 * NetSuite's own default preference. In `tokenInput.formSteps` the keys are sorted alphabetically,
 * which is not the order of the work: `createAccessToken` tells the user to keep the token ID and
 * secret, and `enterCredentials` has the fields for them.
 */
export const netsuite = {
    advancedConfig: {
        accountingMethods: {
            alternateText: {
                ACCRUAL: 'Auslagen werden exportiert, wenn sie endgültig genehmigt sind.',
                CASH: 'Auslagen werden exportiert, wenn sie bezahlt sind.',
            },
            description: 'Wählen Sie, wann die Ausgaben exportiert werden sollen:',
            label: 'Wann exportieren',
            values: {
                ACCRUAL: 'Periodengerecht',
                CASH: 'Zahlungsbasiert',
            },
        },
        approvalAccount: 'A/P Genehmigungskonto',
        approvalAccountDescription:
            'Wählen Sie das Konto, gegen das Transaktionen in NetSuite genehmigt werden. Wenn Sie erstattete Berichte synchronisieren, werden auch die Rechnungszahlungen gegen dieses Konto gebucht.',
        autoCreateEntities: 'Mitarbeiter/Lieferanten automatisch anlegen',
        autoSyncDescription: 'Tallivo synchronisiert sich täglich automatisch mit NetSuite.',
        customFormID: 'ID des benutzerdefinierten Formulars',
        customFormIDDescription:
            'Standardmäßig erstellt Tallivo Einträge mit dem in NetSuite bevorzugten Transaktionsformular. Sie können stattdessen auch ein bestimmtes Transaktionsformular angeben.',
        customFormIDNonReimbursable: 'Ausgabe mit Unternehmenskarte',
        customFormIDReimbursable: 'Auslage',
        daruzuzionsAccount: 'Inkassokonto',
        daruzuzionsAccountDescription:
            'Sobald Rechnungen in Tallivo als bezahlt markiert und nach NetSuite exportiert sind, erscheinen sie auf dem unten stehenden Konto.',
        defaultApprovalAccount: 'NetSuite-Standard',
        enableCategories: 'Neu importierte Kategorien aktivieren',
        error: {
            customFormID: 'Bitte geben Sie eine gültige numerische Formular-ID ein',
        },
        exportJournalsTo: {
            description:
                'Sobald ein Journaleintrag in Tallivo erstellt und an NetSuite übertragen ist, kann NetSuite ihn durch eine weitere Genehmigungsebene leiten.',
            label: 'Genehmigungsebene für Journaleinträge',
            values: {
                JOURNALS_APPROVAL_PENDING: 'Ausstehende Genehmigung',
                JOURNALS_APPROVED: 'Zur Buchung freigegeben',
                JOURNALS_APPROVED_NONE: 'NetSuite-Standardpräferenz',
            },
        },
        exportReportsTo: {
            description:
                'Sobald eine Spesenabrechnung in Tallivo genehmigt und nach NetSuite exportiert ist, können Sie in NetSuite vor der Buchung eine weitere Genehmigungsebene vorsehen.',
            label: 'Genehmigungsebene für Spesenabrechnungen',
            values: {
                REPORTS_ACCOUNTING_APPROVED: 'Nur Buchhaltung genehmigt',
                REPORTS_APPROVED_BOTH: 'Vorgesetzter und Buchhaltung genehmigt',
                REPORTS_APPROVED_NONE: 'NetSuite-Standardpräferenz',
                REPORTS_SUPERVISOR_APPROVED: 'Nur vom Vorgesetzten genehmigt',
            },
        },
        exportVendorBillsTo: {
            description:
                'Sobald eine Lieferantenrechnung in Tallivo genehmigt und nach NetSuite exportiert ist, können Sie in NetSuite vor der Buchung eine weitere Genehmigungsstufe vorsehen.',
            label: 'Genehmigungsstufe für Lieferantenrechnungen',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: 'Ausstehende Genehmigung',
                VENDOR_BILLS_APPROVED: 'Zur Buchung freigegeben',
                VENDOR_BILLS_APPROVED_NONE: 'NetSuite-Standardpräferenz',
            },
        },
        inviteEmployees: 'Mitarbeiter einladen und Genehmigungen festlegen',
        inviteEmployeesDescription:
            'Importieren Sie Mitarbeiterdatensätze aus NetSuite und laden Sie die Mitarbeiter in diesen Arbeitsbereich ein. Ihr Genehmigungsworkflow sieht standardmäßig die Genehmigung durch Vorgesetzte vor und lässt sich auf der Seite *Mitglieder* anpassen.',
        reimbursedReportsDescription:
            'Immer wenn ein Bericht per Tallivo ACH bezahlt wird, wird die zugehörige Rechnungszahlung auf dem unten stehenden NetSuite-Konto angelegt.',
        reimbursementsAccount: 'Erstattungskonto',
        reimbursementsAccountDescription: 'Wählen Sie das Bankkonto für Erstattungen, und wir legen die zugehörige Zahlung in NetSuite an.',
    },
    exportDate: {
        description: 'Dieses Datum beim Export von Berichten nach NetSuite verwenden.',
        label: 'Exportdatum',
        values: {
            EXPORTED: {
                description: 'Datum, an dem der Bericht nach NetSuite exportiert wurde.',
                label: 'Exportdatum',
            },
            LAST_EXPENSE: {
                description: 'Datum der jüngsten Ausgabe im Bericht.',
                label: 'Datum der letzten Ausgabe',
            },
            SUBMITTED: {
                description: 'Datum, an dem der Bericht zur Genehmigung eingereicht wurde.',
                label: 'Einreichungsdatum',
            },
        },
    },
    exportDescription: 'Legen Sie fest, wie Tallivo-Daten nach NetSuite exportiert werden.',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            'Wenn Sie den Export für Firmenkarten auf Spesenabrechnungen umstellen, werden NetSuite-Lieferanten und Buchungskonten für einzelne Karten deaktiviert.\n\nKeine Sorge, wir speichern Ihre bisherige Auswahl, falls Sie später zurückwechseln möchten.',
        values: {
            EXPENSE_REPORT: {
                label: 'Spesenabrechnungen',
                nonReimbursableDescription: 'Spesen von Firmenkarten werden als Spesenabrechnungen nach NetSuite exportiert.',
                reimbursableDescription: 'Auslagen werden als Spesenabrechnungen nach NetSuite exportiert.',
            },
            JOURNAL_ENTRY: {
                label: 'Journalbuchungen',
                nonReimbursableDescription: `Spesen von Firmenkarten werden als Journalbuchungen in das unten angegebene NetSuite-Konto exportiert.${COMPANY_CARD_NOTE}`,
                reimbursableDescription: `Auslagen werden als Journalbuchungen in das unten angegebene NetSuite-Konto exportiert.${OUT_OF_POCKET_NOTE}`,
            },
            VENDOR_BILL: {
                label: 'Lieferantenrechnungen',
                nonReimbursableDescription: `Spesen von Firmenkarten werden als Rechnungen exportiert, die an den unten angegebenen NetSuite-Lieferanten zu zahlen sind.${COMPANY_CARD_NOTE}`,
                reimbursableDescription: `Auslagen werden als Rechnungen exportiert, die an den unten angegebenen NetSuite-Lieferanten zu zahlen sind.${OUT_OF_POCKET_NOTE}`,
            },
        },
    },
    exportInvoices: 'Rechnungen exportieren nach',
    exportToNextOpenPeriod: 'In die nächste offene Periode exportieren',
    foreignCurrencyAmount: 'Fremdwährungsbetrag exportieren',
    import: {
        crossSubsidiaryCustomers: 'Gesellschaftsübergreifende Kunden/Projekte',
        customersOrJobs: {
            customers: 'Kunden',
            importCustomers: 'Kunden importieren',
            importJobs: 'Projekte importieren',
            jobs: 'Projekte',
            // ['Kunden', 'Projekte'] with type 'Tags' gives 'Kunden und Projekte, Tags', and a
            // single field gives 'Kunden, Tags'. An empty array would leave the text starting with
            // the comma, so at least one field should be passed. The values are inserted as given
            // and must already be translated.
            label: ({importFields, importType}) => `${importFields.join(' und ')}, ${importType}`,
            subtitle: 'Wählen Sie, wie *Kunden* und *Projekte* aus NetSuite in Tallivo behandelt werden.',
            title: 'Kunden/Projekte',
        },
        expenseCategories: 'Ausgabenkategorien',
        expenseCategoriesDescription: 'Ihre Ausgabenkategorien aus NetSuite werden als Kategorien in Tallivo importiert.',
        importCustomFields: {
            chooseOptionBelow: 'Wählen Sie unten eine Option:',
            customLists: {
                addForm: {
                    listNameTitle: 'Wählen Sie eine benutzerdefinierte Liste',
                    mappingTitle: 'Wie soll diese benutzerdefinierte Liste in Tallivo angezeigt werden?',
                    // A function, so the help link is read from CONST and the text assembled when
                    // the footer is requested, not at load. The result has three paragraphs: the
                    // lead, steps 1 to 3 and the help sentence. The quoted search term stays in
                    // English because the user has to type it into NetSuite exactly like that.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            'So finden Sie Transaktionsfeld-IDs in NetSuite:',
                            [
                                'Geben Sie "Transaction Line Fields" in die globale Suche ein.',
                                'Öffnen Sie eine benutzerdefinierte Liste.',
                                'Die Transaktionsfeld-ID steht auf der linken Seite.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: 'Wie lautet die Transaktionsfeld-ID?',
                },
                addText: 'Benutzerdefinierte Liste hinzufügen',
                emptyTitle: 'Eine benutzerdefinierte Liste hinzufügen',
                errors: {
                    uniqueTransactionFieldIDError: 'Eine benutzerdefinierte Liste mit dieser Transaktionsfeld-ID existiert bereits',
                },
                fields: {
                    internalID: 'Interne ID',
                    listName: 'Name',
                    mapping: 'Angezeigt als',
                    transactionFieldID: 'Transaktionsfeld-ID',
                },
                // Returns the bare address, the same one the transaction field footer above embeds
                // in its help sentence. The visible words come from `helpLinkText`, and `helpText`
                // continues that sentence in lower case, so the two belong together in this order.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: 'Detaillierte Anweisungen anzeigen',
                helpText: 'zur Konfiguration benutzerdefinierter Listen.',
                recordTitle: 'Benutzerdefinierte Liste',
                removePrompt: 'Möchten Sie diese benutzerdefinierte Liste wirklich entfernen?',
                removeTitle: 'Benutzerdefinierte Liste entfernen',
                title: 'Benutzerdefinierte Listen',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: 'Wie heißt der benutzerdefinierte Datensatz?',
                    // Explains where to find the internal ID of a custom record. The first two
                    // steps are the same as in `customRecordScriptIDFooter`; only the lead and the
                    // last step name a different ID, so a change to the NetSuite navigation
                    // affects both.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            'So finden Sie die internen IDs benutzerdefinierter Datensätze in NetSuite:',
                            [
                                'Geben Sie "Transaction Line Fields" in die globale Suche ein.',
                                'Öffnen Sie einen benutzerdefinierten Datensatz.',
                                'Die interne ID steht auf der linken Seite.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: 'Wie soll dieser benutzerdefinierte Datensatz in Tallivo angezeigt werden?',
                    customRecordName: 'Name des benutzerdefinierten Datensatzes',
                    // The lead already contains the whole instruction, so the step list is empty
                    // and the result has two paragraphs: this sentence and the help link.
                    customRecordNameFooter: () =>
                        withInstructions(
                            'Sie finden die Namen benutzerdefinierter Datensätze in NetSuite, indem Sie "Transaction Column Field" in die globale Suche eingeben.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordNameTitle: 'Wie heißt der benutzerdefinierte Datensatz?',
                    // Script ID version of the record instructions. Both IDs are found on the same
                    // page of the custom record, which is why only the final step differs from the
                    // internal ID footer.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            'So finden Sie die Skript-IDs benutzerdefinierter Datensätze in NetSuite:',
                            [
                                'Geben Sie "Transaction Line Fields" in die globale Suche ein.',
                                'Öffnen Sie einen benutzerdefinierten Datensatz.',
                                'Die Skript-ID steht auf der linken Seite.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: 'Wie lautet die Transaktionsspalten-ID?',
                    customSegmentAddTitle: 'Wie heißt das benutzerdefinierte Segment?',
                    // The lead itself contains a blank line, so the finished text has four
                    // paragraphs: the prerequisite, the heading, steps 1 to 4 and the help
                    // sentence. The prerequisite comes first because NetSuite shows internal IDs
                    // only after that preference is switched on; without it, the last step would
                    // find nothing to read.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            'Zuerst stellen Sie sicher, dass Sie interne IDs in NetSuite unter *Home > Set Preferences > Show Internal ID* aktiviert haben.\n\nSo finden Sie die internen IDs benutzerdefinierter Segmente in NetSuite:',
                            [
                                'Gehen Sie zu *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Öffnen Sie ein benutzerdefiniertes Segment.',
                                'Klicken Sie auf den Link neben *Custom Record Type*.',
                                'Die interne ID steht in der Tabelle unten.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: 'Wie lautet die interne ID?',
                    customSegmentMappingTitle: 'Wie soll dieses benutzerdefinierte Segment in Tallivo angezeigt werden?',
                    customSegmentName: 'Name des benutzerdefinierten Segments',
                    // Like the record name footer, this passes no steps, as one sentence naming
                    // the page is enough. The asterisks around the menu path are bold markup and
                    // must stay paired.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'Sie finden benutzerdefinierte Segmentnamen in NetSuite auf der Seite *Customizations > Links, Records & Fields > Custom Segments*.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: 'Wie heißt das benutzerdefinierte Segment?',
                    // Steps 1 to 3 are common to everyone, while 4 and 5 are alternatives even
                    // though the numbering runs on. A segment shown as a tag needs the field ID
                    // from the transaction columns subtab, and one shown as a report field needs
                    // the ID from the transactions subtab. This matches `importTypes` below, where
                    // TAG is described as line level and REPORT_FIELD as report level.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            'So finden Sie die Skript-IDs benutzerdefinierter Segmente in NetSuite:',
                            [
                                'Gehen Sie zu *Anpassung > Listen, Datensätze und Felder > Benutzerdefinierte Segmente*.',
                                'Öffnen Sie ein benutzerdefiniertes Segment.',
                                'Klicken Sie weiter unten auf den Reiter *Anwendung und Beschaffung*.',
                                'Um das Segment in Tallivo als *Tag* (auf Positionsebene) anzuzeigen, klicken Sie auf den Unterreiter *Transaktionsspalten* und verwenden Sie die *Feld-ID*.',
                                'Um das Segment in Tallivo als *Berichtsfeld* (auf Berichtsebene) anzuzeigen, klicken Sie auf den Unterreiter *Transaktionen* und verwenden Sie die *Feld-ID*.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentScriptIDTitle: 'Wie lautet die Skript-ID?',
                    recordTitle: 'Benutzerdefinierter Datensatz',
                    segmentRecordType: 'Möchten Sie ein benutzerdefiniertes Segment oder einen benutzerdefinierten Datensatz hinzufügen?',
                    segmentTitle: 'Benutzerdefiniertes Segment',
                },
                addText: 'Benutzerdefiniertes Segment/Datensatz hinzufügen',
                emptyTitle: 'Ein benutzerdefiniertes Segment oder einen benutzerdefinierten Datensatz hinzufügen',
                errors: {
                    // Lowercases the whole field label before inserting it, abbreviations
                    // included: 'Script-ID' appears as 'script-id'. The label has to be a string,
                    // since calling toLowerCase on undefined throws. The word 'dieser' in front is
                    // fixed, so the wording suits feminine labels such as the ID fields.
                    uniqueFieldError: ({fieldName}) =>
                        `Ein benutzerdefiniertes Segment/Datensatz mit dieser ${fieldName.toLowerCase()} existiert bereits.`,
                },
                fields: {
                    customRecordScriptID: 'Transaktionsspalten-ID',
                    internalID: 'Interne ID',
                    mapping: 'Angezeigt als',
                    scriptID: 'Script-ID',
                    segmentName: 'Name',
                },
                // Gives the same address that the custom record footers above pass to
                // `withInstructions`. As with custom lists, the caller combines it with
                // `helpLinkText` and then `helpText`.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: 'Detaillierte Anweisungen anzeigen',
                helpText: 'zur Konfiguration von benutzerdefinierten Segmenten/Datensätzen.',
                recordTitle: 'Benutzerdefiniertes Segment/Datensatz',
                removePrompt: 'Möchten Sie dieses benutzerdefinierte Segment bzw. diesen Datensatz wirklich entfernen?',
                removeTitle: 'Benutzerdefiniertes Segment/Datensatz entfernen',
                title: 'Benutzerdefinierte Segmente/Datensätze',
            },
            // Joins the types with 'und': ['Tags', 'Berichtsfelder'] gives 'Importiert als Tags
            // und Berichtsfelder'. Three types would repeat the word between each pair, without
            // commas. With an empty array, the text would stop after 'als'.
            label: ({importedTypes}) => `Importiert als ${importedTypes.join(' und ')}`,
            requiredFieldError: ({fieldName}) => `Bitte geben Sie das ${fieldName} ein.`,
        },
        importFields: {
            classes: {
                subtitle: 'Wählen Sie, wie *Klassen* in Tallivo behandelt werden.',
                title: 'Klassen',
            },
            departments: {
                subtitle: 'Wählen Sie, wie *Abteilungen* aus NetSuite in Tallivo behandelt werden.',
                title: 'Abteilungen',
            },
            locations: {
                subtitle: 'Wählen Sie, wie *Standorte* in Tallivo behandelt werden.',
                title: 'Standorte',
            },
        },
        importTaxDescription: 'Steuergruppen aus NetSuite importieren.',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: 'Nicht in Tallivo importiert, bei Export angewendet',
                // Inserts the field name exactly as passed, unlike the two variants below, which
                // run it through `toStartCase`. The text names expense reports and journal entries
                // as the exports for which the employee record's default is applied, so it has to
                // be kept in line with the destinations that support this.
                footerContent: ({importField}) =>
                    `Wenn Sie ${importField} in NetSuite verwenden, wenden wir beim Export als Spesenabrechnung oder Journalbuchung den Standardwert aus dem Mitarbeiterdatensatz an.`,
                label: 'NetSuite-Mitarbeiterstandard',
            },
            REPORT_FIELD: {
                description: 'Berichtsebene',
                // Report level means one choice covers every expense in the report, in contrast to
                // the tag variant. The name stands at the start of a quoted label, between German
                // quotation marks, and goes through `toStartCase` first.
                footerContent: ({importField}) =>
                    `Die Auswahl unter „${toStartCase(importField)}“ gilt für alle Ausgaben im Bericht eines Mitarbeiters.`,
                label: 'Berichtsfelder',
            },
            TAG: {
                description: 'Positionsebene',
                // Line level counterpart: the value is picked for each expense separately, so one
                // report can contain several. It takes the same argument as the other two
                // `footerContent` functions, which lets a caller choose by import type and call
                // the result in the same way.
                footerContent: ({importField}) =>
                    `„${toStartCase(importField)}“ lässt sich für jede einzelne Ausgabe im Bericht eines Mitarbeiters auswählen.`,
                label: 'Tags',
            },
        },
    },
    invoiceItem: {
        label: 'Rechnungsposition',
        values: {
            create: {
                description: 'Wir erstellen beim Export eine "Tallivo-Rechnungsposition" für Sie (falls noch keine existiert).',
                label: 'Für mich erstellen',
            },
            select: {
                description: 'Wir verknüpfen Rechnungen aus Tallivo mit der unten ausgewählten Position.',
                label: 'Vorhandenes auswählen',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: 'Steuerbuchungskonto für Provinzsteuern in Journalbuchungen',
    journalEntriesTaxPostingAccount: 'Steuerbuchungskonto für Journalbuchungen',
    journalPostingPreference: {
        label: 'Buchungsweise für Journalbuchungen',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'Einzelner, aufgeschlüsselter Eintrag für jeden Bericht',
            JOURNALS_POSTING_TOTAL_LINE: 'Einzelner Eintrag für jede Ausgabe',
        },
    },
    noAccountsFound: 'Keine Konten gefunden',
    noAccountsFoundDescription: 'Bitte fügen Sie das Konto in NetSuite hinzu und synchronisieren Sie die Verbindung erneut',
    noItemsFound: 'Keine Rechnungspositionen gefunden',
    noItemsFoundDescription: 'Bitte fügen Sie Rechnungspositionen in NetSuite hinzu und synchronisieren Sie die Verbindung erneut',
    noSubsidiariesFound: 'Keine Tochtergesellschaften gefunden',
    noSubsidiariesFoundDescription:
        'Bitte fügen Sie eine Tochtergesellschaft in NetSuite hinzu und synchronisieren Sie die Verbindung erneut',
    noVendorsFound: 'Keine Lieferanten gefunden',
    noVendorsFoundDescription: 'Bitte fügen Sie Lieferanten in NetSuite hinzu und synchronisieren Sie die Verbindung erneut',
    nonReimbursableJournalPostingAccount: 'Journalbuchungskonto für nicht erstattungsfähige Ausgaben',
    reimbursableJournalPostingAccount: 'Journalbuchungskonto für erstattungsfähige Ausgaben',
    subsidiary: 'Tochtergesellschaft',
    subsidiarySelectDescription: 'Wählen Sie die Tochtergesellschaft in NetSuite, aus der Sie Daten importieren möchten.',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'Gehen Sie in NetSuite zu *Setup > Users/Roles > Access Tokens* > erstellen Sie ein Zugriffstoken für die App "Tallivo" und die Rolle "Tallivo Integration" oder "Administrator".\n\n*Wichtig:* Stellen Sie sicher, dass Sie die *Token-ID* und das *Token Secret* aus diesem Schritt speichern. Sie benötigen es für den nächsten Schritt.',
                title: 'Erstellen Sie ein Zugriffstoken',
            },
            enableSoapServices: {
                description:
                    'Gehen Sie in NetSuite zu *Setup > Company > Enable Features > SuiteCloud* > aktivieren Sie *SOAP Web Services*.',
                title: 'SOAP-Webdienste aktivieren',
            },
            enableTokenAuthentication: {
                description:
                    'Gehen Sie in NetSuite zu *Setup > Company > Enable Features > SuiteCloud* > aktivieren Sie *token-based authentication*.',
                title: 'Tokenbasierte Authentifizierung aktivieren',
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'NetSuite Account ID',
                    netSuiteTokenID: 'Token-ID',
                    netSuiteTokenSecret: 'Token Secret',
                },
                netSuiteAccountIDDescription: 'Gehen Sie in NetSuite zu *Setup > Integration > SOAP Web Services Preferences*.',
                title: 'Geben Sie Ihre NetSuite-Anmeldedaten ein',
            },
            installBundle: {
                description:
                    'Gehen Sie in NetSuite zu *Customization > SuiteBundler > Search & Install Bundles* > suchen Sie nach "Tallivo" > installieren Sie das Bundle.',
                title: 'Installieren Sie das Tallivo-Paket',
            },
        },
        title: 'NetSuite-Einrichtung',
    },
} satisfies TranslationTable['workspace']['netsuite'];
