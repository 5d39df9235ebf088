/*
 * Provides the English wording for inviting members and for the messages that record who was
 * invited or removed.
 */
import CONST from '@src/constants/CONST';

export const invite = {
    from: 'from',
    genericFailureMessage: 'An error occurred while inviting the member to the workspace. Please try again.',
    invitePeople: 'Invite new members',
    // An empty room drops the ending: members 'A, B' give 'invited A, B', and with room 'Travel'
    // the result is 'invited A, B to Travel'.
    invited: ({members, room}: {members: string; room: string}) => `invited ${members}${room ? ` to ${room}` : ''}`,
    // The forms differ in kind: one is a finished string, while other must be called with the
    // count, so 3 gives 'invited 3 members'.
    invitedMembers: () => ({one: 'invited 1 member', other: (count: number) => `invited ${count} members`}),
    member: 'Invite member',
    members: 'Invite members',
    pleaseEnterValidLogin: () => `Please ensure the email or phone number is valid (e.g. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    removed: ({members, room}: {members: string; room: string}) => `removed ${members}${room ? ` from ${room}` : ''}`,
    removedMembers: () => ({one: 'removed 1 member', other: (count: number) => `removed ${count} members`}),
    to: 'to',
    user: 'user',
    users: 'users',
};
