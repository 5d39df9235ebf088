/*
 * Explains in Spanish why a chat is archived, such as a closed or merged account, a deleted
 * workspace or a removed member.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `Este chat ya no está activo porque ${displayName} cerró su cuenta.`,
    // oldDisplayName is the account that was merged and displayName the one it went into, so
    // swapping them reverses the meaning.
    accountMerged: ({displayName, oldDisplayName}) =>
        `Este chat ya no está activo porque ${oldDisplayName} fusionó su cuenta con ${displayName}.`,
    bookingEndDateHasPassed: 'Esta reserva está archivada.',
    default: 'Esta sala se ha archivado.',
    invoiceReceiverPolicyDeleted: ({policyName}) =>
        `Este chat ya no está activo porque ${policyName} ya no es un espacio de trabajo activo.`,
    policyDeleted: ({policyName}) => `Este chat ya no está activo porque ${policyName} ya no es un espacio de trabajo activo.`,
    // With shouldUseYou true the reader is addressed directly and displayName is ignored.
    // Otherwise, "Ana" gives "Ana ya no es miembro". The flag defaults to false, so callers must
    // set it when the reader is the one removed.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        `Este chat ya no está activo porque ${shouldUseYou ? '<strong>tú</strong> ya no eres' : `${displayName} ya no es`} miembro del espacio de trabajo ${policyName}.`,
} satisfies TranslationTable['reportArchiveReasons'];
