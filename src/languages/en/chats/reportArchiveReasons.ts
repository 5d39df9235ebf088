/**
 * Explains why a chat is closed, with one entry for each reason and a general text under
 * "default". Most entries take names and return a full sentence.
 */
export const reportArchiveReasons = {
    accountClosed: ({displayName}: {displayName: string}) => `This chat is no longer active because ${displayName} closed their account.`,
    // The old name comes first in the sentence: Ann as oldDisplayName and Anna as displayName give
    // "Ann has merged their account with Anna".
    accountMerged: ({displayName, oldDisplayName}: {displayName: string; oldDisplayName: string}) =>
        `This chat is no longer active because ${oldDisplayName} has merged their account with ${displayName}.`,
    bookingEndDateHasPassed: 'This booking is archived.',
    default: 'This chat room has been archived.',
    invoiceReceiverPolicyDeleted: ({policyName}: {policyName: string}) =>
        `This chat is no longer active because ${policyName} is no longer an active workspace.`,
    policyDeleted: ({policyName}: {policyName: string}) =>
        `This chat is no longer active because ${policyName} is no longer an active workspace.`,
    // When shouldUseYou is true, displayName is ignored and the verb changes to "are"; otherwise
    // the name is followed by "is". Leaving the flag out selects the named form.
    removedFromPolicy: ({
        displayName,
        policyName,
        shouldUseYou = false,
    }: {
        displayName: string;
        policyName: string;
        shouldUseYou?: boolean;
    }) =>
        `This chat is no longer active because ${shouldUseYou ? '<strong>you</strong> are' : `${displayName} is`} no longer a member of the ${policyName} workspace.`,
};
