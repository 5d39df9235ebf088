/*
 * Holds the Polish texts for managing spend categories: adding, editing, enabling, deleting and
 * importing them, with the matching error messages. Singular and plural actions are separate
 * entries, so the caller picks the right one by how many categories are selected. Texts that
 * mention an accounting connection are functions that receive its name or a page address and
 * return a complete sentence, sometimes with HTML links.
 */
import type {TranslationTable} from '@src/languages/types';

export const categories = {
    addCategory: 'Dodaj kategorię',
    cannotDeleteOrDisableAllCategories: {
        description: 'Co najmniej jedna kategoria musi pozostać włączona, ponieważ Twoja przestrzeń robocza wymaga kategorii.',
        title: 'Nie można usunąć ani wyłączyć wszystkich kategorii',
    },
    categoryName: 'Nazwa kategorii',
    categoryRequiredError: 'Nazwa kategorii jest wymagana',
    createFailureMessage: 'Wystąpił błąd podczas tworzenia kategorii, spróbuj ponownie',
    defaultSpendCategories: 'Domyślne kategorie wydatków',
    deleteCategories: 'Usuń kategorie',
    deleteCategoriesPrompt: 'Czy na pewno chcesz usunąć te kategorie?',
    deleteCategory: 'Usuń kategorię',
    deleteCategoryPrompt: 'Czy na pewno chcesz usunąć tę kategorię?',
    deleteFailureMessage: 'Wystąpił błąd podczas usuwania kategorii, spróbuj ponownie',
    disableCategories: 'Wyłącz kategorie',
    disableCategory: 'Wyłącz kategorię',
    editCategories: 'Edytuj kategorie',
    editCategory: 'Edytuj kategorię',
    emptyCategories: {
        subtitle: 'Dodaj kategorię, aby uporządkować wydatki.',
        // Alternative to the plain subtitle beside it, for a list that is empty while categories
        // come from an accounting connection. It sends the user to the accounting page instead of
        // suggesting a new category. The custom muted-text and centered-text tags need a renderer
        // that knows them.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Twoje kategorie są obecnie importowane z połączenia księgowego. Aby wprowadzić zmiany, przejdź do <a href="${accountingPageURL}">księgowości</a>.</centered-text></muted-text>`,
        title: 'Nie masz jeszcze żadnych kategorii',
    },
    enableCategories: 'Włącz kategorie',
    enableCategory: 'Włącz kategorię',
    existingCategoryError: 'Kategoria o tej nazwie już istnieje',
    findCategory: 'Znajdź kategorię',
    glCode: 'Kod GL',
    importCategories: 'Importuj kategorie',
    // Both values end up inside one link: settingsLink is its target and connectionName ends its
    // visible text. With connectionName "Xero" the link reads "ustawień Xero". The name follows a
    // noun in the genitive, so it can stay in its basic form.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Poniższe kategorie są importowane z <a href="${settingsLink}">ustawień ${connectionName}</a>.`,
    invalidCategoryName: 'Nieprawidłowa nazwa kategorii',
    // Returns plain text without markup, unlike the import notice above, and can therefore be used
    // where HTML is not rendered.
    needCategoryForExportToIntegration: ({connectionName}) =>
        `Wszystkie wydatki muszą być skategoryzowane, aby można je było wyeksportować do ${connectionName}.`,
    payrollCode: 'Kod płacowy',
    requiresCategory: 'Członkowie muszą kategoryzować wszystkie wydatki',
    spendCategoriesDescription:
        'Określ, jak kategoryzować wydatki u poszczególnych sprzedawców w transakcjach kartą kredytową i na zeskanowanych paragonach.',
    subtitle: 'Miej lepszy wgląd w to, na co idą pieniądze. Użyj naszych domyślnych kategorii lub dodaj własne.',
    updateFailureMessage: 'Wystąpił błąd podczas aktualizacji kategorii, spróbuj ponownie',
    updateGLCodeFailureMessage: 'Wystąpił błąd podczas aktualizacji kodu GL, spróbuj ponownie',
    updatePayrollCodeFailureMessage: 'Wystąpił błąd podczas aktualizacji kodu płacowego, spróbuj ponownie',
} satisfies TranslationTable['workspace']['categories'];
