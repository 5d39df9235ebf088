/**
 * Holds the fixed English title and hint for an empty people list.
 */
export const emptyList = {
    create: {
        subtitleText: 'Type a name, email, or phone number above to find or invite someone.',
        title: 'Nobody here yet',
    },
};
