/*
 * Explains in Portuguese why a chat, room or booking is archived.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `Este chat não está mais ativo porque ${displayName} encerrou a conta.`,
    // oldDisplayName is the account that was merged away, displayName the one it was merged into.
    accountMerged: ({displayName, oldDisplayName}) =>
        `Este chat não está mais ativo porque ${oldDisplayName} mesclou a conta com ${displayName}.`,
    bookingEndDateHasPassed: 'Esta reserva está arquivada.',
    default: 'Esta sala foi arquivada.',
    // Gives the same sentence as policyDeleted under its own key, so a change of wording belongs
    // in both.
    invoiceReceiverPolicyDeleted: ({policyName}) =>
        `Este chat não está mais ativo porque ${policyName} não é mais um espaço de trabalho ativo.`,
    policyDeleted: ({policyName}) => `Este chat não está mais ativo porque ${policyName} não é mais um espaço de trabalho ativo.`,
    // When shouldUseYou is true, displayName is ignored and a bold "você" is printed; when
    // omitted, it counts as false.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        `Este chat não está mais ativo porque ${shouldUseYou ? '<strong>você</strong>' : displayName} não é mais membro do espaço de trabalho ${policyName}.`,
} satisfies TranslationTable['reportArchiveReasons'];
