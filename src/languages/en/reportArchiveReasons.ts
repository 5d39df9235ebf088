/**
 * Explains in English why a report was archived, with one entry per reason and a default for the
 * rest. Reasons that involve a person or policy take those names as values.
 */
export const reportArchiveReasons = {
    accountClosed: ({displayName}: {displayName: string}) => `Account closed ${displayName}`,
    // The current name comes first and the old one second, so "Ann" and "Ben" read "Account merged
    // Ann Ben".
    accountMerged: ({displayName, oldDisplayName}: {displayName: string; oldDisplayName: string}) =>
        `Account merged ${displayName} ${oldDisplayName}`,
    bookingEndDateHasPassed: 'Booking end date has passed',
    default: 'Default',
    invoiceReceiverPolicyDeleted: ({policyName}: {policyName: string}) => `Invoice receiver policy deleted ${policyName}`,
    policyDeleted: ({policyName}: {policyName: string}) => `Policy deleted ${policyName}`,
    // The flag doesn't choose between wordings: it is printed as the word true or false after the
    // policy name.
    removedFromPolicy: ({displayName, policyName, shouldUseYou}: {displayName: string; policyName: string; shouldUseYou: boolean}) =>
        `Removed from policy ${displayName} ${policyName} ${shouldUseYou}`,
};
