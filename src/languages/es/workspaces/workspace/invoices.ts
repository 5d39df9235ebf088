/*
 * Spanish labels for sending invoices and getting paid for them: company details, balance, bank
 * accounts and a nested group of payment methods. All values are fixed strings. The balance
 * subtitle describes an automatic transfer to an added bank account, so it must follow any change
 * in that behaviour.
 */
import type {TranslationTable} from '@src/languages/types';

export const invoices = {
    bankAccounts: 'Cuentas bancarias',
    bankAccountsSubtitle: 'Añade una cuenta bancaria para hacer y recibir pagos de facturas.',
    companyName: 'Nombre de la empresa',
    companyWebsite: 'Sitio web de la empresa',
    invoiceBalance: 'Saldo de la factura',
    invoiceBalanceSubtitle:
        'Este es tu saldo actual por el cobro de facturas. Se transferirá automáticamente a tu cuenta bancaria si has añadido una.',
    invoicingDetails: 'Detalles de facturación',
    invoicingDetailsDescription: 'Esta información aparecerá en tus facturas.',
    paymentMethods: {
        business: 'Empresas',
        chooseInvoiceMethod: 'Elija un método de pago:',
        payingAsBusiness: 'Pagar como una empresa',
        payingAsIndividual: 'Pago individual',
        personal: 'Personal',
    },
    sendFrom: 'Enviar desde',
    sendInvoice: 'Enviar factura',
} satisfies TranslationTable['workspace']['invoices'];
