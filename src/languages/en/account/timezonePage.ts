/**
 * English text for timezone settings, including a note that the timezone is visible on the
 * profile.
 */
export const timezonePage = {
    getLocationAutomatically: 'Automatically determine your location',
    isShownOnProfile: 'Your timezone is shown on your profile.',
    timezone: 'Timezone',
};
