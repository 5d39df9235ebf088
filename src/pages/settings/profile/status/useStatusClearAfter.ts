import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useOwnStatus} from '@src/hooks/people/useCustomStatus';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getDeviceTimezone} from '@src/libs/platform/device/deviceClock';

const {NEVER} = CONST.CUSTOM_STATUS_TYPES;

/** Asked when the user saves, since a moment passes while its page is open. */
export const isAhead = (moment: string) => moment === NEVER || DateUtils.isTimeAtLeastOneMinuteInFuture({dateTimeString: moment});

/** When the status that is being written goes away by itself: "never", or a moment on this device's clock. */
export function useStatusClearAfter() {
    const {timezone} = useCurrentUserPersonalDetails();
    const status = useOwnStatus();
    const [draft] = useLodex(LODEXKEYS.CUSTOM_STATUS_DRAFT);
    const saved = DateUtils.moveToTimezone(status?.clearAfter ?? '', DateUtils.getTimezoneName(timezone), getDeviceTimezone());
    return draft?.clearAfter ?? (saved || NEVER);
}
