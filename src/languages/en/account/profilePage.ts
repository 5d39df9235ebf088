/**
 * English text for viewing and editing a profile, from avatar and pronouns to timezone and online
 * state. The private and public groups use the same title and subtitle shape, and their subtitles
 * tell the user which details others can see, so a change in visibility needs a matching change
 * here.
 */
export const profilePage = {
    avatarUploadFailureMessage: 'An error occurred uploading the avatar. Please try again.',
    changePicture: 'Change picture',
    emailAddress: 'Email address',
    invalidFileMessage: 'Invalid file. Please try a different image.',
    offline: 'Offline',
    online: 'Online',
    preferredPronouns: 'Preferred pronouns',
    privateSection: {
        subtitle: "These details are used for travel and payments. They're never shown on your public profile.",
        title: 'Private',
    },
    profile: 'Profile',
    profileAvatar: 'Profile avatar',
    publicSection: {
        subtitle: 'These details are displayed on your public profile. Anyone can see them.',
        title: 'Public',
    },
    selectYourPronouns: 'Select your pronouns',
    selfSelectYourPronoun: 'Self-select your pronoun',
    setMyTimezoneAutomatically: 'Set my timezone automatically',
    syncing: 'Syncing',
    timezone: 'Timezone',
};
