/**
 * Words the English screen that requires an update. It keeps separate install requests for the new
 * and classic apps, and the caller chooses between them; the general hint covers mobile, desktop
 * and web together.
 */
export const updateRequiredView = {
    newAppNotAvailable: 'The New Tallivo app is no longer available.',
    pleaseInstall: 'Please update to the latest version of New Tallivo',
    pleaseInstallTallivoClassic: 'Please install the latest version of Tallivo',
    toGetLatestChanges: 'For mobile or desktop, download and install the latest version. For web, refresh your browser.',
    updateRequired: 'Update required',
};
