/**
 * Supplies the English wording for a QuickBooks Online connection, covering imports, export
 * choices, sync options and configuration errors. Every entry is a fixed string, so nothing has to
 * be called. Export types act as key stems: under accounts, credit_card is the label, and
 * credit_cardDescription and credit_cardAccountDescription extend it. Not every stem has every
 * suffix; check has only checkError. The stems bill, check and journal_entry recur in the two
 * exportDestination maps, so renaming one means changing it in all these places. Date codes differ
 * from the NetSuite text: REPORT_EXPORTED here, EXPORTED there.
 */
export const qbo = {
    account: 'Account',
    accountDescription: 'Choose where to post journal entries.',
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
    accounts: {
        bill: 'Vendor bill',
        billAccountDescription: 'Choose a vendor to apply to all credit card transactions.',
        billDescription:
            "We'll create an itemized vendor bill for each Tallivo report with the date of the last expense, and add it to the account below. If this period is closed, we'll post to the 1st of the next open period.",
        billError: 'Vendor bills are unavailable when locations are enabled. Please choose a different export option.',
        check: 'Check',
        checkError: 'Checks are unavailable when locations are enabled. Please choose a different export option.',
        credit_card: 'Credit card',
        credit_cardAccountDescription: 'Choose where to export credit card transactions.',
        credit_cardDescription:
            "We'll automatically match the merchant name on the credit card transaction to any corresponding vendors in QuickBooks. If no vendors exist, we'll create a 'Credit Card Misc.' vendor for association.",
        debit_card: 'Debit card',
        debit_cardAccountDescription: 'Choose where to export debit card transactions.',
        debit_cardDescription:
            "We'll automatically match the merchant name on the debit card transaction to any corresponding vendors in QuickBooks. If no vendors exist, we'll create a 'Debit Card Misc.' vendor for association.",
        journal_entry: 'Journal entry',
        journal_entryError: 'Journal entries are unavailable when taxes are enabled. Please choose a different export option.',
    },
    accountsDescription: 'Your QuickBooks Online chart of accounts will import into Tallivo as categories.',
    accountsPayable: 'Accounts payable',
    accountsPayableDescription: 'Choose where to create vendor bills.',
    accountsSwitchDescription: 'Enabled categories will be available for members to select when creating their expenses.',
    accountsSwitchTitle: 'Choose to import new accounts as enabled or disabled categories.',
    advancedConfig: {
        accountSelectDescription: "Choose where to pay bills from and we'll create the payment in QuickBooks Online.",
        autoSyncDescription: 'Tallivo will automatically sync with QuickBooks Online every day.',
        createEntities: 'Auto-create entities',
        createEntitiesDescription:
            "Tallivo will automatically create vendors in QuickBooks Online if they don't exist already, and auto-create customers when exporting invoices.",
        inviteEmployees: 'Invite employees',
        inviteEmployeesDescription: 'Import QuickBooks Online employee records and invite employees to this workspace.',
        invoiceAccountSelectorDescription: "Choose where to receive invoice payments and we'll create the payment in QuickBooks Online.",
        qboBillPaymentAccount: 'QuickBooks bill payment account',
        qboInvoiceDaruzuzionAccount: 'QuickBooks invoice collections account',
        reimbursedReportsDescription:
            'Any time a report is paid using Tallivo ACH, the corresponding bill payment will be created in the QuickBooks Online account below.',
    },
    archive: 'Accounts receivable archive',
    bankAccount: 'Bank account',
    bankAccountDescription: 'Choose where to send checks from.',
    classes: 'Classes',
    classesDescription: 'Choose how to handle QuickBooks Online classes in Tallivo.',
    companyCardsLocationEnabledDescription:
        "QuickBooks Online doesn't support locations on vendor bill exports. As you have locations enabled on your workspace, this export option is unavailable.",
    connectedTo: 'Connected to',
    creditCardAccount: 'Credit card account',
    customers: 'Customers/projects',
    customersDescription: 'Choose how to handle QuickBooks Online customers/projects in Tallivo.',
    date: 'Export date',
    defaultVendorDescription: 'Set a default vendor that will apply to all credit card transactions upon export.',
    exportCheckDescription: "We'll create an itemized check for each Tallivo report and send it from the bank account below.",
    exportCompanyCardsDescription: 'Set how company card purchases export to QuickBooks Online.',
    exportDate: {
        description: 'Use this date when exporting reports to QuickBooks Online.',
        label: 'Export date',
        values: {
            LAST_EXPENSE: {
                description: 'Date of the most recent expense on the report.',
                label: 'Date of last expense',
            },
            REPORT_EXPORTED: {
                description: 'Date the report was exported to QuickBooks Online.',
                label: 'Export date',
            },
            REPORT_SUBMITTED: {
                description: 'Date the report was submitted for approval.',
                label: 'Submitted date',
            },
        },
    },
    exportDescription: 'Configure how Tallivo data exports to QuickBooks Online.',
    exportDestinationAccountsMisconfigurationError: {
        bill: 'Choose a valid account for vendor bill export',
        check: 'Choose a valid account for check export',
        journal_entry: 'Choose a valid account for journal entry export',
    },
    exportDestinationSetupAccountsInfo: {
        bill: 'To use vendor bill export, set up an accounts payable account in QuickBooks Online',
        check: 'To use check export, set up a bank account in QuickBooks Online',
        journal_entry: 'To use journal entry export, set up a journal account in QuickBooks Online',
    },
    exportInvoices: 'Export invoices to',
    exportInvoicesDescription: 'Use this account when exporting invoices to QuickBooks Online.',
    exportJournalEntryDescription: "We'll create an itemized journal entry for each Tallivo report and post it to the account below.",
    exportOutOfPocketExpensesDescription: 'Set how out-of-pocket expenses export to QuickBooks Online.',
    exportTallivoCard: 'Export Tallivo Card transactions as',
    exportVendorBillDescription:
        "We'll create an itemized vendor bill for each Tallivo report and add it to the account below. If this period is closed, we'll post to the 1st of the next open period.",
    importDescription: 'Choose which coding configurations to import from QuickBooks Online to Tallivo.',
    locations: 'Locations',
    locationsDescription: 'Choose how to handle QuickBooks Online locations in Tallivo.',
    locationsLineItemsRestrictionDescription:
        "QuickBooks Online does not support Locations at the line-level for Checks or Vendor Bills. If you'd like to have locations at the line-level, make sure you are using Journal Entries and Credit/Debit Card expenses.",
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'Add the account in QuickBooks Online and sync the connection again.',
    notConfigured: 'Not configured',
    outOfPocketTaxEnabledDescription:
        "QuickBooks Online doesn't support taxes on journal entry exports. As you have taxes enabled on your workspace, this export option is unavailable.",
    outOfPocketTaxEnabledError: 'Journal entries are unavailable when taxes are enabled. Please choose a different export option.',
    receivable: 'Accounts receivable',
    taxesDescription: 'Choose how to handle QuickBooks Online taxes in Tallivo.',
    taxesJournalEntrySwitchNote:
        "QuickBooks Online doesn't support taxes on journal entries. Please change your export option to vendor bill or check.",
    vendor: 'Vendor',
};
