/*
 * Explains in Italian why a chat is archived, with one entry per reason and a general default.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `Questa chat non è più attiva perché ${displayName} ha chiuso il proprio account.`,
    // The old name is the account that was merged away, and displayName is the one that remains.
    accountMerged: ({displayName, oldDisplayName}) =>
        `Questa chat non è più attiva perché ${oldDisplayName} ha unito il proprio account a quello di ${displayName}.`,
    bookingEndDateHasPassed: 'Questa prenotazione è archiviata.',
    default: 'Questa stanza è stata archiviata.',
    invoiceReceiverPolicyDeleted: ({policyName}) =>
        `Questa chat non è più attiva perché ${policyName} non è più uno spazio di lavoro attivo.`,
    policyDeleted: ({policyName}) => `Questa chat non è più attiva perché ${policyName} non è più uno spazio di lavoro attivo.`,
    // Subject and verb switch together: with shouldUseYou the text says "tu non sei", otherwise
    // "Anna non è". Leaving the flag out selects the form with the name.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        `Questa chat non è più attiva perché ${shouldUseYou ? '<strong>tu</strong> non sei' : `${displayName} non è`} più membro dello spazio di lavoro ${policyName}.`,
} satisfies TranslationTable['reportArchiveReasons'];
