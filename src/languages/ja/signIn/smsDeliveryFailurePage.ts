/*
 * Japanese texts for a phone number that could not receive SMS.
 */
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

function inUnits(count: number | undefined, unit: string) {
    // A zero or missing count gives an empty string, which the caller filters out.
    return count ? `${count} ${unit}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) => `${login}にSMSを配信できなかったため、送信を一時停止しています。電話番号を確認してください:`,
    validationFailed: ({timeData} = {}) => {
        // With 0 days, 2 hours and 5 minutes this yields "2 時間と5 分". Without any time data it is
        // empty, and the vaguer request to wait is used.
        const wait = joinNames(
            [inUnits(timeData?.days, '日'), inUnits(timeData?.hours, '時間'), inUnits(timeData?.minutes, '分')].filter(Boolean),
        );
        return wait ? `お待ちください！もう一度番号を確認するには、${wait}待つ必要があります。` : 'もう一度試す前に少々お待ちください。';
    },
    validationSuccess: '電話番号が確認されました！下をクリックして、新しいマジックコードを送信してください。',
} satisfies TranslationTable['smsDeliveryFailurePage'];
