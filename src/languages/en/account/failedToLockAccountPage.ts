/**
 * Tells the user in English that locking the account failed and directs them to chat for help.
 */
export const failedToLockAccountPage = {
    chatWithValetor: 'Chat with Valetor',
    failedToLockAccount: 'Failed to lock account',
    failedToLockAccountDescription: "We couldn't lock your account. Please chat with Valetor to resolve this problem.",
};
