/**
 * English text telling a user that their account is locked and directing them to a chat to unlock
 * it.
 */
export const unlockAccountPage = {
    accountLocked: 'Account locked',
    chatToValetorToUnlock: 'Chat with Valetor to resolve security concerns and unlock your account.',
    chatWithValetor: 'Chat with Valetor',
    yourAccountIsLocked: 'Your account is locked',
};
