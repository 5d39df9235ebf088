/**
 * Supplies the title and supporting text for a finished connection.
 */
export const connectionComplete = {
    supportingText: 'Supporting text',
    title: 'Title',
};
