import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useOwnStatus} from '@src/hooks/people/useCustomStatus';
import {DateUtils} from '@src/libs/formats/DateUtils';

const {NEVER} = CONST.CUSTOM_STATUS_TYPES;

/** Asked when the user saves, since a moment passes while its page is open. */
export const isAhead = (moment: string) => moment === NEVER || DateUtils.isTimeAtLeastOneMinuteInFuture({dateTimeString: moment});

/** When the status that is being written goes away by itself: "never", or a moment. */
export function useStatusClearAfter() {
    const status = useOwnStatus();
    const [draft] = useLodex(LODEXKEYS.CUSTOM_STATUS_DRAFT);
    return draft?.clearAfter ?? (status?.clearAfter || NEVER);
}
