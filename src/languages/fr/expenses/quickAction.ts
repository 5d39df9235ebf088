/*
 * Holds the French labels of the quick action shortcuts, along with the notice for a destination
 * that can no longer be reached. Paying someone is the one label built on call, since it can carry
 * a name.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: 'Attribuer une tâche',
    createReport: 'Créer un rapport',
    header: 'Action rapide',
    noLongerHaveReportAccess:
        "Vous n'avez plus accès à votre destination d'action rapide précédente. Choisissez-en une nouvelle ci-dessous.",
    // Using || makes an empty name fall back as well as a missing one, so the label never ends
    // after "Payer". Name 'Léa' gives "Payer Léa"; no argument, or an empty name, gives "Payer
    // quelqu'un".
    paySomeone: ({name} = {}) => `Payer ${name || "quelqu'un"}`,
    perDiem: 'Créer un per diem',
    recordDistance: 'Suivre la distance',
    requestMoney: 'Créer une dépense',
    scanReceipt: 'Scanner le reçu',
    splitBill: 'Fractionner la dépense',
    splitDistance: 'Fractionner la distance',
    splitScan: 'Fractionner le reçu',
    updateDestination: 'Modifier la destination',
} satisfies TranslationTable['quickAction'];
