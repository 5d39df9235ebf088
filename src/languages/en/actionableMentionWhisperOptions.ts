export const actionableMentionWhisperOptions = {
    inviteToChat: 'Invite to chat',
    inviteToSubmitExpense: 'Invite to submit expenses',
    nothing: 'Nothing',
};
