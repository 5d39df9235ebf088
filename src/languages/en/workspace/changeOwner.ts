export const changeOwner = {
    changeOwnerPageTitle: 'Transfer owner',
    errorDescription:
        '<muted-text><centered-text>There was a problem transferring ownership of this workspace. Try again, or <valetor-link>reach out to Valetor</valetor-link> for help.</centered-text></muted-text>',
    errorTitle: 'Oops! Not so fast...',
    hasFailedSettlementsButtonText: 'Has failed settlements button text',
    hasFailedSettlementsText: ({email}: {email: string}) => `Has failed settlements text ${email}`,
    hasFailedSettlementsTitle: 'Has failed settlements title',
    successDescription: "You're now the owner of this workspace.",
    successTitle: 'Woohoo! All set.',
};
