/*
 * Holds the Spanish wording for a workspace's tax rates, including the actions on them, their
 * validation errors and their default labels. Single and bulk actions have separate texts, and
 * functions are used where a number, a link or a plural form is needed. The satisfies check holds
 * it to the shared translation type.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: 'Eliminar tasa',
        deleteMultiple: 'Eliminar tasas',
        disable: 'Desactivar tasa',
        // Returns both plural forms, and the caller's side picks one. Neither form shows the
        // number, so both can be plain strings.
        disableTaxRates: () => ({one: 'Desactivar tasa', other: 'Desactivar tasas'}),
        enable: 'Activar tasa',
        // Mirrors disableTaxRates; the two should keep the same shape.
        enableTaxRates: () => ({one: 'Activar tasa', other: 'Activar tasas'}),
    },
    addRate: 'Añadir tasa',
    customTaxName: 'Nombre del impuesto',
    // Written for two or more taxes, as in "eliminar 3 impuestos". A single tax has its own
    // sentence in deleteTaxConfirmation.
    deleteMultipleTaxConfirmation: ({taxAmount}) => `¿Estás seguro de que quieres eliminar ${taxAmount} impuestos?`,
    deleteTaxConfirmation: '¿Estás seguro de que quieres eliminar este impuesto?',
    error: {
        createFailureMessage: 'Se ha producido un error al intentar crear la tasa de impuesto. Por favor, inténtalo más tarde.',
        customNameRequired: 'El nombre del impuesto es obligatorio',
        deleteFailureMessage: 'Se ha producido un error al intentar eliminar la tasa de impuesto. Por favor, inténtalo más tarde.',
        taxCodeAlreadyExists: 'Ya existe un código de impuesto con este nombre',
        taxRateAlreadyExists: 'Ya existe un impuesto con este nombre',
        updateFailureMessage: 'Se ha producido un error al intentar modificar la tasa de impuesto. Por favor, inténtalo más tarde.',
        updateTaxClaimableFailureMessage: 'La porción recuperable debe ser menor al monto del importe por distancia',
        valuePercentageRange: 'Por favor, introduce un porcentaje entre 0 y 100',
    },
    findTaxRate: 'Encontrar tasa de impuesto',
    foreignDefault: 'Predeterminado para monedas extranjeras',
    // Returns HTML whose link text includes the connection name, so it must be rendered as markup.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Los impuestos de abajo se importan desde la <a href="${settingsLink}">configuración de ${connectionName}</a>.`,
    subtitle: 'Añade nombres y tasas de impuestos y establezca los valores por defecto.',
    taxCode: 'Código de impuesto',
    taxRate: 'Tasa de impuesto',
    taxReclaimableOn: 'Impuesto recuperable sobre',
    updateTaxCodeFailureMessage: 'Se ha producido un error al actualizar el código de impuesto. Por favor, inténtelo nuevamente.',
    value: 'Valor',
    workspaceDefault: 'Predeterminado para la moneda del espacio',
} satisfies TranslationTable['workspace']['taxes'];
