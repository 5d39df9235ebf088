export const xero = {
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Accrual',
            CASH: 'Cash',
        },
        description: 'Description',
        label: 'Label',
        values: {
            ACCRUAL: 'Accrual',
            CASH: 'Cash',
        },
    },
    accountsDescription: 'Accounts description',
    accountsSwitchDescription: 'Accounts switch description',
    accountsSwitchTitle: 'Accounts switch title',
    advancedConfig: {
        autoSyncDescription: 'Auto sync description',
        invoiceAccountSelectorDescription: 'Invoice account selector description',
        purchaseBillStatusTitle: 'Purchase bill status title',
        reimbursedReportsDescription: 'Reimbursed reports description',
        xeroBillPaymentAccount: 'Xero bill payment account',
        xeroBillPaymentAccountDescription: 'Xero bill payment account description',
        xeroInvoiceDaruzuzionAccount: 'Xero invoice daruzuzion account',
    },
    bankTransactions: 'Bank transactions',
    customers: 'Re-bill customers',
    customersDescription:
        'Choose whether to re-bill customers in Tallivo. Your Xero customer contacts can be tagged to expenses, and will export to Xero as a sales invoice.',
    exportDate: {
        description: 'Description',
        label: 'Purchase bill date',
        values: {
            LAST_EXPENSE: {
                description: 'Description',
                label: 'Label',
            },
            REPORT_EXPORTED: {
                description: 'Description',
                label: 'Label',
            },
            REPORT_SUBMITTED: {
                description: 'Description',
                label: 'Label',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'Exported expenses will post as bank transactions to the Xero bank account below, and transaction dates will match the dates on your bank statement.',
    exportDescription: 'Export description',
    exportExpensesDescription: 'Reports will export as a purchase bill with the date and status selected below.',
    exportInvoices: 'Export invoices',
    exportInvoicesDescription: 'Sales invoices always display the date on which the invoice was sent.',
    importDescription: 'Import description',
    invoiceStatus: {
        description: 'Use this status when exporting purchase bills to Xero.',
        label: 'Purchase bill status',
        values: {
            AWT_APPROVAL: 'Awaiting approval',
            AWT_PAYMENT: 'Awaiting payment',
            DRAFT: 'Draft',
        },
    },
    mapTrackingCategoryTo: ({categoryName}: {categoryName: string}) => `Map Xero ${categoryName} to`,
    mapTrackingCategoryToDescription: ({categoryName}: {categoryName: string}) =>
        `Choose where to map ${categoryName} when exporting to Xero.`,
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'No accounts found description',
    notConfigured: 'Not configured',
    notImported: 'Not imported',
    organization: 'Xero organization',
    organizationDescription: 'Organization description',
    purchaseBill: 'Purchase bill',
    purchaseBillDate: 'Purchase bill date',
    salesInvoice: 'Sales invoice',
    taxesDescription: 'Taxes description',
    trackingCategories: 'Tracking categories',
    trackingCategoriesDescription: 'Tracking categories description',
    trackingCategoriesOptions: {
        DEFAULT: 'Xero contact default',
        REPORT_FIELD: 'Report fields',
        TAG: 'Tags',
    },
    xeroBankAccount: 'Xero bank account',
    xeroBankAccountDescription: 'Xero bank account description',
};
