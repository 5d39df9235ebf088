/*
 * Provides the Dutch wording for managing spending categories in a workspace: creating, editing,
 * enabling, importing and deleting them. Failures are worded per operation, so the user learns
 * whether the category, its GL code or its payroll code was not saved. Singular and plural actions
 * have separate keys, as no count is passed in. When categories come from an accounting link,
 * functions insert the name or address of that link.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * cannotDeleteOrDisableAllCategories explains a rule of the workspace: where categories are
 * required, at least one has to stay enabled. The object states the rule but does not enforce it.
 */
export const categories = {
    addCategory: 'Categorie toevoegen',
    cannotDeleteOrDisableAllCategories: {
        description: 'Ten minste één categorie moet ingeschakeld blijven, omdat uw werkruimte categorieën vereist.',
        title: 'Niet alle categorieën kunnen worden verwijderd of uitgeschakeld',
    },
    categoryName: 'Categorienaam',
    categoryRequiredError: 'Categorienaam is verplicht',
    createFailureMessage: 'Er is een fout opgetreden bij het aanmaken van de categorie, probeer het alstublieft opnieuw',
    defaultSpendCategories: 'Standaard uitgavencategorieën',
    deleteCategories: 'Categorieën verwijderen',
    deleteCategoriesPrompt: 'Weet je zeker dat je deze categorieën wilt verwijderen?',
    deleteCategory: 'Categorie verwijderen',
    deleteCategoryPrompt: 'Weet u zeker dat u deze categorie wilt verwijderen?',
    deleteFailureMessage: 'Er is een fout opgetreden bij het verwijderen van de categorie, probeer het alstublieft opnieuw',
    disableCategories: 'Categorieën uitschakelen',
    disableCategory: 'Categorie uitschakelen',
    editCategories: 'Categorieën bewerken',
    editCategory: 'Categorie bewerken',
    emptyCategories: {
        subtitle: 'Voeg een categorie toe om uw uitgaven te ordenen.',
        // Alternative to the plain subtitle for when an accounting link supplies the categories,
        // as changes are then made on the accounting page.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Je categorieën worden geïmporteerd via een boekhoudkoppeling. Ga naar <a href="${accountingPageURL}">boekhouding</a> om iets te wijzigen.</centered-text></muted-text>`,
        title: 'Je hebt nog geen categorieën aangemaakt',
    },
    enableCategories: 'Categorieën inschakelen',
    enableCategory: 'Categorie inschakelen',
    existingCategoryError: 'Er bestaat al een categorie met deze naam',
    findCategory: 'Categorie zoeken',
    glCode: 'GL-code',
    importCategories: 'Categorieën importeren',
    // connectionName falls inside the link text: a name X gives 'instellingen van X' as the
    // clickable words, with settingsLink as the target.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `De onderstaande categorieën zijn geïmporteerd uit de <a href="${settingsLink}">instellingen van ${connectionName}</a>.`,
    invalidCategoryName: 'Ongeldige categorienaam',
    // Returns plain text without tags, unlike the two functions above, so it can be shown without
    // a markup renderer.
    needCategoryForExportToIntegration: ({connectionName}) =>
        `Alle uitgaven moeten worden gecategoriseerd om te exporteren naar ${connectionName}.`,
    payrollCode: 'Payrollcode',
    requiresCategory: 'Leden moeten alle uitgaven categoriseren',
    spendCategoriesDescription:
        'Bepaal hoe uitgaven bij handelaars worden gecategoriseerd voor creditcardtransacties en gescande bonnetjes.',
    subtitle: 'Krijg beter zicht op waar het geld naartoe gaat. Gebruik onze standaardcategorieën of voeg je eigen categorieën toe.',
    updateFailureMessage: 'Er is een fout opgetreden bij het bijwerken van de categorie, probeer het alstublieft opnieuw',
    updateGLCodeFailureMessage: 'Er is een fout opgetreden bij het bijwerken van de GL-code, probeer het alstublieft opnieuw',
    updatePayrollCodeFailureMessage: 'Er is een fout opgetreden bij het bijwerken van de payrollcode, probeer het alstublieft opnieuw',
} satisfies TranslationTable['workspace']['categories'];
