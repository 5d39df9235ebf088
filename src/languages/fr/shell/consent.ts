/*
 * Builds the French confirmation questions shown before continuing under an account or granting a
 * workspace access to one.
 */
import type {TranslationTable} from '@src/languages/types';

export const consent = {
    // For when the other account is not named; asOther names it.
    asAnother: ({own}) => `Vous êtes connecté en tant que ${own}. Continuer avec un autre compte ?`,
    // `own` is the account now signed in and `other` the one to continue as; swapping them
    // reverses the question.
    asOther: ({other, own}) => `Vous êtes connecté en tant que ${own}. Continuer en tant que ${other} ?`,
    confirm: 'Continuer',
    // Names the future owner as well as the workspace.
    newWorkspace: ({owner, workspace}) => `Créer l’espace de travail ${workspace}, appartenant à ${owner} ?`,
    // Covers paying from the account, while settleFrom covers settling cards.
    payFrom: ({account, owner, workspace}) => `Autoriser ${workspace}, appartenant à ${owner}, à payer depuis ${account} ?`,
    // Same three values as payFrom, but the consent concerns card settlement.
    settleFrom: ({account, owner, workspace}) => `Autoriser ${workspace}, appartenant à ${owner}, à régler ses cartes depuis ${account} ?`,
    title: 'Continuer ?',
    // `source` is whose connection would be used, `workspace` who would use it.
    useConnection: ({owner, source, workspace}) => `Autoriser ${workspace}, appartenant à ${owner}, à utiliser la connexion de ${source} ?`,
} satisfies TranslationTable['consent'];
