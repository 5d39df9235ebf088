/*
 * Builds Italian questions asking the user to confirm an account switch, a new workspace, or a
 * workspace's use of an account or connection.
 */
import type {TranslationTable} from '@src/languages/types';

export const consent = {
    // Used when the other account cannot be named; asOther covers the case where it can.
    asAnother: ({own}) => `Hai effettuato l’accesso come ${own}. Continuare con un altro account?`,
    asOther: ({other, own}) => `Hai effettuato l’accesso come ${own}. Continuare come ${other}?`,
    confirm: 'Continua',
    newWorkspace: ({owner, workspace}) => `Creare lo spazio di lavoro ${workspace}, di proprietà di ${owner}?`,
    // Concerns paying from the account.
    payFrom: ({account, owner, workspace}) => `Consentire a ${workspace}, di proprietà di ${owner}, di pagare da ${account}?`,
    // Concerns settling the workspace's cards.
    settleFrom: ({account, owner, workspace}) =>
        `Consentire a ${workspace}, di proprietà di ${owner}, di saldare le sue carte da ${account}?`,
    title: 'Continuare?',
    // source names whose connection would be shared.
    useConnection: ({owner, source, workspace}) =>
        `Consentire a ${workspace}, di proprietà di ${owner}, di usare la connessione di ${source}?`,
} satisfies TranslationTable['consent'];
