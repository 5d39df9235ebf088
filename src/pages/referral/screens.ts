/*
 * Maps the referral details screen to a loader that imports its page on demand.
 */
import SCREENS from '@src/constants/SCREENS';

export const referralPages = {
    [SCREENS.REFERRAL_DETAILS]: () => import('./ReferralDetailsPage'),
};
