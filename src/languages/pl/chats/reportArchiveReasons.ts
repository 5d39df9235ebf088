/*
 * Explains in Polish why a chat or room is archived, with one text per reason.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `Ten czat nie jest już aktywny, ponieważ konto użytkownika ${displayName} zostało zamknięte.`,
    // oldDisplayName is the account that was merged away and displayName the one that remains;
    // swapping them reverses the meaning.
    accountMerged: ({displayName, oldDisplayName}) =>
        `Ten czat nie jest już aktywny, ponieważ konto użytkownika ${oldDisplayName} zostało scalone z kontem ${displayName}.`,
    bookingEndDateHasPassed: 'Ta rezerwacja została zarchiwizowana.',
    default: 'Ten pokój został zarchiwizowany.',
    invoiceReceiverPolicyDeleted: ({policyName}) =>
        `Ten czat nie jest już aktywny, ponieważ przestrzeń robocza ${policyName} nie jest już aktywna.`,
    policyDeleted: ({policyName}) => `Ten czat nie jest już aktywny, ponieważ przestrzeń robocza ${policyName} nie jest już aktywna.`,
    // When shouldUseYou is true the sentence addresses the reader and displayName goes unused.
    // Otherwise, also when the flag is omitted, it names the person who left the workspace,
    // without the strong element.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        `Ten czat nie jest już aktywny, ponieważ ${shouldUseYou ? '<strong>nie należysz</strong>' : `${displayName} nie należy`} już do przestrzeni roboczej ${policyName}.`,
} satisfies TranslationTable['reportArchiveReasons'];
