/**
 * Titles the personal information step and its help links.
 */
export const requestorStep = {
    headerTitle: 'Personal information',
    isMyDataSafe: 'Is my data safe?',
    learnMore: 'Learn more',
};
