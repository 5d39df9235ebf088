/*
 * Gives the French wording for a workspace's tax rates: listing, adding, enabling, deleting and
 * importing them, with the matching error messages. Most entries are fixed strings, and the
 * functions cover plural forms, a count and a link to an accounting connection's settings. It
 * keeps no state, and TranslationTable fixes the accepted keys.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: 'Supprimer le taux',
        deleteMultiple: 'Supprimer les taux',
        disable: 'Désactiver le taux',
        // Both forms are plain strings because the label shows no number; tagCount in the tags
        // texts, by contrast, returns functions of the count. The caller picks one or other.
        disableTaxRates: () => ({one: 'Désactiver le taux', other: 'Désactiver les taux'}),
        enable: 'Activer le taux',
        enableTaxRates: () => ({one: 'Activer le tarif', other: 'Activer les tarifs'}),
    },
    addRate: 'Ajouter un taux',
    customTaxName: 'Nom de taxe personnalisé',
    // Despite its name, taxAmount is a number of taxes and not a sum of money: 3 gives « supprimer
    // 3 taxes ». The noun is fixed in the plural, and deleteTaxConfirmation covers a single tax.
    deleteMultipleTaxConfirmation: ({taxAmount}) => `Êtes-vous sûr de vouloir supprimer ${taxAmount} taxes ?`,
    deleteTaxConfirmation: 'Êtes-vous sûr de vouloir supprimer cette taxe ?',
    error: {
        createFailureMessage:
            "Une erreur s'est produite lors de la création du taux de taxe. Veuillez réessayer ou demander de l'aide à Valetor.",
        customNameRequired: 'Le nom de la taxe personnalisée est requis',
        deleteFailureMessage:
            "Une erreur s'est produite lors de la suppression du taux de taxe. Veuillez réessayer ou demander de l'aide à Valetor.",
        taxCodeAlreadyExists: 'Ce code fiscal est déjà utilisé.',
        taxRateAlreadyExists: 'Ce nom de taxe est déjà utilisé',
        updateFailureMessage:
            "Une erreur s'est produite lors de la mise à jour du taux de taxe. Veuillez réessayer ou demander de l'aide à Valetor.",
        updateTaxClaimableFailureMessage: 'La portion récupérable doit être inférieure au montant du taux de distance.',
        valuePercentageRange: 'Veuillez entrer un pourcentage valide entre 0 et 100',
    },
    findTaxRate: 'Trouver un taux de taxe',
    foreignDefault: 'Par défaut pour les devises étrangères',
    // The whole phrase « paramètres de » plus the connection name is clickable, and the caller
    // supplies the target.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Les taxes ci-dessous sont importées depuis les <a href="${settingsLink}">paramètres de ${connectionName}</a>.`,
    subtitle: 'Ajoutez des taxes et leurs taux, et définissez les valeurs par défaut.',
    taxCode: 'Code fiscal',
    taxRate: 'Taux de taxe',
    taxReclaimableOn: 'Taxe récupérable sur',
    updateTaxCodeFailureMessage: "Une erreur s'est produite lors de la mise à jour du code fiscal, veuillez réessayer.",
    value: 'Valeur',
    workspaceDefault: "Par défaut pour la devise de l'espace",
} satisfies TranslationTable['workspace']['taxes'];
