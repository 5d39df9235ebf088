export const invite = {
    from: 'from',
    genericFailureMessage: 'An error occurred while inviting the member to the workspace. Please try again.',
    invitePeople: 'Invite new members',
    invited: 'invited',
    member: 'Invite member',
    members: 'Invite members',
    pleaseEnterValidLogin: 'Please enter valid login',
    removed: 'removed',
    to: 'to',
    user: 'User',
    users: 'users',
};
