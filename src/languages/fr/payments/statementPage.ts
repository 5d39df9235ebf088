/*
 * Holds the French wording of a payment statement: opening and closing balances, an empty-month
 * notice, and one phrase per movement kind with the other party's name appended.
 */
import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: 'Solde de clôture',
    funded: ({name}) => `Prélevé sur ${name}`,
    noMovements: "Aucune entrée ni sortie d'argent ce mois-ci.",
    openingBalance: "Solde d'ouverture",
    paid: ({name}) => `Payé à ${name}`,
    received: ({name}) => `Reçu de ${name}`,
    title: 'Relevé',
    transferred: ({name}) => `Transféré vers ${name}`,
} satisfies TranslationTable['statementPage'];
