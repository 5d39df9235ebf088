/*
 * German questions that make the user confirm an account, a new workspace, a payment source or a
 * connection before going on. The names are inserted exactly as passed, with no fallback for an
 * empty one.
 */
import type {TranslationTable} from '@src/languages/types';

export const consent = {
    asAnother: ({own}) => `Sie sind als ${own} angemeldet. Mit einem anderen Konto fortfahren?`,
    // Here own is the account signed in now and other the one to continue as, so swapping them
    // reverses the question.
    asOther: ({other, own}) => `Sie sind als ${own} angemeldet. Als ${other} fortfahren?`,
    confirm: 'Fortfahren',
    newWorkspace: ({owner, workspace}) => `Den Arbeitsbereich ${workspace} erstellen, der ${owner} gehört?`,
    payFrom: ({account, owner, workspace}) => `Darf ${workspace}, im Besitz von ${owner}, von ${account} bezahlen?`,
    settleFrom: ({account, owner, workspace}) => `Darf ${workspace}, im Besitz von ${owner}, seine Karten über ${account} abrechnen?`,
    title: 'Fortfahren?',
    useConnection: ({owner, source, workspace}) => `Darf ${workspace}, im Besitz von ${owner}, die Verbindung von ${source} verwenden?`,
} satisfies TranslationTable['consent'];
