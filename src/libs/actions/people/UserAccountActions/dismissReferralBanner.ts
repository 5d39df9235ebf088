import {WRITE_COMMANDS} from '@src/constants/commands';
import type CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {optimisticMerge, write} from '@src/libs/server/API';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type ReferralContentType = ValueOf<typeof CONST.REFERRAL_PROGRAM.CONTENT_TYPES>;

/** Closes the banner that advertises the referral programme for one kind of action, on all devices. */
export function dismissReferralBanner(type: ReferralContentType) {
    void write(WRITE_COMMANDS.DISMISS_REFERRAL_BANNER, {type}, optimisticMerge(LODEXKEYS.NVP_DISMISSED_REFERRAL_BANNERS, {[type]: true}));
}
