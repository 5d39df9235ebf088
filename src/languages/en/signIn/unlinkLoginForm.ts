export const unlinkLoginForm = {
    linkSent: 'Link sent!',
    noLongerHaveAccess: ({primaryLogin}: {primaryLogin: string}) =>
        `If you no longer have access to ${primaryLogin}, please unlink your accounts.`,
    successfullyUnlinkedLogin: 'Secondary login successfully unlinked!',
    toValidateLogin: ({primaryLogin, secondaryLogin}: {primaryLogin: string; secondaryLogin: string}) =>
        `To validate ${secondaryLogin}, please resend the magic code from the Account Settings of ${primaryLogin}.`,
    unlink: 'Unlink',
};
