/**
 * Holds the English label for turning off feature training tips.
 */
export const featureTraining = {
    doNotShowAgain: "Don't show me this again",
};
