/*
 * Chinese wording for logins whose text messages are paused, with the remaining wait spelled out.
 */
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

/**
 * Returns an empty string for zero or undefined so the caller can filter the unit out.
 */
function inUnits(count: number | undefined, unit: string) {
    return count ? `${count} ${unit}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) => `我们无法向${login}发送短信，因此已暂时暂停。请尝试验证您的号码：`,
    // For hours 2 and minutes 5 the wait reads “2 小时和5 分钟”; without timeData a general request to
    // wait is used.
    validationFailed: ({timeData} = {}) => {
        const wait = joinNames(
            [inUnits(timeData?.days, '天'), inUnits(timeData?.hours, '小时'), inUnits(timeData?.minutes, '分钟')].filter(Boolean),
        );
        return timeData ? `请稍等！您需要等待${wait}后才能再次尝试验证您的号码。` : '请稍等片刻再试。';
    },
    validationSuccess: '您的号码已验证！点击下方发送新的验证码。',
} satisfies TranslationTable['smsDeliveryFailurePage'];
