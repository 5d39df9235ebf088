/*
 * Supplies the Spanish wording for the Sage Intacct connection: choosing the exporter, the export
 * date and the form in which expenses arrive there, plus syncing employees and reimbursed reports.
 * Labels for selectable options sit in `values` objects keyed by option code, next to the
 * description of the setting they belong to. One text adapts to the kind of expense; the others
 * are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The export date codes here are EXPORTED and SUBMITTED, without the REPORT_ prefix that the
 * QuickBooks sections use, although the Spanish labels are identical. Reusing a QuickBooks code as
 * a key would find nothing, except for LAST_EXPENSE, which is shared. VENDOR_BILL appears under
 * both reimbursable and non-reimbursable expenses with the same label, while each group's other
 * option differs: expense reports in the first, credit cards in the second.
 */
export const sageIntacct = {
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
    autoSync: 'Autosincronización',
    autoSyncDescription: 'Sincronice Sage Intacct y Tallivo automáticamente, todos los días.',
    creditCardAccount: 'Cuenta de tarjeta de crédito',
    defaultVendor: 'Proveedor predeterminado',
    // One sentence serves both kinds of expense by adding or leaving out the negation. With true
    // it reads "a los gastos reembolsables", with false "a los gastos no reembolsables". The space
    // after "no" belongs to the inserted piece; moving it into the surrounding text would leave a
    // double space in the true case. An undefined flag is falsy and gives the negative wording.
    defaultVendorDescription: ({isReimbursable}) =>
        `Establezca un proveedor predeterminado que se aplicará a los gastos ${isReimbursable ? '' : 'no '}reembolsables que no tienen un proveedor coincidente en Sage Intacct.`,
    exportDate: {
        description: 'Use esta fecha al exportar informes a Sage Intacct.',
        label: 'Fecha de exportación',
        values: {
            EXPORTED: {
                description: 'Fecha en que se exportó el informe a Sage Intacct.',
                label: 'Fecha de exportación',
            },
            LAST_EXPENSE: {
                description: 'Fecha del gasto más reciente del informe.',
                label: 'Fecha del último gasto',
            },
            SUBMITTED: {
                description: 'Fecha en que se envió el informe para su aprobación.',
                label: 'Fecha de envío',
            },
        },
    },
    exportDescription: 'Configure cómo se exportan los datos de Tallivo a Sage Intacct.',
    exportPreferredExporterNote:
        'El exportador preferido puede ser cualquier administrador del espacio de trabajo, pero también debe ser administrador de dominio si usted establece distintas cuentas de exportación para cada tarjeta de empresa en la configuración del dominio.',
    exportPreferredExporterSubNote: 'Una vez configurado, el exportador preferido verá en su cuenta los informes para exportar.',
    inviteEmployees: 'Invitar empleados',
    inviteEmployeesDescription:
        'Importe los registros de empleados de Sage Intacct e invítelos a este espacio de trabajo. Su flujo de aprobación será por defecto la aprobación del responsable y podrá ajustarlo en la página Miembros.',
    noAccountsFound: 'No se encontraron cuentas',
    noAccountsFoundDescription: 'Añade la cuenta en Sage Intacct y sincroniza la conexión de nuevo',
    nonReimbursableExpenses: {
        description: 'Establece cómo se exportan las compras con tarjeta de empresa a Sage Intacct.',
        values: {
            CREDIT_CARD_CHARGE: 'Tarjetas de crédito',
            VENDOR_BILL: 'Facturas de proveedores',
        },
    },
    notConfigured: 'Sin configurar',
    paymentAccount: 'Cuenta de pago de Sage Intacct',
    preferredExporter: 'Exportador preferido',
    reimbursableExpenses: {
        description: 'Establece cómo se exportan los gastos por cuenta propia a Sage Intacct.',
        values: {
            EXPENSE_REPORT: 'Informes de gastos',
            VENDOR_BILL: 'Facturas de proveedores',
        },
    },
    syncReimbursedReports: 'Sincronizar informes reembolsados',
    syncReimbursedReportsDescription:
        'Cuando un informe se reembolsa utilizando Tallivo ACH, la factura de compra correspondiente se creará en la cuenta de Sage Intacct a continuación.',
    taxSolution: 'Solución fiscal',
} satisfies TranslationTable['workspace']['sageIntacct'];
