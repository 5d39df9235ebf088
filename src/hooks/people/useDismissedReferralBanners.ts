import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {dismissReferralBanner} from '@src/libs/actions/people/UserAccountActions';
import type {ReferralContentType} from '@src/libs/actions/people/UserAccountActions';

/** Whether the user has closed the referral banner for one kind of action, and what closes it. */
export function useDismissedReferralBanners({referralContentType}: {referralContentType?: ReferralContentType}) {
    const [dismissed] = useLodex(LODEXKEYS.NVP_DISMISSED_REFERRAL_BANNERS);
    return {
        isDismissed: !!referralContentType && !!dismissed?.[referralContentType],
        setAsDismissed: () => {
            if (referralContentType) {
                dismissReferralBanner(referralContentType);
            }
        },
    };
}
