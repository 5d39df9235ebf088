/*
 * Supplies the Spanish wording for connecting a workspace to QuickBooks Desktop, from the setup
 * page through importing accounts, classes and customers to the export options. The texts are
 * grouped in nested objects whose inner keys are option codes, so a label and its explanation are
 * reached through the same code. Almost everything is a fixed string that is ready once the module
 * has loaded; the setup error is built on demand because it carries a link. The module keeps no
 * state, and its one import is a type, which leaves nothing to load at run time.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * In `accounts`, a bare code such as VENDOR_BILL holds the label, and the same code with the
 * suffix AccountDescription, Description or Error holds the related texts. Renaming one therefore
 * means renaming its whole family. Not every code has every suffix: CREDIT_CARD_CHARGE has no
 * Error text, and JOURNAL_ENTRY has only its label and Error. The Error texts state two separate
 * limits: checks and vendor bills are refused while locations are enabled, journal entries while
 * taxes are enabled. `outOfPocketTaxEnabledDescription` and `outOfPocketTaxEnabledError` repeat
 * the tax limit, so a change to that rule has to reach them too.
 */
export const qbd = {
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
        CHECK: 'Cheque',
        CHECKAccountDescription: 'Elige desde dónde enviar los cheques.',
        CHECKDescription: 'Crearemos un cheque desglosado por cada informe de Tallivo y lo enviaremos desde la siguiente cuenta bancaria.',
        CHECKError:
            'Los cheques no están disponibles cuando las ubicaciones están habilitadas. Por favor, selecciona otra opción de exportación.',
        CREDIT_CARD_CHARGE: 'Tarjeta de crédito',
        CREDIT_CARD_CHARGEAccountDescription: 'Elige dónde exportar las transacciones con tarjeta de crédito.',
        CREDIT_CARD_CHARGEDescription:
            "Emparejaremos automáticamente el comerciante de la transacción con tarjeta de crédito con el proveedor correspondiente de QuickBooks. Si no existe ninguno, crearemos un proveedor asociado 'Credit Card Misc.'.",
        JOURNAL_ENTRY: 'Asiento contable',
        JOURNAL_ENTRYError:
            'Los asientos contables no están disponibles cuando los impuestos están habilitados. Por favor, selecciona otra opción de exportación.',
        VENDOR_BILL: 'Factura del proveedor',
        VENDOR_BILLAccountDescription: 'Elige el proveedor que se aplicará a todas las transacciones con tarjeta de crédito.',
        VENDOR_BILLDescription:
            'Crearemos una factura de proveedor desglosada por cada informe de Tallivo, con la fecha del último gasto, y la añadiremos a la siguiente cuenta. Si ese período está cerrado, la registraremos el día 1 del siguiente período abierto.',
        VENDOR_BILLError:
            'Las facturas de proveedor no están disponibles cuando las ubicaciones están habilitadas. Por favor, selecciona otra opción de exportación.',
    },
    accountsDescription: 'Tu plan de cuentas de QuickBooks Desktop se importará a Tallivo como categorías.',
    accountsPayable: 'Cuentas por pagar',
    accountsPayableDescription: 'Elige dónde crear las facturas de proveedor.',
    accountsSwitchDescription: 'Los miembros podrán seleccionar las categorías activadas al crear sus gastos.',
    accountsSwitchTitle: 'Elige si las cuentas nuevas se importan como categorías activadas o desactivadas.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo se sincronizará automáticamente con QuickBooks Desktop todos los días.',
        createEntities: 'Crear entidades automáticamente',
        createEntitiesDescription: 'Tallivo creará automáticamente los proveedores que aún no existan en QuickBooks Desktop.',
    },
    bankAccount: 'Cuenta bancaria',
    bankAccountDescription: 'Elige desde dónde enviar los cheques.',
    classes: 'Clases',
    classesDescription: 'Elige cómo gestionar las clases de QuickBooks Desktop en Tallivo.',
    creditCardAccount: 'Cuenta de tarjeta de crédito',
    customers: 'Clientes/proyectos',
    customersDescription: 'Elige cómo gestionar los clientes/proyectos de QuickBooks Desktop en Tallivo.',
    date: 'Fecha de exportación',
    defaultVendorDescription:
        'Establece un proveedor predeterminado que se aplicará a todas las transacciones con tarjeta de crédito al exportarlas.',
    exportCheckDescription:
        'Crearemos un cheque desglosado por cada informe de Tallivo y lo enviaremos desde la siguiente cuenta bancaria.',
    exportCompanyCardsDescription: 'Establece cómo se exportan las compras con tarjeta de empresa a QuickBooks Desktop.',
    exportDate: {
        description: 'Usa esta fecha al exportar informes a QuickBooks Desktop.',
        label: 'Fecha de exportación',
        values: {
            LAST_EXPENSE: {
                description: 'Fecha del gasto más reciente del informe.',
                label: 'Fecha del último gasto',
            },
            REPORT_EXPORTED: {
                description: 'Fecha en que se exportó el informe a QuickBooks Desktop.',
                label: 'Fecha de exportación',
            },
            REPORT_SUBMITTED: {
                description: 'Fecha en que se envió el informe para su aprobación.',
                label: 'Fecha de envío',
            },
        },
    },
    exportDescription: 'Configura cómo se exportan los datos de Tallivo a QuickBooks Desktop.',
    exportInvoices: 'Exportar facturas a',
    exportJournalEntryDescription:
        'Crearemos una entrada contable desglosada por cada informe de Tallivo y la registraremos en la siguiente cuenta.',
    exportOutOfPocketExpensesCheckToggle: 'Marcar los cheques como "imprimir más tarde"',
    exportOutOfPocketExpensesDescription: 'Establezca cómo se exportan los gastos de bolsillo a QuickBooks Desktop.',
    exportTallivoCard: 'Exportar las transacciones de la tarjeta Tallivo como',
    exportVendorBillDescription:
        'Crearemos una factura de proveedor desglosada por cada informe de Tallivo y la añadiremos a la siguiente cuenta. Si ese período está cerrado, la registraremos el día 1 del siguiente período abierto.',
    importDescription: 'Elige qué configuraciones de codificación importar de QuickBooks Desktop a Tallivo.',
    items: 'Artículos',
    itemsDescription: 'Elige cómo gestionar los elementos de QuickBooks Desktop en Tallivo.',
    noAccountsFound: 'No se encontraron cuentas',
    noAccountsFoundDescription: 'Añade la cuenta en QuickBooks Desktop y sincroniza la conexión de nuevo',
    notConfigured: 'Sin configurar',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop no admite impuestos al exportar entradas contables. Como tienes los impuestos habilitados en tu espacio de trabajo, esta opción de exportación no está disponible.',
    outOfPocketTaxEnabledError:
        'Los asientos contables no están disponibles cuando los impuestos están habilitados. Por favor, selecciona otra opción de exportación.',
    qbdSetup: 'Configuración de QuickBooks Desktop',
    reportFieldsDisplayedAsDescription: 'Nivel de informe',
    requiredSetupDevice: {
        body1: 'Tienes que configurar esta conexión desde el equipo que aloja tu archivo de empresa de QuickBooks Desktop.',
        body2: 'Una vez conectado, podrás sincronizar y exportar desde cualquier lugar.',
        title: 'No se puede conectar desde este dispositivo',
    },
    setupPage: {
        body: 'Para completar la configuración, abre el siguiente enlace en el equipo donde se ejecuta QuickBooks Desktop.',
        // Puts `valetorLink` into the href of an anchor inside a muted, centered text block, so
        // the caller must pass a complete link without double quotes, which would end the
        // attribute early. The argument object has no default: calling this without one throws
        // while destructuring, and an undefined link would appear as the word "undefined" in the
        // href. The result is markup and has to be shown by something that interprets these tags;
        // as plain text the user would see them. When rewording, keep the nesting order, with the
        // anchor closed before `centered-text` and that before `muted-text`.
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>La conexión con QuickBooks Desktop no está funcionando en este momento. Por favor, inténtalo de nuevo más tarde o <a href="${valetorLink}">contacta con Valetor</a> si el problema persiste.</centered-text></muted-text>`,
        setupErrorTitle: '¡Ups! Ha ocurrido un error',
        title: 'Abre este enlace para conectar',
    },
    tagsDisplayedAsDescription: 'Nivel de partida',
} satisfies TranslationTable['workspace']['qbd'];
