/**
 * Gives the empty list its title and subtitle.
 */
export const emptyList = {
    create: {
        subtitleText: 'Subtitle text',
        title: 'Title',
    },
};
