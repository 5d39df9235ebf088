/**
 * Holds the fixed English labels for choosing or uploading a profile picture.
 */
export const avatarPage = {
    choosePresetAvatar: 'Or choose a custom avatar',
    selectAvatar: 'Select avatar',
    title: 'Edit profile picture',
    upload: 'Upload',
    uploadPhoto: 'Upload photo',
};
