/*
 * Supplies the French wording for per diem rates: editing, deleting, importing and the empty
 * state. Fixed wording is stored as plain strings, while text that needs a value, a plural choice
 * or a link is a function the caller must invoke. The result is checked against the perDiem
 * section of the shared translation table, so keys and function shapes have to stay in step with
 * that type.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * satisfies checks this object against the table while keeping its own inferred type. It also
 * gives the destructured parameters below their types, which is why destination carries no
 * annotation.
 */
export const perDiem = {
    amount: 'Montant',
    // Returns both plural forms and leaves the choice to the caller. Neither form prints the
    // number, so no count is taken. The demonstrative changes with the noun (ce tarif, ces
    // tarifs), so the whole sentence is repeated instead of adding an s.
    areYouSureDelete: () => ({
        one: 'Êtes-vous sûr de vouloir supprimer ce tarif ?',
        other: 'Êtes-vous sûr de vouloir supprimer ces tarifs ?',
    }),
    deletePerDiemRate: 'Supprimer le taux de per diem',
    // Same one/other shape as areYouSureDelete; the keys are plural categories and must not be
    // translated.
    deleteRates: () => ({one: 'Supprimer le tarif', other: 'Supprimer les tarifs'}),
    // Warns that the edit reaches beyond one row: it changes the currency for every sub-rate of
    // the destination. With destination "Paris" the sentence ends "per diem Paris."
    editCurrencySubtitle: ({destination}) =>
        `La mise à jour de cette devise la modifiera pour tous les sous-taux de per diem ${destination}.`,
    // Takes the destination's name for the end of the sentence, because changing it affects all
    // the sub-rates grouped under it.
    editDestinationSubtitle: ({destination}) =>
        `La mise à jour de cette destination la modifiera pour tous les sous-taux de per diem ${destination}.`,
    editPerDiemRate: 'Modifier le taux de per diem',
    editPerDiemRates: 'Modifier les taux de per diem',
    emptyList: {
        subtitle:
            'Définissez des taux de per diem pour contrôler les dépenses quotidiennes des employés. Pour commencer, importez des taux depuis une feuille de calcul.',
        title: 'Per diem',
    },
    findPerDiemRate: 'Trouver un taux de per diem',
    importPerDiemRates: 'Importer des taux de per diem',
    // The link address is read from CONST when the function is called, not when the module loads.
    // The tags are part of the string, so translating must leave them balanced.
    subtitle: () =>
        `<muted-text>Définissez des taux de per diem pour contrôler les dépenses quotidiennes des employés. <a href="${CONST.DEEP_DIVE_PER_DIEM}">En savoir plus</a>.</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
