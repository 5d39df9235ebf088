/*
 * Provides the French texts for managing a workspace's distance rates, with singular and plural
 * wording for actions that can apply to several rates.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'Ajouter un tarif',
    // Returns both forms and leaves the choice to the caller, which knows the count. They are
    // plain strings because neither shows a number: one rate reads "ce tarif", three read "ces
    // tarifs".
    areYouSureDelete: () => ({
        one: 'Êtes-vous sûr de vouloir supprimer ce tarif ?',
        other: 'Êtes-vous sûr de vouloir supprimer ces tarifs ?',
    }),
    centrallyManage:
        'Gérez les tarifs de façon centralisée, suivez les distances en miles ou en kilomètres et définissez une catégorie par défaut.',
    deleteDistanceRate: 'Supprimer le tarif de distance',
    deleteRates: () => ({one: 'Supprimer le tarif', other: 'Supprimer les tarifs'}),
    // Follows the shape of deleteRates, so the same selection code can serve both.
    disableRates: () => ({one: 'Désactiver le tarif', other: 'Désactiver les tarifs'}),
    distance: 'Distance',
    enableRate: 'Activer le tarif',
    // Its singular repeats enableRate word for word, so the two should be edited together.
    enableRates: () => ({one: 'Activer le tarif', other: 'Activer les tarifs'}),
    errors: {
        existingRateName: 'Un tarif de distance avec ce nom existe déjà.',
        rateNameRequired: 'Le nom du tarif est requis',
    },
    findRate: 'Trouver un tarif',
    oopsNotSoFast: 'Oups ! Pas si vite...',
    rate: 'Taux',
    status: 'Statut',
    taxFeatureNotEnabledMessage:
        '<muted-text>Les taxes doivent être activées dans l\'espace de travail pour utiliser cette fonctionnalité. Rendez-vous dans <a href="#">Plus de fonctionnalités</a> pour les activer.</muted-text>',
    trackTax: 'Suivre la taxe',
    unit: 'Unité',
    workspaceNeeds: 'Un espace de travail nécessite au moins un tarif de distance activé.',
} satisfies TranslationTable['workspace']['distanceRates'];
