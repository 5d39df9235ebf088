/**
 * Provides the English texts for closing an account: the warnings, the prompt to confirm by typing
 * the default contact method, and the reason question. One entry is a function, for the case where
 * the user is still the sole admin of a workspace.
 */
export const closeAccountPage = {
    closeAccount: 'Close account',
    closeAccountPermanentlyDeleteData:
        'Are you sure you want to delete your account? This will permanently delete any outstanding expenses.',
    closeAccountWarning: 'Closing your account cannot be undone.',
    defaultContact: 'Default contact method:',
    enterDefaultContact: 'Enter your default contact method',
    enterDefaultContactToConfirm:
        'Please enter your default contact method to confirm you wish to close your account. Your default contact method is:',
    enterMessageHere: 'Enter message here',
    enterYourDefaultContactMethod: 'Please enter your default contact method to close your account.',
    // Names a single workspace, so a user who is sole admin of several needs one message for each.
    onlyAdmin: ({workspaceName}: {workspaceName: string}) =>
        `You're the only admin of ${workspaceName}. Make another member an admin there, or delete the workspace, before you close your account.`,
    reasonForLeavingPrompt: 'We’d hate to see you go! Would you kindly tell us why, so we can improve?',
};
