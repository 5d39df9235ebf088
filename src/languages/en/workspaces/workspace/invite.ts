import CONST from '@src/constants/CONST';

export const invite = {
    from: 'from',
    genericFailureMessage: 'An error occurred while inviting the member to the workspace. Please try again.',
    invitePeople: 'Invite new members',
    invited: 'invited',
    member: 'Invite member',
    members: 'Invite members',
    pleaseEnterValidLogin: () => `Please ensure the email or phone number is valid (e.g. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    removed: 'removed',
    to: 'to',
    user: 'user',
    users: 'users',
};
