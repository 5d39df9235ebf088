/*
 * Supplies the Polish wording for a workspace's NetSuite connection: token setup, imports, export
 * settings and advanced options. Most entries are fixed strings; the others are functions that
 * take names from the caller, or nothing, and return finished text. Longer help footers go through
 * withInstructions, which numbers the steps and appends a link read from CONST. VENDOR_PER_CARD is
 * pasted into several export descriptions while the object is being built, so it has to be
 * initialised first. The closing satisfies check compares the whole tree with the shared
 * translation type, which also gives the arrow functions their parameter types.
 */
import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

/**
 * Appended straight after the final period of the journal entry and vendor bill descriptions, for
 * both reimbursable and non-reimbursable spending. The two leading line breaks turn it into a
 * paragraph of its own, so the templates that use it add no space or break before it. It must stay
 * above the netsuite object: those templates are evaluated while the module loads, and reading a
 * const before its declaration throws a ReferenceError.
 */
const VENDOR_PER_CARD =
    '\n\nJeśli chcesz ustawić konkretnego dostawcę dla każdej karty, przejdź do *Ustawienia > Domeny > Karty firmowe*.\n';

/**
 * Builds a help footer from up to three blocks: the lead text, a numbered list and an italic
 * sentence with the link. Pass steps without numbers, since numbering happens here, and pass an
 * empty array when the lead already says everything. The closing phrase should carry no trailing
 * comma, because the template adds one before the link. Its default applies only when the argument
 * is omitted or undefined.
 */
function withInstructions(lead: string, steps: string[], helpLink: string, closing = 'Aby uzyskać bardziej szczegółowe instrukcje') {
    // Numbers come from the array position plus one, so three steps become 1., 2. and 3. on
    // consecutive lines, and reordering the array renumbers them. A step that contains its own
    // line breaks still counts as one item. With no steps the result is an empty string, which the
    // next statement relies on.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // filter(Boolean) drops empty blocks before joining. Without it, a footer with no steps would
    // put four line breaks between the lead and the closing sentence instead of two. The
    // underscores mark the whole closing sentence as italic and the brackets hold the link text,
    // so a closing phrase that contains an underscore could end the italics early.
    return [lead, list, `_${closing}, [odwiedź naszą stronę pomocy](${helpLink})_.`].filter(Boolean).join('\n\n');
}

/**
 * Only the values are Polish; keys, including uppercase codes such as ACCRUAL or JOURNAL_ENTRY,
 * are part of the shared type and have to stay as they are. Using satisfies rather than a type
 * annotation reports a missing required key or an unknown one at compile time, yet keeps the
 * object's own inferred type. Inside the strings, asterisks mark bold text and \n\n starts a new
 * paragraph, so both need to survive a rewording. NetSuite menu paths are quoted in English so
 * that users can match them to the screens they are told to open.
 */
export const netsuite = {
    advancedConfig: {
        accountingMethods: {
            alternateText: {
                ACCRUAL: 'Wydatki z własnej kieszeni zostaną wyeksportowane po ostatecznym zatwierdzeniu.',
                CASH: 'Wydatki z własnej kieszeni zostaną wyeksportowane po opłaceniu',
            },
            description: 'Wybierz, kiedy eksportować wydatki:',
            label: 'Kiedy eksportować',
            values: {
                ACCRUAL: 'Metoda memoriałowa',
                CASH: 'Metoda kasowa',
            },
        },
        approvalAccount: 'Konto zatwierdzania zobowiązań',
        approvalAccountDescription:
            'Wybierz konto, na którym transakcje będą zatwierdzane w NetSuite. Jeśli synchronizujesz zrefundowane raporty, na tym koncie będą też tworzone płatności rachunków.',
        autoCreateEntities: 'Automatycznie twórz pracowników/dostawców',
        autoSyncDescription: 'Tallivo będzie codziennie automatycznie synchronizować się z NetSuite.',
        customFormID: 'ID niestandardowego formularza',
        customFormIDDescription:
            'Domyślnie Tallivo tworzy zapisy przy użyciu preferowanego formularza transakcji ustawionego w NetSuite. Możesz też wskazać inny, konkretny formularz.',
        customFormIDNonReimbursable: 'Wydatek z karty firmowej',
        customFormIDReimbursable: 'Wydatek z własnej kieszeni',
        daruzuzionsAccount: 'Konto wpływów',
        daruzuzionsAccountDescription:
            'Faktury oznaczone w Tallivo jako opłacone i wyeksportowane do NetSuite pojawią się na poniższym koncie.',
        defaultApprovalAccount: 'Domyślne NetSuite',
        enableCategories: 'Włączaj nowo zaimportowane kategorie',
        error: {
            customFormID: 'Wprowadź prawidłowe liczbowe ID niestandardowego formularza',
        },
        exportJournalsTo: {
            description: 'Zapis w dzienniku utworzony w Tallivo i przesłany do NetSuite może tam przejść dodatkowy poziom zatwierdzania.',
            label: 'Poziom zatwierdzania zapisów w dzienniku',
            values: {
                JOURNALS_APPROVAL_PENDING: 'Oczekuje na zatwierdzenie',
                JOURNALS_APPROVED: 'Zatwierdzono do zaksięgowania',
                JOURNALS_APPROVED_NONE: 'Domyślne preferencje NetSuite',
            },
        },
        exportReportsTo: {
            description:
                'Dla raportu wydatków zatwierdzonego w Tallivo i wyeksportowanego do NetSuite możesz ustawić tam dodatkowy poziom zatwierdzania przed zaksięgowaniem.',
            label: 'Poziom zatwierdzania raportów wydatków',
            values: {
                REPORTS_ACCOUNTING_APPROVED: 'Tylko zatwierdzone przez księgowość',
                REPORTS_APPROVED_BOTH: 'Zatwierdzone przez przełożonego i księgowość',
                REPORTS_APPROVED_NONE: 'Domyślne preferencje NetSuite',
                REPORTS_SUPERVISOR_APPROVED: 'Tylko zatwierdzone przez przełożonego',
            },
        },
        exportVendorBillsTo: {
            description:
                'Dla faktury od dostawcy zatwierdzonej w Tallivo i wyeksportowanej do NetSuite możesz ustawić tam dodatkowy poziom zatwierdzania przed zaksięgowaniem.',
            label: 'Poziom zatwierdzania faktur od dostawców',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: 'Oczekuje na zatwierdzenie',
                VENDOR_BILLS_APPROVED: 'Zatwierdzono do zaksięgowania',
                VENDOR_BILLS_APPROVED_NONE: 'Domyślne preferencje NetSuite',
            },
        },
        inviteEmployees: 'Zaproś pracowników i ustaw zatwierdzenia',
        inviteEmployeesDescription:
            'Zaimportuj kartoteki pracowników z NetSuite i zaproś ich do tej przestrzeni roboczej. Domyślnie wydatki będzie zatwierdzać przełożony; możesz to zmienić na stronie *Członkowie*.',
        reimbursedReportsDescription:
            'Za każdym razem, gdy raport zostanie opłacony przez Tallivo ACH, na poniższym koncie NetSuite powstanie odpowiednia płatność rachunku.',
        reimbursementsAccount: 'Konto zwrotów',
        reimbursementsAccountDescription: 'Wybierz konto bankowe do zwrotów kosztów, a utworzymy powiązaną płatność w NetSuite.',
    },
    exportDate: {
        description: 'Użyj tej daty przy eksporcie raportów do NetSuite.',
        label: 'Data eksportu',
        values: {
            EXPORTED: {
                description: 'Data eksportu raportu do NetSuite.',
                label: 'Data eksportu',
            },
            LAST_EXPENSE: {
                description: 'Data najnowszego wydatku w raporcie.',
                label: 'Data ostatniego wydatku',
            },
            SUBMITTED: {
                description: 'Data, kiedy raport został przesłany do zatwierdzenia.',
                label: 'Data złożenia',
            },
        },
    },
    exportDescription: 'Skonfiguruj eksport danych z Tallivo do NetSuite.',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            'Jeśli zmienisz eksport kart firmowych na raporty wydatków, dostawcy NetSuite i konta księgowania poszczególnych kart zostaną wyłączone.\n\nBez obaw, zachowamy Twoje poprzednie wybory na wypadek, gdyby trzeba było do nich wrócić.',
        values: {
            EXPENSE_REPORT: {
                label: 'Raporty wydatków',
                nonReimbursableDescription: 'Wydatki z firmowych kart zostaną wyeksportowane do NetSuite jako raporty wydatków.',
                reimbursableDescription: 'Wydatki z własnej kieszeni zostaną wyeksportowane do NetSuite jako raporty wydatków.',
            },
            JOURNAL_ENTRY: {
                label: 'Zapisy w dzienniku',
                nonReimbursableDescription: `Wydatki z firmowych kart zostaną wyeksportowane jako księgowania do wskazanego poniżej konta NetSuite.${VENDOR_PER_CARD}`,
                reimbursableDescription: `Wydatki z własnej kieszeni zostaną wyeksportowane jako zapisy księgowe do konta NetSuite wskazanego poniżej.${VENDOR_PER_CARD}`,
            },
            VENDOR_BILL: {
                label: 'Faktury od dostawców',
                nonReimbursableDescription: `Wydatki z firmowych kart zostaną wyeksportowane jako faktury do zapłaty wskazanemu poniżej dostawcy NetSuite.${VENDOR_PER_CARD}`,
                reimbursableDescription: `Wydatki z własnej kieszeni zostaną wyeksportowane jako faktury do zapłaty wskazanemu poniżej dostawcy NetSuite.${VENDOR_PER_CARD}`,
            },
        },
    },
    exportInvoices: 'Eksportuj faktury do',
    exportToNextOpenPeriod: 'Eksportuj do następnego otwartego okresu',
    foreignCurrencyAmount: 'Eksportuj kwotę w walucie obcej',
    import: {
        crossSubsidiaryCustomers: 'Klienci/projekty z różnych spółek zależnych',
        customersOrJobs: {
            customers: 'klienci',
            importCustomers: 'Importuj klientów',
            importJobs: 'Importuj projekty',
            jobs: 'projekty',
            // Joins the field names with the Polish word for "and", then adds the import type
            // after a comma: klienci and projekty with the type tag give "klienci i projekty,
            // tag". A single name gets no connector. Names are inserted unchanged, so the caller
            // decides on their case.
            label: ({importFields, importType}) => `${importFields.join(' i ')}, ${importType}`,
            subtitle: 'Wybierz, jak obsługiwać w Tallivo *klientów* i *projekty* z NetSuite.',
            title: 'Klienci/projekty',
        },
        expenseCategories: 'Kategorie wydatków',
        expenseCategoriesDescription: 'Twoje kategorie wydatków z NetSuite zostaną zaimportowane do Tallivo jako kategorie.',
        importCustomFields: {
            chooseOptionBelow: 'Wybierz opcję poniżej:',
            customLists: {
                addForm: {
                    listNameTitle: 'Wybierz listę niestandardową',
                    mappingTitle: 'Jak wyświetlać tę listę niestandardową w Tallivo?',
                    // The text is put together on each call, so the link is read from CONST at
                    // that moment and not while the module loads. Three steps are passed and no
                    // closing phrase, which gives the lead, items 1 to 3 and the default closing
                    // sentence.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            'ID pól transakcji znajdziesz w NetSuite w ten sposób:',
                            [
                                'Wpisz „Transaction Line Fields” w wyszukiwarce globalnej.',
                                'Otwórz listę niestandardową.',
                                'Znajdź ID pola transakcji po lewej stronie.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: 'Jakie jest ID pola transakcji?',
                },
                addText: 'Dodaj listę niestandardową',
                emptyTitle: 'Dodaj listę niestandardową',
                errors: {
                    uniqueTransactionFieldIDError: 'Lista niestandardowa z tym ID pola transakcji już istnieje',
                },
                fields: {
                    internalID: 'Identyfikator wewnętrzny',
                    listName: 'Nazwa',
                    mapping: 'Wyświetlane jako',
                    transactionFieldID: 'ID pola transakcji',
                },
                // Returns only the address. The visible sentence is split over the two entries
                // below, helpLinkText and then helpText, which is why helpText starts with a
                // lowercase letter. Reword the two together, or they stop reading as one sentence.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: 'Zobacz szczegółowe instrukcje',
                helpText: 'dotyczące konfigurowania list niestandardowych.',
                recordTitle: 'Lista niestandardowa',
                removePrompt: 'Czy na pewno chcesz usunąć tę listę niestandardową?',
                removeTitle: 'Usuń listę niestandardową',
                title: 'Listy niestandardowe',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: 'Jak nazywa się rekord niestandardowy?',
                    // Shares its first two steps with customRecordScriptIDFooter; only the lead
                    // and the last step, which names the identifier to look for, differ. A change
                    // to the search path in NetSuite therefore has to be made in both places.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            'Identyfikatory wewnętrzne rekordów niestandardowych znajdziesz w NetSuite w ten sposób:',
                            [
                                'Wpisz „Transaction Line Fields” w wyszukiwarce globalnej.',
                                'Otwórz rekord niestandardowy.',
                                'Znajdź identyfikator wewnętrzny po lewej stronie.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: 'Jak wyświetlać ten rekord niestandardowy w Tallivo?',
                    customRecordName: 'Nazwa rekordu niestandardowego',
                    // The search instruction fits in the lead, so the step list is empty.
                    // withInstructions then leaves the list out, and the footer consists of two
                    // paragraphs: the lead and the closing link sentence. The empty array is still
                    // required, because steps comes before the link in the argument order.
                    customRecordNameFooter: () =>
                        withInstructions(
                            'Nazwy rekordów niestandardowych znajdziesz w NetSuite, wpisując „Transaction Column Field” w wyszukiwarce globalnej.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordNameTitle: 'Jak nazywa się rekord niestandardowy?',
                    // Leads to the Script ID, while the title that goes with this form step speaks
                    // of the transaction column ID. The fields.customRecordScriptID label uses
                    // that same column wording, so the title and the label should change together.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            'Script ID rekordów niestandardowych znajdziesz w NetSuite w ten sposób:',
                            [
                                'Wpisz „Transaction Line Fields” w wyszukiwarce globalnej.',
                                'Otwórz rekord niestandardowy.',
                                'Znajdź Script ID po lewej stronie.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: 'Jakie jest ID kolumny transakcji?',
                    customSegmentAddTitle: 'Jak nazywa się segment niestandardowy?',
                    // The lead holds two paragraphs of its own, split by \n\n: first the setting
                    // that makes internal IDs visible, then the introduction to the list. Together
                    // with the four steps and the link sentence this gives four blocks. The
                    // setting has to come first, since the last step asks for an ID that is shown
                    // only once it is on.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            'Najpierw upewnij się, że w NetSuite włączono identyfikatory wewnętrzne w *Home > Set Preferences > Show Internal ID.*\n\nIdentyfikatory wewnętrzne segmentów niestandardowych znajdziesz w NetSuite w ten sposób:',
                            [
                                'Przejdź do *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Otwórz segment niestandardowy.',
                                'Kliknij link obok *Custom Record Type*.',
                                'Znajdź identyfikator wewnętrzny w tabeli na dole.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: 'Jaki jest identyfikator wewnętrzny?',
                    customSegmentMappingTitle: 'Jak wyświetlać ten segment niestandardowy w Tallivo?',
                    customSegmentName: 'Nazwa segmentu niestandardowego',
                    // The whole route is a single menu path, so it sits in the lead and no list is
                    // produced. The same path opens the step lists of the internal ID and Script
                    // ID footers for segments, so all three need the same edit if it changes.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'Nazwy segmentów niestandardowych znajdziesz w NetSuite w *Customization > Lists, Records, & Fields > Custom Segments*.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: 'Jak nazywa się segment niestandardowy?',
                    // The third step is itself an array joined with single line breaks, so
                    // withInstructions sees one string and numbers it once: "3." followed by the
                    // indented lines a. and b. As separate array items those lines would become
                    // steps 4 and 5. The choice between them matters because a tag works per
                    // expense line and a report field per report, and each takes its Field ID from
                    // a different subtab. This footer also passes its own closing phrase in place
                    // of the default.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            'Script ID segmentów niestandardowych znajdziesz w NetSuite w ten sposób:',
                            [
                                'Przejdź do *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Otwórz segment niestandardowy.',
                                [
                                    'Kliknij kartę *Application and Sourcing* u dołu, a następnie:',
                                    '    a. Aby wyświetlać segment w Tallivo jako *tag* (na poziomie pozycji), kliknij podkartę *Transaction Columns* i użyj *Field ID*.',
                                    '    b. Aby wyświetlać segment w Tallivo jako *pole raportu* (na poziomie raportu), kliknij podkartę *Transactions* i użyj *Field ID*.',
                                ].join('\n'),
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                            'Dla bardziej szczegółowych instrukcji',
                        ),
                    customSegmentScriptIDTitle: 'Jakie jest Script ID?',
                    recordTitle: 'Rekord niestandardowy',
                    segmentRecordType: 'Chcesz dodać segment czy rekord niestandardowy?',
                    segmentTitle: 'Segment niestandardowy',
                },
                addText: 'Dodaj niestandardowy segment/rekord',
                emptyTitle: 'Dodaj niestandardowy segment lub rekord',
                errors: {
                    // Lowercases the entire field name because it lands in the middle of the
                    // sentence: "Identyfikator wewnętrzny" is shown as "identyfikator wewnętrzny".
                    // Abbreviations in the name are lowercased too. fieldName must be a string,
                    // since calling toLowerCase on undefined would throw.
                    uniqueFieldError: ({fieldName}) => `Niestandardowy segment/rekord z tym ${fieldName.toLowerCase()} już istnieje`,
                },
                fields: {
                    customRecordScriptID: 'ID kolumny transakcji',
                    internalID: 'Identyfikator wewnętrzny',
                    mapping: 'Wyświetlane jako',
                    scriptID: 'Script ID',
                    segmentName: 'Nazwa',
                },
                // Works like the helpLink entry for custom lists, but points to the segments
                // address. One link serves both segments and records, and helpText below names
                // both for that reason.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: 'Zobacz szczegółowe instrukcje',
                helpText: 'dotyczące konfigurowania niestandardowych segmentów/rekordów.',
                recordTitle: 'Niestandardowy segment/rekord',
                removePrompt: 'Czy na pewno chcesz usunąć ten niestandardowy segment/rekord?',
                removeTitle: 'Usuń niestandardowy segment/rekord',
                title: 'Niestandardowe segmenty/rekordy',
            },
            // Several import types are joined with the Polish "and": tagi and pola raportu give
            // "Zaimportowane jako tagi i pola raportu". One type stands alone without a connector,
            // and an empty array leaves just the opening words.
            label: ({importedTypes}) => `Zaimportowane jako ${importedTypes.join(' i ')}`,
            // Sits beside the customLists and customSegments groups rather than inside either, so
            // the wording is not tied to one of them. Unlike uniqueFieldError, it inserts the name
            // exactly as given, so any lowercasing has to be done by the caller.
            requiredFieldError: ({fieldName}) => `Proszę wprowadzić ${fieldName}`,
        },
        importFields: {
            classes: {
                subtitle: 'Wybierz, jak obsługiwać *klasy* w Tallivo.',
                title: 'Klasy',
            },
            departments: {
                subtitle: 'Wybierz, jak obsługiwać w Tallivo *działy* z NetSuite.',
                title: 'Działy',
            },
            locations: {
                subtitle: 'Wybierz, jak obsługiwać *lokalizacje* w Tallivo.',
                title: 'Lokalizacje',
            },
        },
        importTaxDescription: 'Importuj grupy podatkowe z NetSuite.',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: 'Nie zaimportowane do Tallivo, zastosowane przy eksporcie',
                // Inserts importField as received, because here it is an ordinary word inside the
                // sentence. The two sibling versions below pass it through toStartCase, since they
                // quote it as the name of a field.
                footerContent: ({importField}) =>
                    `Jeśli używasz ${importField} w NetSuite, zastosujemy domyślną wartość ustawioną w rekordzie pracownika przy eksporcie jako raport wydatków lub zapis w dzienniku.`,
                label: 'Domyślne ustawienia pracownika NetSuite',
            },
            REPORT_FIELD: {
                description: 'Poziom raportu',
                // One choice covers every expense in the report, which is the difference from the
                // TAG version. The name is formatted with toStartCase and set in Polish quotation
                // marks, so it reads as a label and needs no grammatical ending to fit the
                // sentence.
                footerContent: ({importField}) =>
                    `Wybór w polu „${toStartCase(importField)}” będzie dotyczył wszystkich wydatków w raporcie pracownika.`,
                label: 'Pola raportu',
            },
            TAG: {
                description: 'Poziom pozycji',
                // Here the choice is made separately for each expense, matching the line-level
                // description above it. The sentence opens with the quoted field name, so the
                // formatting by toStartCase also takes care of how the sentence begins.
                footerContent: ({importField}) =>
                    `„${toStartCase(importField)}” będzie można wybrać osobno dla każdego wydatku w raporcie pracownika.`,
                label: 'Tagi',
            },
        },
    },
    invoiceItem: {
        label: 'Pozycja faktury',
        values: {
            create: {
                description: 'Przy eksporcie utworzymy dla Ciebie „pozycję faktury Tallivo” (jeśli jeszcze nie istnieje).',
                label: 'Utwórz dla mnie jeden',
            },
            select: {
                description: 'Połączymy faktury z Tallivo z wybranym poniżej elementem.',
                label: 'Wybierz istniejące',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: 'Konto księgowania podatku regionalnego dla zapisów w dzienniku',
    journalEntriesTaxPostingAccount: 'Konto księgowania podatku dla zapisów w dzienniku',
    journalPostingPreference: {
        label: 'Sposób księgowania zapisów w dzienniku',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'Pojedynczy, wyszczególniony wpis dla każdego raportu',
            JOURNALS_POSTING_TOTAL_LINE: 'Pojedynczy wpis dla każdego wydatku',
        },
    },
    noAccountsFound: 'Nie znaleziono kont',
    noAccountsFoundDescription: 'Dodaj konto w NetSuite i ponownie zsynchronizuj połączenie',
    noItemsFound: 'Nie znaleziono pozycji faktur',
    noItemsFoundDescription: 'Dodaj pozycje faktur w NetSuite i ponownie zsynchronizuj połączenie',
    noSubsidiariesFound: 'Nie znaleziono spółek zależnych',
    noSubsidiariesFoundDescription: 'Dodaj spółkę zależną w NetSuite i ponownie zsynchronizuj połączenie',
    noVendorsFound: 'Nie znaleziono dostawców',
    noVendorsFoundDescription: 'Dodaj dostawców w NetSuite i ponownie zsynchronizuj połączenie',
    nonReimbursableJournalPostingAccount: 'Konto księgowania wydatków bez zwrotu',
    reimbursableJournalPostingAccount: 'Konto księgowania wydatków do zwrotu',
    subsidiary: 'Spółka zależna',
    subsidiarySelectDescription: 'Wybierz spółkę zależną w NetSuite, z której chcesz importować dane.',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'W NetSuite przejdź do *Setup > Users/Roles > Access Tokens* > utwórz token dostępu dla aplikacji „Tallivo” i roli „Tallivo Integration” lub „Administrator”.\n\n*Ważne:* Zapisz *Token ID* i *Token Secret* z tego kroku. Będą potrzebne w następnym.',
                title: 'Utwórz token dostępu',
            },
            enableSoapServices: {
                description: 'W NetSuite przejdź do *Setup > Company > Enable Features > SuiteCloud* > włącz *SOAP Web Services*.',
                title: 'Włącz usługi sieciowe SOAP',
            },
            enableTokenAuthentication: {
                description: 'W NetSuite przejdź do *Setup > Company > Enable Features > SuiteCloud* > włącz *token-based authentication*.',
                title: 'Włącz uwierzytelnianie tokenem',
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'NetSuite Account ID',
                    netSuiteTokenID: 'ID tokena',
                    netSuiteTokenSecret: 'Sekret tokena',
                },
                netSuiteAccountIDDescription: 'W NetSuite przejdź do *Setup > Integration > SOAP Web Services Preferences*.',
                title: 'Wprowadź dane logowania do NetSuite',
            },
            installBundle: {
                description:
                    'W NetSuite przejdź do *Customization > SuiteBundler > Search & Install Bundles* > wyszukaj „Tallivo” > zainstaluj pakiet.',
                title: 'Zainstaluj pakiet Tallivo',
            },
        },
        title: 'Konfiguracja NetSuite',
    },
} satisfies TranslationTable['workspace']['netsuite'];
