/**
 * Holds the English text for setting up the Xero connection: what to import, how to export bills,
 * invoices and bank transactions, and which accounts take part. Options are nested under values
 * and keyed by upper-case codes, so a chosen code leads straight to its label;
 * trackingCategoriesOptions is keyed the same way but has no values level. The export date codes
 * here are REPORT_EXPORTED and REPORT_SUBMITTED, while the Sage Intacct texts use EXPORTED and
 * SUBMITTED, so the two sets cannot be swapped. Two functions word the mapping of a tracking
 * category.
 */
export const xero = {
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
    accountsDescription: 'Your Xero chart of accounts will import into Tallivo as categories.',
    accountsSwitchDescription: 'Enabled categories will be available for members to select when creating their expenses.',
    accountsSwitchTitle: 'Choose to import new accounts as enabled or disabled categories.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo will automatically sync with Xero every day.',
        invoiceAccountSelectorDescription: "Choose where to receive invoice payments and we'll create the payment in Xero.",
        purchaseBillStatusTitle: 'Purchase bill status',
        reimbursedReportsDescription:
            'Any time a report is paid using Tallivo ACH, the corresponding bill payment will be created in the Xero account below.',
        xeroBillPaymentAccount: 'Xero bill payment account',
        xeroBillPaymentAccountDescription: "Choose where to pay bills from and we'll create the payment in Xero.",
        xeroInvoiceDaruzuzionAccount: 'Xero invoice collections account',
    },
    bankTransactions: 'Bank transactions',
    customers: 'Re-bill customers',
    customersDescription:
        'Choose whether to re-bill customers in Tallivo. Your Xero customer contacts can be tagged to expenses, and will export to Xero as a sales invoice.',
    exportDate: {
        description: 'Use this date when exporting reports to Xero.',
        label: 'Purchase bill date',
        values: {
            LAST_EXPENSE: {
                description: 'Date of the most recent expense on the report.',
                label: 'Date of last expense',
            },
            REPORT_EXPORTED: {
                description: 'Date the report was exported to Xero.',
                label: 'Export date',
            },
            REPORT_SUBMITTED: {
                description: 'Date the report was submitted for approval.',
                label: 'Submitted date',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'Exported expenses will post as bank transactions to the Xero bank account below, and transaction dates will match the dates on your bank statement.',
    exportDescription: 'Configure how Tallivo data exports to Xero.',
    exportExpensesDescription: 'Reports will export as a purchase bill with the date and status selected below.',
    exportInvoices: 'Export invoices as',
    exportInvoicesDescription: 'Sales invoices always display the date on which the invoice was sent.',
    importDescription: 'Choose which coding configurations to import from Xero to Tallivo.',
    invoiceStatus: {
        description: 'Use this status when exporting purchase bills to Xero.',
        label: 'Purchase bill status',
        values: {
            AWT_APPROVAL: 'Awaiting approval',
            AWT_PAYMENT: 'Awaiting payment',
            DRAFT: 'Draft',
        },
    },
    // Ends in "to" on purpose: it is a field label completed by the chosen value. For a category
    // called "Region" it reads "Map Xero Region to", and a selection such as "Tags" from
    // trackingCategoriesOptions finishes the thought. A translation or edit has to keep that open
    // ending, or the label and its value no longer read as one phrase.
    mapTrackingCategoryTo: ({categoryName}: {categoryName: string}) => `Map Xero ${categoryName} to`,
    // Companion to mapTrackingCategoryTo, written as a full sentence so that it can stand alone as
    // help text. Both take the category name from the caller and insert it unchanged, so passing
    // the same name to each keeps the label and its explanation in step: "Region" gives "Choose
    // where to map Region when exporting to Xero."
    mapTrackingCategoryToDescription: ({categoryName}: {categoryName: string}) =>
        `Choose where to map ${categoryName} when exporting to Xero.`,
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'Please add the account in Xero and sync the connection again',
    notConfigured: 'Not configured',
    notImported: 'Not imported',
    organization: 'Xero organization',
    organizationDescription: "Choose the Xero organization that you'd like to import data from.",
    purchaseBill: 'Purchase bill',
    purchaseBillDate: 'Purchase bill date',
    salesInvoice: 'Sales invoice',
    taxesDescription: 'Choose how to handle Xero taxes in Tallivo.',
    trackingCategories: 'Tracking categories',
    trackingCategoriesDescription: 'Choose how to handle Xero tracking categories in Tallivo.',
    trackingCategoriesOptions: {
        DEFAULT: 'Xero contact default',
        REPORT_FIELD: 'Report fields',
        TAG: 'Tags',
    },
    xeroBankAccount: 'Xero bank account',
    xeroBankAccountDescription: 'Choose where expenses will post as bank transactions.',
};
