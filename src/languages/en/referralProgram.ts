/**
 * Groups the English referral wording by the action that leads to an invitation, with a body,
 * header and usually a button text for each. Two button texts carry success and strong tags, so
 * they must be rendered as markup rather than shown raw.
 */
export const referralProgram = {
    copyReferralLink: 'Copy invite link',
    referralFriend: {
        body: 'Body',
        header: 'Header',
    },
    shareCode: {
        body: 'Body',
        buttonText: 'Refer a friend',
        header: 'Refer a friend',
    },
    startChat: {
        body: 'Body',
        buttonText: 'Start a chat, <success><strong>refer a friend</strong></success>.',
        header: 'Start a chat, refer a friend',
    },
    submitExpense: {
        body: 'Body',
        buttonText: 'Submit an expense, <success><strong>refer your team</strong></success>.',
        header: 'Submit an expense, refer your team',
    },
};
