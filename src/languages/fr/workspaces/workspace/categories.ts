/*
 * French wording for managing a workspace's expense categories: adding, editing, enabling,
 * disabling, importing and deleting them. Actions come in singular and plural forms, so the caller
 * picks by how many categories are affected. When an accounting connection supplies the
 * categories, other texts send the user there to make changes.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `cannotDeleteOrDisableAllCategories` states the rule that at least one category stays enabled
 * while the workspace requires them. A missing, invalid or duplicate name has its own error. GL
 * code and payroll code updates also have their own failure messages, so `updateFailureMessage` is
 * for the category itself.
 */
export const categories = {
    addCategory: 'Ajouter une catégorie',
    cannotDeleteOrDisableAllCategories: {
        description: 'Au moins une catégorie doit rester activée car votre espace de travail nécessite des catégories.',
        title: 'Impossible de supprimer ou désactiver toutes les catégories',
    },
    categoryName: 'Nom de la catégorie',
    categoryRequiredError: 'Le nom de la catégorie est requis',
    createFailureMessage: "Une erreur s'est produite lors de la création de la catégorie, veuillez réessayer.",
    defaultSpendCategories: 'Catégories de dépenses par défaut',
    deleteCategories: 'Supprimer les catégories',
    deleteCategoriesPrompt: 'Êtes-vous sûr de vouloir supprimer ces catégories ?',
    deleteCategory: 'Supprimer la catégorie',
    deleteCategoryPrompt: 'Êtes-vous sûr de vouloir supprimer cette catégorie ?',
    deleteFailureMessage: "Une erreur s'est produite lors de la suppression de la catégorie, veuillez réessayer.",
    disableCategories: 'Désactiver les catégories',
    disableCategory: 'Désactiver la catégorie',
    editCategories: 'Modifier les catégories',
    editCategory: 'Modifier la catégorie',
    emptyCategories: {
        subtitle: 'Ajoutez une catégorie pour organiser vos dépenses.',
        // Replaces `subtitle` when the categories are imported, because inviting the user to add
        // one by hand would not fit. `accountingPageURL` becomes the link target, so it has to be
        // a usable address.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Vos catégories sont actuellement importées à partir d'une connexion comptable. Allez dans la <a href="${accountingPageURL}">comptabilité</a> pour faire des changements.</centered-text></muted-text>`,
        title: "Vous n'avez créé aucune catégorie",
    },
    enableCategories: 'Activer les catégories',
    enableCategory: 'Activer la catégorie',
    existingCategoryError: 'Une catégorie avec ce nom existe déjà',
    findCategory: 'Trouver une catégorie',
    glCode: 'Code GL',
    importCategories: 'Importer des catégories',
    // The link covers the words and the name together: a `connectionName` of "Xero" gives
    // "paramètres de Xero" as the clickable text.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Les catégories ci-dessous sont importées depuis les <a href="${settingsLink}">paramètres de ${connectionName}</a>.`,
    invalidCategoryName: 'Nom de catégorie invalide',
    // Gives the reason for requiring categories: an expense without one can't be exported to the
    // connected software.
    needCategoryForExportToIntegration: ({connectionName}) =>
        `Toutes les dépenses doivent être catégorisées pour pouvoir être exportées vers ${connectionName}.`,
    payrollCode: 'Code de paie',
    requiresCategory: 'Les membres doivent catégoriser toutes les dépenses',
    spendCategoriesDescription:
        'Personnalisez la catégorisation des dépenses par marchand pour les transactions par carte de crédit et les reçus scannés.',
    subtitle: "Voyez plus clairement où va l'argent. Utilisez nos catégories par défaut ou ajoutez les vôtres.",
    updateFailureMessage: "Une erreur s'est produite lors de la mise à jour de la catégorie, veuillez réessayer.",
    updateGLCodeFailureMessage: "Une erreur s'est produite lors de la mise à jour du code GL, veuillez réessayer.",
    updatePayrollCodeFailureMessage: "Une erreur s'est produite lors de la mise à jour du code de paie, veuillez réessayer.",
} satisfies TranslationTable['workspace']['categories'];
