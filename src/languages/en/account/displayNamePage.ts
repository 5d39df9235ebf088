/**
 * Holds the English heading and explanation for the display name setting.
 */
export const displayNamePage = {
    headerTitle: 'Display name',
    isShownOnProfile: 'Your display name is shown on your profile.',
};
