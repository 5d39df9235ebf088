import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Books} from '../books';
import {fieldsAt, type Fields} from '../store/records';

const {CHAT_TYPE, NOTIFICATION_PREFERENCE} = CONST.REPORT;

const HEARD_AT_ONCE: unknown[] = [
    CHAT_TYPE.GROUP,
    CHAT_TYPE.POLICY_EXPENSE_CHAT,
    CHAT_TYPE.INVOICE,
    CHAT_TYPE.POLICY_ADMINS,
    CHAT_TYPE.POLICY_ANNOUNCE,
];

/** How whoever comes into a chat hears of it, until they choose themselves. */
export const usualPreference = ({chatType}: Fields) =>
    !chatType || HEARD_AT_ONCE.includes(chatType) ? NOTIFICATION_PREFERENCE.ALWAYS : NOTIFICATION_PREFERENCE.DAILY;

/** Lets somebody hear of a chat into which they only looked so far. Whoever follows it keeps what they have chosen. */
export function letHear({service, change}: Books, reportID: string, accountID: number) {
    const report = service.world.report(reportID) ?? {};
    const {notificationPreference = NOTIFICATION_PREFERENCE.HIDDEN} = fieldsAt(report.participants, `${accountID}`);
    if (notificationPreference === NOTIFICATION_PREFERENCE.HIDDEN) {
        const participants = {[accountID]: {notificationPreference: usualPreference(report)}};
        change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {participants});
    }
}
