import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Call} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';
import {followersIn, usualPreference} from './memberEntries';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, NOTIFICATION_PREFERENCE, TYPE} = CONST.REPORT;
const {HIDDEN, MUTE} = NOTIFICATION_PREFERENCE;
const MONEY_REPORTS: unknown[] = [TYPE.EXPENSE, TYPE.IOU, TYPE.INVOICE];

/**
 * Lets those hear of a comment, before it is added, whom it concerns. Whoever writes where they only looked in so far hears of the answers.
 * Whoever submitted a report, or is to pay a debt or an invoice, hears of what others say there, and in the thread of an expense from the
 * first comment on, unless they leave that thread afterwards. The thread of an only expense is listed as its report, so they find that one.
 */
export function callConcerned(call: Call, reportID: string) {
    const {change, accountID} = call;
    const {world} = call.service;
    const preferenceIn = (id: string, person: number) =>
        fieldsAt(world.report(id)?.participants, `${person}`).notificationPreference ?? HIDDEN;
    const admit = (id: string, person: number) => {
        if (preferenceIn(id, person) === HIDDEN) {
            const notificationPreference = usualPreference(world.report(id) ?? {});
            change.merge(`${REPORT}${id}`, {participants: {[person]: {notificationPreference}}});
        }
    };
    admit(reportID, accountID);

    const place = world.report(reportID) ?? {};
    const parentID = textOf(place.parentReportID);
    const parent = fieldsAt(world.shared(`${REPORT_ACTIONS}${parentID}`), textOf(place.parentReportActionID));
    const isThread = parent.actionName === ACTIONS.TYPE.IOU;
    const moneyReportID = isThread ? parentID : reportID;
    const {type, ownerAccountID, managerID, transactionCount} = world.report(moneyReportID) ?? {};
    if (!MONEY_REPORTS.includes(type)) {
        return;
    }
    const authors = Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`))
        .map((entry) => fieldsAt(entry))
        .flatMap((entry) => (entry.actionName === ACTIONS.TYPE.ADD_COMMENT ? Number(entry.actorAccountID) : []));
    const canHear = (person: number) => person !== accountID && world.canSee(person, `report_${moneyReportID}`);
    const concerned = [ownerAccountID, type !== TYPE.EXPENSE && managerID].map(Number).filter(canHear);
    for (const person of concerned) {
        if (!isThread || authors.every((author) => author === person)) {
            admit(reportID, person);
        }
    }
    if (isThread && transactionCount === 1) {
        [...concerned, ...followersIn(call, reportID).filter(canHear)]
            .filter((person) => preferenceIn(reportID, person) !== MUTE)
            .forEach((person) => admit(moneyReportID, person));
    }
}
