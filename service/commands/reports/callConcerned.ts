import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {callAddressees, reportAround} from '../../books';
import type {Call} from '../../Command';
import {fieldsAt} from '../../store/records';
import {letHear} from '../../chats/letHear';
import {followersIn, letOwnerHear} from './memberEntries';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, NOTIFICATION_PREFERENCE, TYPE} = CONST.REPORT;
const {HIDDEN, MUTE} = NOTIFICATION_PREFERENCE;
const MONEY_REPORTS: unknown[] = [TYPE.EXPENSE, TYPE.IOU, TYPE.INVOICE];

/**
 * Lets those hear of a comment, before it is added, whom it concerns. Whoever writes where they only looked in so far hears of the answers.
 * Whoever submitted a report, or is to pay a debt or an invoice, hears of what others say there, and in the thread of an expense from the
 * first comment on, unless they leave that thread afterwards. The thread of an only expense is listed as its report, so they find that one.
 */
export function callConcerned(call: Call, reportID: string, created: string) {
    const {accountID} = call;
    const {world} = call.service;
    const preferenceIn = (id: string, person: number) =>
        fieldsAt(world.report(id)?.participants, `${person}`).notificationPreference ?? HIDDEN;
    letHear(call, reportID, accountID);
    letOwnerHear(call, reportID);
    callAddressees(call, reportID, accountID, created);

    const {reportID: moneyReportID = '', type, ownerAccountID, managerID, transactionCount} = reportAround(world, reportID) ?? {};
    if (!MONEY_REPORTS.includes(type)) {
        return;
    }
    const isThread = moneyReportID !== reportID;
    const authors = Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`))
        .map((entry) => fieldsAt(entry))
        .flatMap((entry) => (entry.actionName === ACTIONS.TYPE.ADD_COMMENT ? Number(entry.actorAccountID) : []));
    const canHear = (person: number) => person !== accountID && world.canSee(person, `report_${moneyReportID}`);
    const concerned = [ownerAccountID, type !== TYPE.EXPENSE && managerID].map(Number).filter(canHear);
    for (const person of concerned) {
        if (!isThread || authors.every((author) => author === person)) {
            letHear(call, reportID, person);
        }
    }
    if (isThread && transactionCount === 1) {
        [...concerned, ...followersIn(call, reportID).filter(canHear)]
            .filter((person) => preferenceIn(reportID, person) !== MUTE)
            .forEach((person) => letHear(call, moneyReportID, person));
    }
}
