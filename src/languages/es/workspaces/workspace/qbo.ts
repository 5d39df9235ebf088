/*
 * Supplies the Spanish wording for the QuickBooks Online connection: what is imported, how
 * expenses and invoices are exported, and which options are blocked by workspace settings. Every
 * leaf is a fixed string, so nothing here takes arguments or runs when a text is read. Nested
 * objects keyed by option code keep the label, help text and error of one choice together. Several
 * texts describe the same restriction from different places in the settings, so they have to be
 * kept in agreement by hand. The only import is a type and disappears at run time.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The codes in `accounts` are lowercase with underscores (`journal_entry`) and differ from the
 * uppercase ones used for the Desktop connection, so keys can't be copied between the two.
 * Suffixes such as `billError` extend the bare code. Bills and checks are blocked by locations,
 * journal entries by taxes; with both enabled, all three show an error and only the card options
 * have none. The two `exportDestination...` groups cover just `bill`, `check` and `journal_entry`,
 * so a lookup with `credit_card` or `debit_card` gives undefined. `satisfies` checks the keys at
 * compile time without widening the object's own inferred type.
 */
export const qbo = {
    account: 'Cuenta',
    accountDescription: 'Elige dónde registrar los asientos contables.',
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
    accounts: {
        bill: 'Factura del proveedor',
        billAccountDescription: 'Elige el proveedor que se aplicará a todas las transacciones con tarjeta de crédito.',
        billDescription:
            'Crearemos una factura de proveedor desglosada por cada informe de Tallivo, con la fecha del último gasto, y la añadiremos a la siguiente cuenta. Si ese período está cerrado, la registraremos el día 1 del siguiente período abierto.',
        billError:
            'Las facturas de proveedor no están disponibles cuando las ubicaciones están habilitadas. Por favor, selecciona otra opción de exportación.',
        check: 'Cheque',
        checkError:
            'El cheque no está disponible cuando las ubicaciones están habilitadas. Por favor, selecciona otra opción de exportación diferente.',
        credit_card: 'Tarjeta de crédito',
        credit_cardAccountDescription: 'Elige dónde exportar las transacciones con tarjeta de crédito.',
        credit_cardDescription:
            "Emparejaremos automáticamente el comerciante de la transacción con tarjeta de crédito con el proveedor correspondiente de QuickBooks. Si no existe ninguno, crearemos un proveedor asociado 'Credit Card Misc.'.",
        debit_card: 'Tarjeta de débito',
        debit_cardAccountDescription: 'Elige dónde exportar las transacciones con tarjeta de débito.',
        debit_cardDescription:
            "Emparejaremos automáticamente el comerciante de la transacción con tarjeta de débito con el proveedor correspondiente de QuickBooks. Si no existe ninguno, crearemos un proveedor asociado 'Debit Card Misc.'.",
        journal_entry: 'Asiento contable',
        journal_entryError:
            'El asiento de diario no está disponible cuando los impuestos están habilitados. Por favor, selecciona otra opción de exportación.',
    },
    accountsDescription: 'Tu plan de cuentas de QuickBooks Online se importará a Tallivo como categorías.',
    accountsPayable: 'Cuentas por pagar',
    accountsPayableDescription: 'Elige dónde crear las facturas de proveedor.',
    accountsSwitchDescription: 'Los miembros podrán seleccionar las categorías activadas al crear sus gastos.',
    accountsSwitchTitle: 'Elige si las cuentas nuevas se importan como categorías activadas o desactivadas.',
    advancedConfig: {
        accountSelectDescription: 'Elige desde dónde pagar las facturas y crearemos el pago en QuickBooks Online.',
        autoSyncDescription: 'Tallivo se sincronizará automáticamente con QuickBooks Online todos los días.',
        createEntities: 'Crear entidades automáticamente',
        createEntitiesDescription:
            'Tallivo creará automáticamente los proveedores que aún no existan en QuickBooks Online, y también los clientes al exportar facturas.',
        inviteEmployees: 'Invitar empleados',
        inviteEmployeesDescription: 'Importe los registros de empleados de QuickBooks Online e invítelos a este espacio de trabajo.',
        invoiceAccountSelectorDescription: 'Elige dónde recibir los pagos de facturas y crearemos el pago en QuickBooks Online.',
        qboBillPaymentAccount: 'Cuenta de pago de facturas de QuickBooks',
        qboInvoiceDaruzuzionAccount: 'Cuenta de cobro de facturas de QuickBooks',
        reimbursedReportsDescription:
            'Cada vez que se pague un informe con Tallivo ACH, se creará el pago de factura correspondiente en la siguiente cuenta de QuickBooks Online.',
    },
    archive: 'Archivo de cuentas por cobrar',
    bankAccount: 'Cuenta bancaria',
    bankAccountDescription: 'Elige desde dónde enviar los cheques.',
    classes: 'Clases',
    classesDescription: 'Elige cómo gestionar las clases de QuickBooks Online en Tallivo.',
    companyCardsLocationEnabledDescription:
        'QuickBooks Online no admite ubicaciones al exportar facturas de proveedor. Como tienes las ubicaciones habilitadas en tu espacio de trabajo, esta opción de exportación no está disponible.',
    connectedTo: 'Conectado a',
    creditCardAccount: 'Cuenta de tarjeta de crédito',
    customers: 'Clientes/proyectos',
    customersDescription: 'Elige cómo gestionar los clientes/proyectos de QuickBooks Online en Tallivo.',
    date: 'Fecha de exportación',
    defaultVendorDescription:
        'Establece un proveedor predeterminado que se aplicará a todas las transacciones con tarjeta de crédito al exportarlas.',
    exportCheckDescription:
        'Crearemos un cheque desglosado por cada informe de Tallivo y lo enviaremos desde la siguiente cuenta bancaria.',
    exportCompanyCardsDescription: 'Establece cómo se exportan las compras con tarjeta de empresa a QuickBooks Online.',
    exportDate: {
        description: 'Usa esta fecha al exportar informes a QuickBooks Online.',
        label: 'Fecha de exportación',
        values: {
            LAST_EXPENSE: {
                description: 'Fecha del gasto más reciente del informe.',
                label: 'Fecha del último gasto',
            },
            REPORT_EXPORTED: {
                description: 'Fecha en que se exportó el informe a QuickBooks Online.',
                label: 'Fecha de exportación',
            },
            REPORT_SUBMITTED: {
                description: 'Fecha en que se envió el informe para su aprobación.',
                label: 'Fecha de envío',
            },
        },
    },
    exportDescription: 'Configura cómo se exportan los datos de Tallivo a QuickBooks Online.',
    exportDestinationAccountsMisconfigurationError: {
        bill: 'Elige una cuenta válida para exportar facturas de proveedor',
        check: 'Elige una cuenta válida para exportar cheques',
        journal_entry: 'Elige una cuenta válida para exportar asientos contables',
    },
    exportDestinationSetupAccountsInfo: {
        bill: 'Para usar la exportación de facturas de proveedor, configura una cuenta por pagar en QuickBooks Online',
        check: 'Para usar la exportación de cheques, configura una cuenta bancaria en QuickBooks Online',
        journal_entry: 'Para usar la exportación de asientos contables, configura una cuenta de diario en QuickBooks Online',
    },
    exportInvoices: 'Exportar facturas a',
    exportInvoicesDescription: 'Usa esta cuenta al exportar facturas a QuickBooks Online.',
    exportJournalEntryDescription:
        'Crearemos una entrada contable desglosada por cada informe de Tallivo y la registraremos en la siguiente cuenta.',
    exportOutOfPocketExpensesDescription: 'Establezca cómo se exportan los gastos de bolsillo a QuickBooks Online.',
    exportTallivoCard: 'Exportar las transacciones de las tarjetas Tallivo como',
    exportVendorBillDescription:
        'Crearemos una factura de proveedor desglosada por cada informe de Tallivo y la añadiremos a la siguiente cuenta. Si ese período está cerrado, la registraremos el día 1 del siguiente período abierto.',
    importDescription: 'Elige qué configuraciones de codificación importar de QuickBooks Online a Tallivo.',
    locations: 'Ubicaciones',
    locationsDescription: 'Elige cómo gestionar las ubicaciones de QuickBooks Online en Tallivo.',
    locationsLineItemsRestrictionDescription:
        'QuickBooks Online no admite ubicaciones a nivel de partida en cheques ni en facturas de proveedor. Si quieres tenerlas a nivel de partida, usa asientos contables y gastos con tarjeta de crédito o débito.',
    noAccountsFound: 'No se encontraron cuentas',
    noAccountsFoundDescription: 'Añade la cuenta en QuickBooks Online y sincroniza la conexión de nuevo.',
    notConfigured: 'Sin configurar',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online no admite impuestos al exportar entradas contables. Como tienes los impuestos habilitados en tu espacio de trabajo, esta opción de exportación no está disponible.',
    outOfPocketTaxEnabledError:
        'La anotación en el diario no está disponible cuando los impuestos están habilitados. Por favor, selecciona otra opción de exportación.',
    receivable: 'Cuentas por cobrar',
    taxesDescription: 'Elige cómo gestionar los impuestos de QuickBooks Online en Tallivo.',
    taxesJournalEntrySwitchNote:
        'QuickBooks Online no admite impuestos en los asientos contables. Cambia tu opción de exportación a factura de proveedor o cheque.',
    vendor: 'Proveedor',
} satisfies TranslationTable['workspace']['qbo'];
