export const unlockAccountPage = {
    accountLocked: 'Account locked',
    chatToValetorToUnlock: 'Chat with Valetor to resolve security concerns and unlock your account.',
    chatWithValetor: 'Chat with valetor',
    yourAccountIsLocked: 'Your account is locked',
};
