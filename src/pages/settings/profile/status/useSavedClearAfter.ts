import CONST from '@src/constants/CONST';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useOwnStatus} from '@src/hooks/people/useCustomStatus';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getDeviceTimezone} from '@src/libs/platform/device/deviceClock';

const {NEVER} = CONST.CUSTOM_STATUS_TYPES;

/** Asked when the user saves, since a moment passes while its page is open. */
export const isAhead = (moment: string) => moment === NEVER || DateUtils.isTimeAtLeastOneMinuteInFuture({dateTimeString: moment});

/** When the user's status goes away by itself: "never", or a moment on this device's clock. */
export function useSavedClearAfter() {
    const {timezone} = useCurrentUserPersonalDetails();
    const status = useOwnStatus();
    return DateUtils.moveToTimezone(status?.clearAfter ?? '', DateUtils.getTimezoneName(timezone), getDeviceTimezone()) || NEVER;
}
