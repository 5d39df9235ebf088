/*
 * Provides the German texts for managing expense categories: creating, editing, enabling,
 * disabling, deleting and importing them, plus the messages shown when one of these steps fails.
 * Plain entries are strings, and three functions cover workspaces whose categories come from an
 * accounting connection, taking the connection name or a page address from the caller. The empty
 * state exists in two variants, one inviting the user to add a category and one pointing to the
 * accounting page.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Singular and plural are separate keys, such as `deleteCategory` and `deleteCategories`, with no
 * function taking a count, so the caller picks the key by the number selected.
 * `cannotDeleteOrDisableAllCategories` explains the rule that one category must stay enabled while
 * the workspace requires categories.
 */
export const categories = {
    addCategory: 'Kategorie hinzufügen',
    cannotDeleteOrDisableAllCategories: {
        description: 'Mindestens eine Kategorie muss aktiviert bleiben, da Ihr Arbeitsbereich Kategorien verlangt.',
        title: 'Es können nicht alle Kategorien gelöscht oder deaktiviert werden',
    },
    categoryName: 'Kategoriename',
    categoryRequiredError: 'Der Kategoriename ist erforderlich',
    createFailureMessage: 'Beim Erstellen der Kategorie ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
    defaultSpendCategories: 'Standardausgabenkategorien',
    deleteCategories: 'Kategorien löschen',
    deleteCategoriesPrompt: 'Möchten Sie diese Kategorien wirklich löschen?',
    deleteCategory: 'Kategorie löschen',
    deleteCategoryPrompt: 'Möchten Sie diese Kategorie wirklich löschen?',
    deleteFailureMessage: 'Beim Löschen der Kategorie ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
    disableCategories: 'Kategorien deaktivieren',
    disableCategory: 'Kategorie deaktivieren',
    editCategories: 'Kategorien bearbeiten',
    editCategory: 'Kategorie bearbeiten',
    emptyCategories: {
        subtitle: 'Fügen Sie eine Kategorie hinzu, um Ihre Ausgaben zu ordnen.',
        // Replaces `subtitle` when the categories are imported, since changes then have to be made
        // in the accounting system. The address becomes the link target as passed, and the result
        // is markup.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Ihre Kategorien werden derzeit aus einer Buchhaltungsverbindung importiert. Gehen Sie zur <a href="${accountingPageURL}">Buchhaltung</a>, um Änderungen vorzunehmen.</centered-text></muted-text>`,
        title: 'Sie haben noch keine Kategorien erstellt',
    },
    enableCategories: 'Kategorien aktivieren',
    enableCategory: 'Kategorie aktivieren',
    existingCategoryError: 'Eine Kategorie mit diesem Namen existiert bereits',
    findCategory: 'Kategorie finden',
    glCode: 'GL-Code',
    importCategories: 'Kategorien importieren',
    // The link text is built from the connection name: 'Xero' gives „Einstellungen von Xero“,
    // linked to `settingsLink`. The name is shown as received, so the caller should pass a display
    // name and not an internal key.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Die Kategorien unten werden aus den <a href="${settingsLink}">Einstellungen von ${connectionName}</a> importiert.`,
    invalidCategoryName: 'Ungültiger Kategoriename',
    // The connection name follows „nach“ without an article, so a bare product name fits the
    // sentence.
    needCategoryForExportToIntegration: ({connectionName}) =>
        `Alle Ausgaben müssen kategorisiert werden, um nach ${connectionName} exportiert zu werden.`,
    payrollCode: 'Lohnabrechnungscode',
    requiresCategory: 'Mitglieder müssen alle Ausgaben kategorisieren',
    spendCategoriesDescription:
        'Legen Sie fest, wie Ausgaben bei Kreditkartentransaktionen und gescannten Belegen je nach Händler kategorisiert werden.',
    subtitle:
        'Behalten Sie den Überblick, wofür Geld ausgegeben wird. Verwenden Sie unsere Standardkategorien oder fügen Sie eigene hinzu.',
    updateFailureMessage: 'Beim Aktualisieren der Kategorie ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
    updateGLCodeFailureMessage: 'Beim Aktualisieren des GL-Codes ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
    updatePayrollCodeFailureMessage:
        'Beim Aktualisieren des Gehaltsabrechnungscodes ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
} satisfies TranslationTable['workspace']['categories'];
