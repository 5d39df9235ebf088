/**
 * Explains in English that an action is blocked because the account is locked.
 */
export const lockedAccount = {
    description: "You can't do this because this account is locked. Please chat with Valetor for next steps.",
    title: 'Locked account',
};
