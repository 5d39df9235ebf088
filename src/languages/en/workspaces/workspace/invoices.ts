/**
 * Provides the English wording for a workspace's invoicing: company details that appear on
 * invoices, the bank accounts behind the payments, and the balance collected so far. The
 * paymentMethods group holds the choice between paying as a business and paying as an individual.
 */
export const invoices = {
    bankAccounts: 'Bank accounts',
    bankAccountsSubtitle: 'Add a bank account to make and receive invoice payments.',
    companyName: 'Company name',
    companyWebsite: 'Company website',
    invoiceBalance: 'Invoice balance',
    invoiceBalanceSubtitle:
        "This is your current balance from collecting invoice payments. It'll transfer to your bank account automatically if you've added one.",
    invoicingDetails: 'Invoicing details',
    invoicingDetailsDescription: 'This info will appear on your invoices.',
    paymentMethods: {
        business: 'Business',
        chooseInvoiceMethod: 'Choose a payment method below:',
        payingAsBusiness: 'Paying as a business',
        payingAsIndividual: 'Paying as an individual',
        personal: 'Personal',
    },
    sendFrom: 'Send from',
    sendInvoice: 'Send invoice',
};
