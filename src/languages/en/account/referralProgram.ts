/**
 * English text for inviting others, with one group per way of doing so. Every group carries a
 * header and body, and all but referralFriend add a buttonText. The startChat and submitExpense
 * button texts embed success and strong tags, which have to stay balanced and need a renderer that
 * understands them, whereas their headers are plain text.
 */
export const referralProgram = {
    copyReferralLink: 'Copy invite link',
    referralFriend: {
        body: "Want your friends to use Tallivo, too? Just chat, pay, or split an expense with them and we'll take care of the rest. Or just share your invite link!",
        header: 'Refer a friend',
    },
    shareCode: {
        body: "Want your friends to use Tallivo, too? Just chat, pay, or split an expense with them and we'll take care of the rest. Or just share your invite link!",
        buttonText: 'Refer a friend',
        header: 'Refer a friend',
    },
    startChat: {
        body: "Want your friends to use Tallivo, too? Just start a chat with them and we'll take care of the rest.",
        buttonText: 'Start a chat, <success><strong>refer a friend</strong></success>.',
        header: 'Start a chat, refer a friend',
    },
    submitExpense: {
        body: "Want your team to use Tallivo, too? Just submit an expense to them and we'll take care of the rest.",
        buttonText: 'Submit an expense, <success><strong>refer your team</strong></success>.',
        header: 'Submit an expense, refer your team',
    },
};
