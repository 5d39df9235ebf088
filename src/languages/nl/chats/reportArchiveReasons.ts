/*
 * Builds the Dutch sentences that tell why a chat is archived, with the names of people or
 * workspaces filled in by the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `Deze chat is niet meer actief omdat ${displayName} het account heeft gesloten.`,
    // oldDisplayName is the account that was merged away; displayName is the one that remains.
    accountMerged: ({displayName, oldDisplayName}) =>
        `Deze chat is niet meer actief omdat ${oldDisplayName} het account heeft samengevoegd met ${displayName}.`,
    bookingEndDateHasPassed: 'Deze boeking is gearchiveerd.',
    default: 'Deze kamer is gearchiveerd.',
    invoiceReceiverPolicyDeleted: ({policyName}) => `Deze chat is niet meer actief omdat ${policyName} geen actieve werkruimte meer is.`,
    policyDeleted: ({policyName}) => `Deze chat is niet meer actief omdat ${policyName} geen actieve werkruimte meer is.`,
    // Pronoun and verb must change together: "jij geen lid meer bent" against "Anna geen lid meer
    // is". When shouldUseYou is true, displayName is ignored.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        `Deze chat is niet meer actief omdat ${shouldUseYou ? '<strong>jij</strong> geen lid meer bent' : `${displayName} geen lid meer is`} van de werkruimte ${policyName}.`,
} satisfies TranslationTable['reportArchiveReasons'];
