/**
 * English labels for inviting a mentioned person, or doing nothing.
 */
export const actionableMentionWhisperOptions = {
    inviteToChat: 'Invite to chat only',
    inviteToSubmitExpense: 'Invite to submit expenses',
    nothing: 'Do nothing',
};
