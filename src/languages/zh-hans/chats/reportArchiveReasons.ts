/*
 * Explains in Chinese why a chat was archived, naming the account or workspace involved where
 * there is one.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `${displayName}已关闭账户，此聊天已停用。`,
    // The old name is the account that went away; displayName is the one that remains.
    accountMerged: ({displayName, oldDisplayName}) => `${oldDisplayName}已将账户与${displayName}合并，此聊天已停用。`,
    bookingEndDateHasPassed: '此预订已归档。',
    default: '此房间已归档。',
    invoiceReceiverPolicyDeleted: ({policyName}) => `${policyName}已不再是有效的工作区，此聊天已停用。`,
    policyDeleted: ({policyName}) => `${policyName}已不再是有效的工作区，此聊天已停用。`,
    // Left undefined, shouldUseYou counts as false and the member's name is shown; true replaces
    // it with a bold 您.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        `${shouldUseYou ? '<strong>您</strong>' : displayName}已不再是${policyName}工作区的成员，此聊天已停用。`,
} satisfies TranslationTable['reportArchiveReasons'];
