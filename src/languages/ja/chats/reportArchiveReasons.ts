/*
 * Supplies the Japanese text for archived chats, as plain strings or as functions that insert
 * names. The satisfies check also gives the destructured parameters their types, which is why they
 * carry no annotations.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportArchiveReasons = {
    accountClosed: ({displayName}) => `${displayName}がアカウントを閉じたため、このチャットは利用できなくなりました。`,
    accountMerged: ({displayName, oldDisplayName}) =>
        `${oldDisplayName}がアカウントを${displayName}に統合したため、このチャットは利用できなくなりました。`,
    bookingEndDateHasPassed: 'この予約はアーカイブされています。',
    default: 'このチャットルームはアーカイブされています。',
    invoiceReceiverPolicyDeleted: ({policyName}) => `ワークスペース${policyName}が無効になったため、このチャットは利用できなくなりました。`,
    policyDeleted: ({policyName}) => `ワークスペース${policyName}が無効になったため、このチャットは利用できなくなりました。`,
    // When shouldUseYou is true a bold あなた takes the place of displayName; when omitted it is
    // false and the name is shown.
    removedFromPolicy: ({displayName, policyName, shouldUseYou = false}) =>
        `${shouldUseYou ? '<strong>あなた</strong>' : displayName}がワークスペース${policyName}のメンバーではなくなったため、このチャットは利用できなくなりました。`,
} satisfies TranslationTable['reportArchiveReasons'];
