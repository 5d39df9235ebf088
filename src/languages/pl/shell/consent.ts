/*
 * Polish questions that ask the user to confirm an action before it goes on.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Names are inserted unchanged, so the sentences are built to need no case endings.
 */
export const consent = {
    // For when the other account isn't named.
    asAnother: ({own}) => `Jesteś zalogowany jako ${own}. Kontynuować na innym koncie?`,
    // Names both accounts.
    asOther: ({other, own}) => `Jesteś zalogowany jako ${own}. Kontynuować jako ${other}?`,
    confirm: 'Kontynuuj',
    // The owner is shown beside the new workspace.
    newWorkspace: ({owner, workspace}) => `Utworzyć przestrzeń roboczą ${workspace}, której właścicielem jest ${owner}?`,
    // Concerns payments.
    payFrom: ({account, owner, workspace}) => `Czy ${workspace} (właściciel: ${owner}) może płacić z konta ${account}?`,
    // Concerns settling cards.
    settleFrom: ({account, owner, workspace}) => `Czy ${workspace} (właściciel: ${owner}) może rozliczać swoje karty z konta ${account}?`,
    title: 'Kontynuować?',
    // Here source names the connection.
    useConnection: ({owner, source, workspace}) => `Czy ${workspace} (właściciel: ${owner}) może korzystać z połączenia ${source}?`,
} satisfies TranslationTable['consent'];
