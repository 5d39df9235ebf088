/**
 * Holds the English text for setting up the Sage Intacct connection: sync, employee import, export
 * dates, export types and payment accounts. Option texts sit in values objects keyed by upper-case
 * codes, so a caller can look one up straight from the chosen code. In accountingMethods,
 * alternateText and values carry the same two keys, ACCRUAL and CASH, and a new method needs an
 * entry in both. VENDOR_BILL appears under both reimbursable and non-reimbursable expenses, so a
 * lookup must start from the right group. One entry, defaultVendorDescription, is a function.
 */
export const sageIntacct = {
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
    autoSync: 'Auto-sync',
    autoSyncDescription: 'Tallivo will automatically sync with Sage Intacct every day.',
    creditCardAccount: 'Credit card account',
    defaultVendor: 'Default vendor',
    // One sentence serves both kinds of expense. The prefix "non-" is joined straight onto
    // "reimbursable", with no space between them: true gives "apply to reimbursable expenses" and
    // false gives "apply to non-reimbursable expenses". Keep the placeholder tight against the
    // word when editing.
    defaultVendorDescription: ({isReimbursable}: {isReimbursable: boolean}) =>
        `Set a default vendor that will apply to ${isReimbursable ? '' : 'non-'}reimbursable expenses that don't have a matching vendor in Sage Intacct.`,
    exportDate: {
        description: 'Use this date when exporting reports to Sage Intacct.',
        label: 'Export date',
        values: {
            EXPORTED: {
                description: 'Date the report was exported to Sage Intacct.',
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
    exportDescription: 'Configure how Tallivo data exports to Sage Intacct.',
    exportPreferredExporterNote:
        'The preferred exporter can be any workspace admin, but must also be a Domain Admin if you set different export accounts for individual company cards in Domain Settings.',
    exportPreferredExporterSubNote: 'Once set, the preferred exporter will see reports for export in their account.',
    inviteEmployees: 'Invite employees',
    inviteEmployeesDescription:
        'Import Sage Intacct employee records and invite employees to this workspace. Your approval workflow will default to manager approval and can be further configured on the Members page.',
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'Please add the account in Sage Intacct and sync the connection again',
    nonReimbursableExpenses: {
        description: 'Set how company card purchases export to Sage Intacct.',
        values: {
            CREDIT_CARD_CHARGE: 'Credit cards',
            VENDOR_BILL: 'Vendor bills',
        },
    },
    notConfigured: 'Not configured',
    paymentAccount: 'Sage Intacct payment account',
    preferredExporter: 'Preferred exporter',
    reimbursableExpenses: {
        description: 'Set how out-of-pocket expenses export to Sage Intacct.',
        values: {
            EXPENSE_REPORT: 'Expense reports',
            VENDOR_BILL: 'Vendor bills',
        },
    },
    syncReimbursedReports: 'Sync reimbursed reports',
    syncReimbursedReportsDescription:
        'Any time a report is paid using Tallivo ACH, the corresponding bill payment will be created in the Sage Intacct account below.',
    taxSolution: 'Tax solution',
};
