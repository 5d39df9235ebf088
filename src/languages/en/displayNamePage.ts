/**
 * Gives the display name page its header and its note about visibility.
 */
export const displayNamePage = {
    headerTitle: 'Header title',
    isShownOnProfile: 'Is shown on profile',
};
