export const roomMembersPage = {
    error: {
        genericAdd: 'There was a problem adding this room member',
    },
};
