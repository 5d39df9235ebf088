export const samlSignIn = {
    launching: 'Launching single sign-on...',
    oneMoment: "One moment while we take you to your company's sign-in page.",
};
