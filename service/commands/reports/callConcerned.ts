import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {callAddressees, reportAround} from '../../books';
import type {Call} from '../../Command';
import {fieldsAt} from '../../store/records';
import {letHear} from '../../chats/letHear';
import {followersIn, letOwnerHear} from './memberEntries';
import {settleInvitations} from './settledQuestions';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, NOTIFICATION_PREFERENCE, TYPE} = CONST.REPORT;
const MONEY_REPORTS: unknown[] = [TYPE.EXPENSE, TYPE.IOU, TYPE.INVOICE];

const hasMuted = ({service: {world}}: Call, reportID: string, person: number) =>
    fieldsAt(world.report(reportID)?.participants, `${person}`).notificationPreference === NOTIFICATION_PREFERENCE.MUTE;

/**
 * Lets those hear of a comment, before it is added, whom it concerns. Whoever writes where they only looked in so far hears of the answers.
 * Whoever submitted a report, or is to pay a debt or an invoice, hears of what others say there, and in the thread of an expense from the
 * first comment on, unless they leave that thread afterwards. The thread of an only expense is listed as its report, so they find that one.
 */
export function callConcerned(call: Call, reportID: string, created: string) {
    const {accountID} = call;
    const {world} = call.service;
    if (!followersIn(call, reportID).includes(accountID)) {
        letHear(call, reportID, accountID);
        settleInvitations(call, reportID);
    }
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
            .filter((person) => !hasMuted(call, reportID, person))
            .forEach((person) => letHear(call, moneyReportID, person));
    }
}

/**
 * Lets whoever submitted an expense hear, before its thread tells of it, that somebody else has changed what they get back for it. The
 * thread of an only expense is listed as its report.
 */
export function callSubmitter(call: Call, threadID: string) {
    const {world} = call.service;
    const {reportID = '', type, ownerAccountID = 0, transactionCount} = reportAround(world, threadID) ?? {};
    if (type === TYPE.EXPENSE && ownerAccountID !== call.accountID && world.canSee(ownerAccountID, `report_${reportID}`)) {
        const places = transactionCount === 1 && !hasMuted(call, threadID, ownerAccountID) ? [threadID, reportID] : [threadID];
        places.forEach((place) => letHear(call, place, ownerAccountID));
    }
}
