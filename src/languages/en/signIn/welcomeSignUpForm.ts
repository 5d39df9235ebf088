export const welcomeSignUpForm = {
    join: 'Join',
};
