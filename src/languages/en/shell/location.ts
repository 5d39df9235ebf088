/**
 * Words the English location prompts. Three fragments form one sentence when joined with spaces:
 * "Please", "allow location access in settings" and "and try again."
 */
export const location = {
    allowPermission: 'allow location access in settings',
    notFound: "We couldn't find your location. Please try again or enter an address manually.",
    permissionDenied: "It looks like you've denied access to your location.",
    please: 'Please',
    tryAgain: 'and try again.',
    useCurrent: 'Use current location',
};
