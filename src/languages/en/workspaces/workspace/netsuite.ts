import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';

/**
 * Appended straight after a finished sentence in the journal entry and vendor bill descriptions,
 * so the two leading newlines are what push it into its own paragraph. Without them it would run
 * on directly after the full stop. The expense report descriptions leave it out. It has to stay
 * above the object below, because those template strings read it while the module loads, and a
 * const cannot be read before its declaration has run.
 */
const VENDOR_PER_CARD = "\n\nIf you'd like to set a specific vendor for each card, go to *Settings > Domains > Company Cards*.\n";

/** Where to find something in NetSuite, with a link to the full help page below. */
function withInstructions(lead: string, steps: string[], helpLink: string) {
    // Numbers the steps from 1, since index starts at 0: ['Open', 'Click'] becomes "1. Open" and
    // "2. Click" on separate lines. Callers therefore pass bare step text without their own
    // numbers. An empty array gives an empty string here, which the next statement relies on.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // Puts a blank line between the parts. filter(Boolean) drops an empty part first, which
    // matters for callers that pass no steps: the array is then [lead, '', link], and joining it
    // unfiltered would leave four newlines in a row instead of two. The link sentence can't be
    // dropped, because its fixed words keep it non-empty. Underscores mark the sentence as italic
    // and the [text](url) form is Markdown, so the result must be shown by something that
    // understands that markup.
    return [lead, list, `_For more detailed instructions, [visit our help site](${helpLink})_.`].filter(Boolean).join('\n\n');
}

/**
 * Upper-case keys such as ACCRUAL or VENDOR_BILL are option codes, and the strings beside them are
 * the display text. Reword the strings freely, but treat a change of key as a change to the
 * object's type that affects whoever indexes by it. Some options are described in two parallel
 * maps: accountingMethods has ACCRUAL and CASH under both alternateText and values, so a new
 * method needs an entry in each. Asterisks in the text are bold markers, and \n\n starts a new
 * paragraph; keep both when editing.
 */
export const netsuite = {
    advancedConfig: {
        accountingMethods: {
            alternateText: {
                ACCRUAL: 'Out-of-pocket expenses will export when final approved',
                CASH: 'Out-of-pocket expenses will export when paid',
            },
            description: 'Choose when to export the expenses:',
            label: 'When to Export',
            values: {
                ACCRUAL: 'Accrual',
                CASH: 'Cash',
            },
        },
        approvalAccount: 'A/P approval account',
        approvalAccountDescription:
            "Choose the account that transactions will be approved against in NetSuite. If you're syncing reimbursed reports, this is also the account that bill payments will be created against.",
        autoCreateEntities: 'Auto-create employees/vendors',
        autoSyncDescription: 'Tallivo will automatically sync with NetSuite every day.',
        customFormID: 'Custom form ID',
        customFormIDDescription:
            'By default, Tallivo creates entries with the preferred transaction form set in NetSuite. You can also name a specific transaction form to use instead.',
        customFormIDNonReimbursable: 'Company card expense',
        customFormIDReimbursable: 'Out-of-pocket expense',
        daruzuzionsAccount: 'Collections account',
        daruzuzionsAccountDescription:
            "Once invoices are marked as paid in Tallivo and exported to NetSuite, they'll appear against the account below.",
        defaultApprovalAccount: 'NetSuite default',
        enableCategories: 'Enable newly imported categories',
        error: {
            customFormID: 'Please enter a valid numeric custom form ID',
        },
        exportJournalsTo: {
            description:
                'Once a journal entry is created in Tallivo and posted to NetSuite, NetSuite can send it through an extra level of approval.',
            label: 'Journal entry approval level',
            values: {
                JOURNALS_APPROVAL_PENDING: 'Pending approval',
                JOURNALS_APPROVED: 'Approved for posting',
                JOURNALS_APPROVED_NONE: 'NetSuite default preference',
            },
        },
        exportReportsTo: {
            description:
                'Once an expense report is approved in Tallivo and exported to NetSuite, you can set an extra level of approval in NetSuite before it posts.',
            label: 'Expense report approval level',
            values: {
                REPORTS_ACCOUNTING_APPROVED: 'Only accounting approved',
                REPORTS_APPROVED_BOTH: 'Supervisor and accounting approved',
                REPORTS_APPROVED_NONE: 'NetSuite default preference',
                REPORTS_SUPERVISOR_APPROVED: 'Only supervisor approved',
            },
        },
        exportVendorBillsTo: {
            description:
                'Once a vendor bill is approved in Tallivo and exported to NetSuite, you can set an extra level of approval in NetSuite before it posts.',
            label: 'Vendor bill approval level',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: 'Pending approval',
                VENDOR_BILLS_APPROVED: 'Approved for posting',
                VENDOR_BILLS_APPROVED_NONE: 'NetSuite default preference',
            },
        },
        inviteEmployees: 'Invite employees and set approvals',
        inviteEmployeesDescription:
            'Import NetSuite employee records and invite employees to this workspace. Your approval workflow will default to manager approval and can be further configured on the Members page.',
        reimbursedReportsDescription:
            'Any time a report is paid using Tallivo ACH, the corresponding bill payment will be created in the NetSuite account below.',
        reimbursementsAccount: 'Reimbursements account',
        reimbursementsAccountDescription:
            "Choose the bank account you'll use for reimbursements, and we'll create the associated payment in NetSuite.",
    },
    exportDate: {
        description: 'Use this date when exporting reports to NetSuite.',
        label: 'Export date',
        values: {
            EXPORTED: {
                description: 'Date the report was exported to NetSuite.',
                label: 'Export date',
            },
            LAST_EXPENSE: {
                description: 'Date of the most recent expense on the report.',
                label: 'Date of last expense',
            },
            SUBMITTED: {
                description: 'Date the report was submitted for approval.',
                label: 'Submitted date',
            },
        },
    },
    exportDescription: 'Configure how Tallivo data exports to NetSuite.',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            "If you switch the company card export setting to expense reports, NetSuite vendors and posting accounts for individual cards will be disabled.\n\nDon't worry, we’ll still save your previous selections in case you want to switch back later.",
        values: {
            EXPENSE_REPORT: {
                label: 'Expense reports',
                nonReimbursableDescription: 'Company card expenses will export as expense reports to NetSuite.',
                reimbursableDescription: 'Out-of-pocket expenses will export as expense reports to NetSuite.',
            },
            JOURNAL_ENTRY: {
                label: 'Journal entries',
                nonReimbursableDescription: `Company card expenses will export as journal entries to the NetSuite account specified below.${VENDOR_PER_CARD}`,
                reimbursableDescription: `Out-of-pocket expenses will export as journal entries to the NetSuite account specified below.${VENDOR_PER_CARD}`,
            },
            VENDOR_BILL: {
                label: 'Vendor bills',
                nonReimbursableDescription: `Company card expenses will export as bills payable to the NetSuite vendor specified below.${VENDOR_PER_CARD}`,
                reimbursableDescription: `Out-of-pocket expenses will export as bills payable to the NetSuite vendor specified below.${VENDOR_PER_CARD}`,
            },
        },
    },
    exportInvoices: 'Export invoices to',
    exportToNextOpenPeriod: 'Export to next open period',
    foreignCurrencyAmount: 'Export foreign currency amount',
    import: {
        crossSubsidiaryCustomers: 'Cross-subsidiary customers/projects',
        customersOrJobs: {
            customers: 'customers',
            importCustomers: 'Import customers',
            importJobs: 'Import projects',
            jobs: 'projects',
            // Joins the chosen fields with " and ", then adds the import type after a comma:
            // ['customers', 'projects'] with 'tags' gives "customers and projects, tags", and
            // ['customers'] alone gives "customers, tags". Three fields would read "a and b and
            // c", as no commas are placed between fields. An empty array leaves a leading comma,
            // so pass at least one field. The lower-case customers and jobs strings beside it have
            // the right form to be passed in.
            label: ({importFields, importType}: {importFields: readonly string[]; importType: string}) =>
                `${importFields.join(' and ')}, ${importType}`,
            subtitle: 'Choose how to handle NetSuite *customers* and *projects* in Tallivo.',
            title: 'Customers/projects',
        },
        expenseCategories: 'Expense categories',
        expenseCategoriesDescription: 'Your NetSuite expense categories will import into Tallivo as categories.',
        importCustomFields: {
            chooseOptionBelow: 'Choose an option below:',
            customLists: {
                addForm: {
                    listNameTitle: 'Choose a custom list',
                    mappingTitle: 'How should this custom list be displayed in Tallivo?',
                    // Built on call, so the help link is read from CONST at that moment and not
                    // while this module loads. The result has three parts separated by blank
                    // lines: the lead sentence, the steps numbered 1 to 3, and the help sentence.
                    // Step order matters to the reader, as each step starts from the screen the
                    // previous one opened.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            'You can find transaction field IDs in NetSuite by following these steps:',
                            [
                                'Enter "Transaction Line Fields" in global search.',
                                'Click into a custom list.',
                                'Find the transaction field ID on the left-hand side.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: "What's the transaction field ID?",
                },
                addText: 'Add custom list',
                emptyTitle: 'Add a custom list',
                errors: {
                    uniqueTransactionFieldIDError: 'A custom list with this transaction field ID already exists',
                },
                fields: {
                    internalID: 'Internal ID',
                    listName: 'Name',
                    mapping: 'Displayed as',
                    transactionFieldID: 'Transaction field ID',
                },
                // Returns the bare URL, unlike the footer above, which wraps the same constant in
                // a Markdown sentence. The visible words are kept apart in helpLinkText and
                // helpText. The second starts in lower case because it continues the first: "View
                // detailed instructions on configuring custom lists." Reword the two together.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: 'View detailed instructions',
                helpText: 'on configuring custom lists.',
                recordTitle: 'Custom list',
                removePrompt: 'Are you sure you want to remove this custom list?',
                removeTitle: 'Remove custom list',
                title: 'Custom lists',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: "What's the custom record name?",
                    // Follows the same route as the custom list footer, starting from the
                    // "Transaction Line Fields" search, but opens a custom record and ends at its
                    // internal ID. The list is numbered by the helper, so a step can be added or
                    // moved without renumbering the others.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            'You can find custom record internal IDs in NetSuite by following these steps:',
                            [
                                'Enter "Transaction Line Fields" in global search.',
                                'Click into a custom record.',
                                'Find the internal ID on the left-hand side.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: 'How should this custom record be displayed in Tallivo?',
                    customRecordName: 'Custom record name',
                    // The whole instruction fits in the lead sentence, so the step list is
                    // deliberately empty. The helper then leaves the list out and the output is
                    // just two paragraphs, the lead and the help link. Pass [] and not [''] here:
                    // one blank step would still be numbered and show up as "1. ".
                    customRecordNameFooter: () =>
                        withInstructions(
                            'You can find custom record names in NetSuite by entering "Transaction Column Field" in global search.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordNameTitle: "What's the custom record name?",
                    // Differs from the internal ID footer for custom records only in the lead and
                    // in the last step, which points to the script ID. If the NetSuite search
                    // route changes, update both footers so that they keep giving the same
                    // directions.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            'You can find custom record script IDs in NetSuite by following these steps:',
                            [
                                'Enter "Transaction Line Fields" in global search.',
                                'Click into a custom record.',
                                'Find the script ID on the left-hand side.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: "What's the transaction column ID?",
                    customSegmentAddTitle: "What's the custom segment name?",
                    // The lead holds two paragraphs of its own, split by \n\n, so the finished
                    // text has four: the preference to switch on, the introduction, the numbered
                    // steps and the help link. The preference comes first because the steps end at
                    // an internal ID, which the user is told to make visible beforehand. It stays
                    // outside the numbered list, so the list still starts at 1 with the menu path.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            "First, make sure you've enabled internal IDs in NetSuite under *Home > Set Preferences > Show Internal ID.*\n\nYou can find custom segment internal IDs in NetSuite by following these steps:",
                            [
                                'Go to *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Click into a custom segment.',
                                'Click the link next to *Custom Record Type*.',
                                'Find the internal ID in the table at the bottom.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: "What's the internal ID?",
                    customSegmentMappingTitle: 'How should this custom segment be displayed in Tallivo?',
                    customSegmentName: 'Custom segment name',
                    // Another footer without steps: the menu path is part of the lead, so the
                    // empty array makes the helper skip the list. The path matches the first step
                    // in the internal ID and script ID footers for custom segments, so a change to
                    // that menu wording belongs in all three.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'You can find custom segment names in NetSuite under *Customization > Lists, Records, & Fields > Custom Segments*.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: "What's the custom segment name?",
                    // The first three steps are common to everyone, but the last two are
                    // alternatives that depend on how the segment should be displayed. For a tag,
                    // set per line item, the Field ID comes from the Transaction Columns sub-tab;
                    // for a report field, set per report, it comes from the Transactions sub-tab.
                    // Keep each sub-tab paired with its display type when editing, because
                    // swapping them would send users to the ID for the other level.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            'You can find custom segment script IDs in NetSuite by following these steps:',
                            [
                                'Go to *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Click into a custom segment.',
                                'Click the *Application and Sourcing* tab near the bottom.',
                                'To display the custom segment as a *tag* (at the line-item level) in Tallivo, click the *Transaction Columns* sub-tab and use the *Field ID*.',
                                'To display the custom segment as a *report field* (at the report level) in Tallivo, click the *Transactions* sub-tab and use the *Field ID*.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentScriptIDTitle: "What's the script ID?",
                    recordTitle: 'Custom record',
                    segmentRecordType: 'Do you want to add a custom segment or a custom record?',
                    segmentTitle: 'Custom segment',
                },
                addText: 'Add custom segment/record',
                emptyTitle: 'Add a custom segment or custom record',
                errors: {
                    // Lower-cases the whole field name because it lands in the middle of a
                    // sentence: 'Name' gives "A custom segment/record with this name already
                    // exists". This reaches abbreviations too, so 'Script ID' becomes "script id".
                    // Custom lists have a fixed message instead, since theirs names just the
                    // transaction field ID.
                    uniqueFieldError: ({fieldName}: {fieldName: string}) =>
                        `A custom segment/record with this ${fieldName.toLowerCase()} already exists`,
                },
                fields: {
                    customRecordScriptID: 'Transaction column ID',
                    internalID: 'Internal ID',
                    mapping: 'Displayed as',
                    scriptID: 'Script ID',
                    segmentName: 'Name',
                },
                // Counterpart of the custom list helpLink: it returns only the URL, read from
                // CONST when called. helpLinkText and helpText again form one sentence between
                // them, here ending in "on configuring custom segments/records."
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: 'View detailed instructions',
                helpText: 'on configuring custom segments/records.',
                recordTitle: 'Custom segment/record',
                removePrompt: 'Are you sure you want to remove this custom segment/record?',
                removeTitle: 'Remove custom segment/record',
                title: 'Custom segments/records',
            },
            // Takes display names, not codes, because they are printed unchanged: ['tags', 'report
            // fields'] gives "Imported as tags and report fields", and one entry gives "Imported
            // as tags". An empty array would leave "Imported as " with nothing after it, so the
            // caller should have at least one type. The readonly parameter accepts both mutable
            // and readonly arrays, and join does not alter the input.
            label: ({importedTypes}: {importedTypes: readonly string[]}) => `Imported as ${importedTypes.join(' and ')}`,
            // Sits one level above customLists and customSegments, so its wording names neither
            // and suits both. The name is inserted exactly as passed, unlike in uniqueFieldError,
            // which lower-cases it. The caller decides the casing: 'Internal ID' gives "Please
            // enter the Internal ID".
            requiredFieldError: ({fieldName}: {fieldName: string}) => `Please enter the ${fieldName}`,
        },
        importFields: {
            classes: {
                subtitle: 'Choose how to handle *classes* in Tallivo.',
                title: 'Classes',
            },
            departments: {
                subtitle: 'Choose how to handle the NetSuite *departments* in Tallivo.',
                title: 'Departments',
            },
            locations: {
                subtitle: 'Choose how to handle *locations* in Tallivo.',
                title: 'Locations',
            },
        },
        importTaxDescription: 'Import tax groups from NetSuite.',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: 'Not imported into Tallivo, applied on export',
                // Here the field name falls mid-sentence, so it is inserted without any case
                // change, and the caller should pass it in the form that reads well there:
                // 'departments' gives "If you use departments in NetSuite, ...". The two sibling
                // import types below open with the name and treat it differently.
                footerContent: ({importField}: {importField: string}) =>
                    `If you use ${importField} in NetSuite, we'll apply the default set on the employee record upon export to Expense Report or Journal Entry.`,
                label: 'NetSuite employee default',
            },
            REPORT_FIELD: {
                description: 'Report level',
                // The field name is the first word of the sentence, so it goes through toStartCase
                // before the rest is added; callers can pass the same mid-sentence form that
                // NETSUITE_DEFAULT takes. The wording reflects the report level given in the
                // description: one selection covers the expenses on the report.
                footerContent: ({importField}: {importField: string}) =>
                    `${toStartCase(importField)} selection will apply to all expense on an employee's report.`,
                label: 'Report fields',
            },
            TAG: {
                description: 'Line-item level',
                // Also opens with the field name, hence toStartCase again. The difference from
                // REPORT_FIELD is the level: a tag is picked separately for each expense, so two
                // expenses on one report can carry different values. Keep that contrast if either
                // sentence is reworded.
                footerContent: ({importField}: {importField: string}) =>
                    `${toStartCase(importField)} will be selectable for each individual expense on an employee's report.`,
                label: 'Tags',
            },
        },
    },
    invoiceItem: {
        label: 'Invoice item',
        values: {
            create: {
                description: 'We\'ll create a "Tallivo invoice line item" for you upon export (if one doesn\'t exist already).',
                label: 'Create one for me',
            },
            select: {
                description: "We'll tie invoices from Tallivo to the item selected below.",
                label: 'Select existing',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: 'Journal entries provincial tax posting account',
    journalEntriesTaxPostingAccount: 'Journal entries tax posting account',
    journalPostingPreference: {
        label: 'Journal entries posting preference',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'Single, itemized entry for each report',
            JOURNALS_POSTING_TOTAL_LINE: 'Single entry for each expense',
        },
    },
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'Please add the account in NetSuite and sync the connection again',
    noItemsFound: 'No invoice items found',
    noItemsFoundDescription: 'Please add invoice items in NetSuite and sync the connection again',
    noSubsidiariesFound: 'No subsidiaries found',
    noSubsidiariesFoundDescription: 'Please add a subsidiary in NetSuite and sync the connection again',
    noVendorsFound: 'No vendors found',
    noVendorsFoundDescription: 'Please add vendors in NetSuite and sync the connection again',
    nonReimbursableJournalPostingAccount: 'Non-reimbursable journal posting account',
    reimbursableJournalPostingAccount: 'Reimbursable journal posting account',
    subsidiary: 'Subsidiary',
    subsidiarySelectDescription: "Choose the subsidiary in NetSuite that you'd like to import data from.",
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'In NetSuite, go to *Setup > Users/Roles > Access Tokens* > create an access token for the "Tallivo" app and either the "Tallivo Integration" or "Administrator" role.\n\n*Important:* Make sure you save the *Token ID* and *Token Secret* from this step. You\'ll need them for the next step.',
                title: 'Create an access token',
            },
            enableSoapServices: {
                description: 'In NetSuite, go to *Setup > Company > Enable Features > SuiteCloud* > enable *SOAP Web Services*.',
                title: 'Enable SOAP web services',
            },
            enableTokenAuthentication: {
                description: 'In NetSuite, go to *Setup > Company > Enable Features > SuiteCloud* > enable *token-based authentication*.',
                title: 'Enable token-based authentication',
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'NetSuite Account ID',
                    netSuiteTokenID: 'Token ID',
                    netSuiteTokenSecret: 'Token Secret',
                },
                netSuiteAccountIDDescription: 'In NetSuite, go to *Setup > Integration > SOAP Web Services Preferences*.',
                title: 'Enter your NetSuite credentials',
            },
            installBundle: {
                description:
                    'In NetSuite, go to *Customization > SuiteBundler > Search & Install Bundles* > search for "Tallivo" > install the bundle.',
                title: 'Install the Tallivo bundle',
            },
        },
        title: 'NetSuite setup',
    },
};
