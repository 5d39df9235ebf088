import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';
import {changePublic} from '@src/libs/actions/people/PersonalDetailsActions/changes';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getSession} from '@src/libs/people/SessionUtils';
import type {CustomStatus, CustomStatusDraft, Timezone} from '@src/types/lodex/people/PersonalDetails';

const {CUSTOM_STATUS_DRAFT, STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE} = LODEXKEYS;

const changeStatus = (status: CustomStatus | null) => changePublic(getSession()?.accountID ?? 0, 'status', {status});

/** Shows colleagues what the user is up to. */
export function saveCustomStatus(status: Required<CustomStatus>) {
    void write(WRITE_COMMANDS.UPDATE_STATUS, {...status}, changeStatus(status));
}

/** Colleagues read the end of a status on the clock of its owner's time zone. With another zone that clock shows something else then. */
export function keepStatusEnd(timezone: Timezone) {
    const {status, timezone: former} = Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST)?.[getSession()?.accountID ?? 0] ?? {};
    const {text = '', emojiCode = '', clearAfter = ''} = status ?? {};
    const end = DateUtils.moveToTimezone(clearAfter, DateUtils.getTimezoneName(former), DateUtils.getTimezoneName(timezone));
    if (end !== clearAfter) {
        saveCustomStatus({text, emojiCode, clearAfter: end});
    }
}

export function clearCustomStatus() {
    void write(WRITE_COMMANDS.CLEAR_STATUS, {}, changeStatus(null));
}

/** Keeps what is chosen on the pages behind the status page until it is saved. */
export function updateStatusDraft(draft: CustomStatusDraft) {
    void Lodex.merge(CUSTOM_STATUS_DRAFT, draft);
}

export function clearStatusDraft() {
    void Lodex.multiSet({[CUSTOM_STATUS_DRAFT]: null, [STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE]: null});
}

/** The moment that is put together on the pages for date and time. */
export function saveDraftClearAfterDate(dateTime: string) {
    void Lodex.set(STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE, dateTime);
}
