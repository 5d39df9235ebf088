import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {adviserOf, reportOf, turnOf} from '../../books';
import type {Call} from '../../Command';
import {timeNow} from '../../store/clock';
import {fieldsAt, textOf} from '../../store/records';
import type {World} from '../../store/World';
import {followersIn, letHear} from './memberEntries';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, STATUS_NUM, TYPE} = CONST.REPORT;
const {HIDDEN, MUTE} = NOTIFICATION_PREFERENCE;
const MONEY_REPORTS: unknown[] = [TYPE.EXPENSE, TYPE.IOU, TYPE.INVOICE];

/**
 * Whom a submitter speaks to. In their chat with the workspace: whoever answers there. In a report: whoever is to approve or
 * pay it, and once nobody is, whoever had it last. Nobody waits for a draft.
 */
function addresseesOf(world: World, report: Report): number[] {
    const {reportID, chatType, type, ownerAccountID, managerID = 0, statusNum} = report;
    if (chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT) {
        return [adviserOf(world, report) ?? 0];
    }
    if (type !== TYPE.EXPENSE || statusNum === STATUS_NUM.OPEN) {
        return [];
    }
    const others = turnOf(world, report)?.accountIDs.filter((accountID) => accountID !== ownerAccountID) ?? [];
    return (others.length > 0 ? others : [managerID]).filter((accountID) => world.canSee(accountID, `report_${reportID}`));
}

/**
 * Calls those to a submitter's words for whom they are, as if they were named. They go on only looking in: else they would hear of every
 * step that is taken there, and stay in the chat once another approves.
 */
function callAddressees({service: {world}, change, accountID}: Call, report: Report, placeID: string, time: string) {
    const {participants = {}} = reportOf(world, placeID) ?? {};
    const isOnlooker = (person: number) => (participants[person]?.notificationPreference ?? HIDDEN) === HIDDEN;
    for (const person of addresseesOf(world, report).filter((other) => other && other !== accountID && isOnlooker(other))) {
        change.merge(`${REPORT}${placeID}`, {participants: {[person]: {notificationPreference: HIDDEN}}});
        change.mergeOwn(person, `${REPORT}${placeID}`, {lastMentionedTime: time});
    }
}

/**
 * Lets those hear of a comment, before it is added, whom it concerns. Whoever writes where they only looked in so far hears of the answers.
 * Whoever submitted a report, or is to pay a debt or an invoice, hears of what others say there, and in the thread of an expense from the
 * first comment on, unless they leave that thread afterwards. The thread of an only expense is listed as its report, so they find that one.
 */
export function callConcerned(call: Call, reportID: string, time = timeNow()) {
    const {accountID} = call;
    const {world} = call.service;
    const preferenceIn = (id: string, person: number) =>
        fieldsAt(world.report(id)?.participants, `${person}`).notificationPreference ?? HIDDEN;
    letHear(call, reportID, accountID);

    const place = world.report(reportID) ?? {};
    const parentID = textOf(place.parentReportID);
    const parent = fieldsAt(world.shared(`${REPORT_ACTIONS}${parentID}`), textOf(place.parentReportActionID));
    const isThread = parent.actionName === ACTIONS.TYPE.IOU;
    const moneyReportID = isThread ? parentID : reportID;
    const report = reportOf(world, moneyReportID);
    const {type, ownerAccountID, managerID, transactionCount} = report ?? {};
    if (report && ownerAccountID === accountID) {
        callAddressees(call, report, isThread && transactionCount === 1 ? moneyReportID : reportID, time);
    }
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
            letHear(call, reportID, person);
        }
    }
    if (isThread && transactionCount === 1) {
        [...concerned, ...followersIn(call, reportID).filter(canHear)]
            .filter((person) => preferenceIn(reportID, person) !== MUTE)
            .forEach((person) => letHear(call, moneyReportID, person));
    }
}
