/*
 * Supplies the German sentences that explain why a chat was archived, as fixed strings or as
 * functions that insert names. The satisfies check ties the keys to the shared translation table
 * and also gives the destructured parameters their types.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `Dieser Chat ist nicht mehr aktiv, weil ${displayName} das eigene Konto geschlossen hat.`,
    accountMerged: ({displayName, oldDisplayName}) =>
        `Dieser Chat ist nicht mehr aktiv, weil ${oldDisplayName} das eigene Konto mit ${displayName} zusammengeführt hat.`,
    bookingEndDateHasPassed: 'Diese Buchung ist archiviert.',
    default: 'Dieser Chatraum wurde archiviert.',
    invoiceReceiverPolicyDeleted: ({policyName}) =>
        `Dieser Chat ist nicht mehr aktiv, weil ${policyName} kein aktiver Arbeitsbereich mehr ist.`,
    policyDeleted: ({policyName}) => `Dieser Chat ist nicht mehr aktiv, weil ${policyName} kein aktiver Arbeitsbereich mehr ist.`,
    // With shouldUseYou set, displayName is ignored and the verb changes from "ist" to "sind" to
    // agree with "Sie". Leaving the flag out gives the third-person sentence.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        shouldUseYou
            ? `Dieser Chat ist nicht mehr aktiv, weil <strong>Sie</strong> kein Mitglied des Arbeitsbereichs ${policyName} mehr sind.`
            : `Dieser Chat ist nicht mehr aktiv, weil ${displayName} kein Mitglied des Arbeitsbereichs ${policyName} mehr ist.`,
} satisfies TranslationTable['reportArchiveReasons'];
