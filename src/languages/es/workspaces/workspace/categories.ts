/*
 * Provides the Spanish text for managing expense categories: creating, editing, enabling, deleting
 * and importing them, with the matching failure messages. Singular and plural actions are separate
 * keys here, such as deleteCategory and deleteCategories, so the caller picks the form. Three
 * entries are functions because they name an accounting connection or link to a settings page; the
 * rest are fixed strings. The satisfies clause checks the object against the categories section of
 * TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

export const categories = {
    addCategory: 'Añadir categoría',
    cannotDeleteOrDisableAllCategories: {
        description: 'Debe quedar al menos una categoría activa porque tu espacio de trabajo requiere categorías.',
        title: 'No se pueden eliminar ni desactivar todas las categorías',
    },
    categoryName: 'Nombre de la categoría',
    categoryRequiredError: 'El nombre de la categoría es obligatorio',
    createFailureMessage: 'Se ha producido un error al intentar crear la categoría. Por favor, inténtalo más tarde.',
    defaultSpendCategories: 'Categorías de gasto predeterminadas',
    deleteCategories: 'Eliminar categorías',
    deleteCategoriesPrompt: '¿Estás seguro de que quieres eliminar estas categorías?',
    deleteCategory: 'Eliminar categoría',
    deleteCategoryPrompt: '¿Estás seguro de que quieres eliminar esta categoría?',
    deleteFailureMessage: 'Se ha producido un error al intentar eliminar la categoría. Por favor, inténtalo más tarde.',
    disableCategories: 'Desactivar categorías',
    disableCategory: 'Desactivar categoría',
    editCategories: 'Editar categorías',
    editCategory: 'Editar categoría',
    emptyCategories: {
        subtitle: 'Añade una categoría para organizar tus gastos.',
        // Counterpart of subtitle for workspaces whose categories come from an accounting
        // connection: it sends the reader to the accounting page instead of inviting them to add a
        // category. The caller supplies the address, which goes straight into the href, so it must
        // be a complete link target.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Tus categorías se están importando actualmente desde una conexión de contabilidad. Dirígete a <a href="${accountingPageURL}">contabilidad</a> para hacer cualquier cambio.</centered-text></muted-text>`,
        title: 'No has creado ninguna categoría',
    },
    enableCategories: 'Activar categorías',
    enableCategory: 'Activar categoría',
    existingCategoryError: 'Ya existe una categoría con este nombre',
    findCategory: 'Encontrar categoría',
    glCode: 'Código de Libro Mayor',
    importCategories: 'Importar categorías',
    // The connection name sits inside the link text and settingsLink is its target. For a
    // connection named Xero, the clickable part reads "configuración de Xero".
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Las categorías de abajo se importan desde la <a href="${settingsLink}">configuración de ${connectionName}</a>.`,
    invalidCategoryName: 'Nombre de categoría no válido',
    // Plain text without tags, unlike the two functions above. With Xero it ends in "para poder
    // exportar a Xero."
    needCategoryForExportToIntegration: ({connectionName}) =>
        `Todos los gastos deben estar categorizados para poder exportar a ${connectionName}.`,
    payrollCode: 'Código de nómina',
    requiresCategory: 'Los miembros deben categorizar todos los gastos',
    spendCategoriesDescription:
        'Personaliza cómo se categorizan los gastos de cada comerciante en las transacciones con tarjeta de crédito y los recibos escaneados.',
    subtitle: 'Obtén una visión más clara de en qué se gasta el dinero. Usa nuestras categorías predeterminadas o añade las tuyas.',
    updateFailureMessage: 'Se ha producido un error al intentar actualizar la categoría. Por favor, inténtalo más tarde.',
    updateGLCodeFailureMessage: 'Se ha producido un error al actualizar el Código de Libro Mayor. Por favor, inténtelo nuevamente.',
    updatePayrollCodeFailureMessage: 'Se ha producido un error al actualizar el código de nómina. Por favor, inténtelo nuevamente.',
} satisfies TranslationTable['workspace']['categories'];
