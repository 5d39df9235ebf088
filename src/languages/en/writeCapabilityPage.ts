/**
 * Holds the English labels for choosing who may write: admins or all.
 */
export const writeCapabilityPage = {
    label: 'Label',
    writeCapability: {
        admins: 'Admins',
        all: 'All',
    },
};
