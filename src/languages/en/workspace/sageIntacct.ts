export const sageIntacct = {
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Accrual',
            CASH: 'Cash',
        },
        description: 'Description',
        label: 'When to Export',
        values: {
            ACCRUAL: 'Accrual',
            CASH: 'Cash',
        },
    },
    autoSync: 'Auto sync',
    autoSyncDescription: 'Tallivo will automatically sync with Sage Intacct every day.',
    creditCardAccount: 'Credit card account',
    defaultVendor: 'Default vendor',
    defaultVendorDescription: ({isReimbursable}: {isReimbursable: boolean}) => `Default vendor description ${isReimbursable}`,
    exportDate: {
        description: 'Description',
        label: 'Label',
        values: {
            EXPORTED: {
                description: 'Description',
                label: 'Label',
            },
            LAST_EXPENSE: {
                description: 'Description',
                label: 'Label',
            },
            SUBMITTED: {
                description: 'Description',
                label: 'Label',
            },
        },
    },
    exportDescription: 'Export description',
    exportPreferredExporterNote:
        'The preferred exporter can be any workspace admin, but must also be a Domain Admin if you set different export accounts for individual company cards in Domain Settings.',
    exportPreferredExporterSubNote: 'Once set, the preferred exporter will see reports for export in their account.',
    inviteEmployees: 'Invite employees',
    inviteEmployeesDescription: 'Invite employees description',
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'Please add the account in Sage Intacct and sync the connection again',
    nonReimbursableExpenses: {
        description: 'Description',
        values: {
            CREDIT_CARD_CHARGE: 'Credit cards',
            VENDOR_BILL: 'Vendor bills',
        },
    },
    notConfigured: 'Not configured',
    paymentAccount: 'Payment account',
    preferredExporter: 'Preferred exporter',
    reimbursableExpenses: {
        description: 'Description',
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
