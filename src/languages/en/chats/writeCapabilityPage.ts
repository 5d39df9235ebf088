/**
 * Names the two groups that can be granted posting in a room.
 */
export const writeCapabilityPage = {
    label: 'Who can post',
    writeCapability: {
        admins: 'Admins only',
        all: 'All members',
    },
};
