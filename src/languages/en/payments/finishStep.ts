/**
 * Closes bank account setup in English by handing the user to a support agent in chat and urging
 * them to turn on 2FA.
 */
export const finishStep = {
    enable2FA: 'Enable two-factor authentication (2FA) to prevent fraud',
    iHaveA: 'I have a question',
    letsFinish: "Let's finish in chat!",
    secure: 'Secure your account',
    thanksFor:
        "Thanks for those details. A dedicated support agent will now review your information. We'll circle back if we need anything else from you, but in the meantime, feel free to reach out to us with any questions.",
    weTake: 'We take your security seriously. Please set up 2FA now to add an extra layer of protection to your account.',
};
