/**
 * English text for searching and picking pronouns, with a note that they are displayed publicly.
 */
export const pronounsPage = {
    isShownOnProfile: 'Your pronouns are shown on your profile.',
    placeholderText: 'Search to see options',
    pronouns: 'Pronouns',
};
