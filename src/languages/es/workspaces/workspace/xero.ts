/*
 * Holds the Spanish wording for the Xero connection: what is imported, how expenses and invoices
 * are exported, and which accounts receive payments. Most entries are fixed strings, grouped by
 * setting so that a label, its description and its possible values stay together. Only the
 * tracking category texts are functions, because they name a category known at runtime. The
 * satisfies check at the end compares the whole nested structure with the shared translation type,
 * so a renamed or misspelled key fails to compile.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Keys in capitals, such as ACCRUAL, DRAFT or REPORT_FIELD, identify options and must stay exactly
 * as they are; only the text on the right is translated. The accounting methods use the same two
 * keys twice, once in values for the short name and once in alternateText for the explanation.
 * CASH, for instance, is "Caja" in one and the sentence about paid expenses in the other, so a
 * change to one method means checking both places.
 */
export const xero = {
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Los gastos por cuenta propia se exportarán cuando estén aprobados definitivamente',
            CASH: 'Los gastos por cuenta propia se exportarán cuando estén pagados',
        },
        description: 'Elige cuándo exportar los gastos:',
        label: 'Cuándo Exportar',
        values: {
            ACCRUAL: 'Devengo',
            CASH: 'Caja',
        },
    },
    accountsDescription: 'Tu plan de cuentas de Xero se importará a Tallivo como categorías.',
    accountsSwitchDescription: 'Los miembros podrán seleccionar las categorías activadas al crear sus gastos.',
    accountsSwitchTitle: 'Elige si las cuentas nuevas se importan como categorías activadas o desactivadas.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo se sincronizará automáticamente con Xero todos los días.',
        invoiceAccountSelectorDescription: 'Elige dónde recibir los pagos de facturas y crearemos el pago en Xero.',
        purchaseBillStatusTitle: 'Estado de la factura de compra',
        reimbursedReportsDescription:
            'Cada vez que se pague un informe con Tallivo ACH, se creará el pago de factura correspondiente en la siguiente cuenta de Xero.',
        xeroBillPaymentAccount: 'Cuenta de pago de facturas de Xero',
        xeroBillPaymentAccountDescription: 'Elige desde dónde pagar las facturas y crearemos el pago en Xero.',
        xeroInvoiceDaruzuzionAccount: 'Cuenta de cobro de facturas de Xero',
    },
    bankTransactions: 'Transacciones bancarias',
    customers: 'Refacturar a clientes',
    customersDescription:
        'Elige si quieres refacturar a clientes en Tallivo. Tus contactos de clientes de Xero se pueden etiquetar en los gastos y se exportarán a Xero como factura de venta.',
    exportDate: {
        description: 'Usa esta fecha al exportar informes a Xero.',
        label: 'Fecha de la factura de compra',
        values: {
            LAST_EXPENSE: {
                description: 'Fecha del gasto más reciente del informe.',
                label: 'Fecha del último gasto',
            },
            REPORT_EXPORTED: {
                description: 'Fecha en que se exportó el informe a Xero.',
                label: 'Fecha de exportación',
            },
            REPORT_SUBMITTED: {
                description: 'Fecha en que se envió el informe para su aprobación.',
                label: 'Fecha de envío',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'Los gastos exportados se registrarán como transacciones bancarias en la siguiente cuenta bancaria de Xero, y sus fechas coincidirán con las de tu estado de cuenta.',
    exportDescription: 'Configura cómo se exportan los datos de Tallivo a Xero.',
    exportExpensesDescription: 'Los informes se exportarán como factura de compra con la fecha y el estado que seleccione a continuación.',
    exportInvoices: 'Exportar facturas como',
    exportInvoicesDescription: 'Las facturas de venta siempre muestran la fecha en que se enviaron.',
    importDescription: 'Elija qué configuraciones de codificación importar de Xero a Tallivo.',
    invoiceStatus: {
        description: 'Usa este estado al exportar facturas de compra a Xero.',
        label: 'Estado de la factura de compra',
        values: {
            AWT_APPROVAL: 'Pendiente de aprobación',
            AWT_PAYMENT: 'Pendiente de pago',
            DRAFT: 'Borrador',
        },
    },
    // Ends in "a" on purpose: it is a label completed by the chosen target. With the category
    // "Región" it reads "Asignar Región de Xero a", and the selected option follows. Adding a full
    // stop or moving the preposition would break that reading.
    mapTrackingCategoryTo: ({categoryName}) => `Asignar ${categoryName} de Xero a`,
    // The standalone counterpart of the label above, a full sentence that makes sense without a
    // selected value. The category name is inserted untranslated, exactly as passed in.
    mapTrackingCategoryToDescription: ({categoryName}) => `Elige dónde mapear ${categoryName} al exportar a Xero.`,
    noAccountsFound: 'No se encontraron cuentas',
    noAccountsFoundDescription: 'Añade la cuenta en Xero y sincroniza la conexión de nuevo',
    notConfigured: 'Sin configurar',
    notImported: 'No importado',
    organization: 'Organización Xero',
    organizationDescription: 'Seleccione la organización de Xero de la que desea importar datos.',
    purchaseBill: 'Factura de compra',
    purchaseBillDate: 'Fecha de la factura de compra',
    salesInvoice: 'Factura de venta',
    taxesDescription: 'Elige cómo gestionar los impuestos de Xero en Tallivo.',
    trackingCategories: 'Categorías de seguimiento',
    trackingCategoriesDescription: 'Elige cómo gestionar las categorías de seguimiento de Xero en Tallivo.',
    trackingCategoriesOptions: {
        DEFAULT: 'Contacto de Xero por defecto',
        REPORT_FIELD: 'Campos de informes',
        TAG: 'Etiquetas',
    },
    xeroBankAccount: 'Cuenta bancaria de Xero',
    xeroBankAccountDescription: 'Elige dónde se registrarán los gastos como transacciones bancarias.',
} satisfies TranslationTable['workspace']['xero'];
