export const resendValidationForm = {
    linkHasBeenResent: 'Link has been re-sent',
    resendLink: 'Resend link',
    weSentYouMagicSignInLink: ({login, loginType}: {login: string; loginType: string}) =>
        `I've sent a magic sign-in link to ${login}. Please check your ${loginType} to sign in.`,
};
