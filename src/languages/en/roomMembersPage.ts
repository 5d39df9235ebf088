/**
 * Holds the fixed English error shown when adding room members fails.
 */
export const roomMembersPage = {
    error: {
        genericAdd: 'Generic add',
    },
};
