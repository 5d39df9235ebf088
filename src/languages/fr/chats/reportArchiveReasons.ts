/*
 * French explanations of why a chat was archived, with a general one for cases without a specific
 * reason.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `Ce chat n'est plus actif car ${displayName} a fermé son compte.`,
    // oldDisplayName is the account that was merged away, displayName the one that remains.
    accountMerged: ({displayName, oldDisplayName}) =>
        `Ce chat n'est plus actif car ${oldDisplayName} a fusionné son compte avec ${displayName}.`,
    bookingEndDateHasPassed: 'Cette réservation est archivée.',
    default: 'Cette salle de chat a été archivée.',
    invoiceReceiverPolicyDeleted: ({policyName}) => `Ce chat n'est plus actif car ${policyName} n'est plus un espace de travail actif.`,
    policyDeleted: ({policyName}) => `Ce chat n'est plus actif car ${policyName} n'est plus un espace de travail actif.`,
    // With shouldUseYou set, the reader is addressed as "vous" and displayName goes unused; by
    // default the sentence names the person.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        `Ce chat n'est plus actif car ${shouldUseYou ? "<strong>vous</strong> n'êtes" : `${displayName} n'est`} plus membre de l'espace de travail ${policyName}.`,
} satisfies TranslationTable['reportArchiveReasons'];
