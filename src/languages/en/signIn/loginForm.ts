export const loginForm = {
    cannotGetAccountDetails: "Couldn't retrieve account details. Please try to sign in again.",
    error: {
        invalidFormatEmailLogin: 'The email entered is invalid. Please fix the format and try again.',
    },
    loginForm: 'Login form',
    notYou: ({user}: {user: string}) => `Not ${user}?`,
    phoneOrEmail: 'Phone or email',
};
