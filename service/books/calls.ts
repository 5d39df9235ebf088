import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {isVisible, sortedActions} from '../chats/chats';
import {mayRead} from '../store/reading';
import {fieldsAt, textOf, type Fields} from '../store/records';
import type {World} from '../store/World';
import {presentApprovers, turnOf} from './approval';
import {policyOf, reportOf, type Books} from './records';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, STATUS_NUM, TYPE} = CONST.REPORT;

/** A report, or the one whose expense is talked about in this thread. */
export function reportAround(world: World, placeID: string): Report | undefined {
    const {parentReportID, parentReportActionID = ''} = reportOf(world, placeID) ?? {};
    const entry = fieldsAt(world.shared(`${REPORT_ACTIONS}${parentReportID}`), parentReportActionID);
    return reportOf(world, entry.actionName === ACTIONS.TYPE.IOU ? parentReportID : placeID);
}

/** What a submitter has written in a place, newest first. To what stands in a draft others are called once that is handed in. */
export function submittedWords(world: World, placeID: string): Fields[] {
    const {ownerAccountID} = reportAround(world, placeID) ?? {};
    return sortedActions(world, placeID).filter(
        (entry) => entry.actionName === ACTIONS.TYPE.ADD_COMMENT && entry.actorAccountID === ownerAccountID && isVisible(entry),
    );
}

/**
 * Whom a submitter speaks to, of those who read it anyway. In a report: whoever is to approve or pay it, and once nobody is, whoever had it
 * last; nobody waits for a draft. In their chat with the workspace: whoever approves their next report. The owner stands in for them.
 */
function askedBy(world: World, report: Report): number[] {
    const {reportID, chatType, type, ownerAccountID, managerID = 0, policyID, statusNum} = report;
    const isWorkspaceChat = chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT;
    if (!isWorkspaceChat && (type !== TYPE.EXPENSE || statusNum === STATUS_NUM.OPEN)) {
        return [];
    }
    const isReader = (accountID: number) => accountID !== ownerAccountID && world.canSee(accountID, `report_${reportID}`);
    const awaited = (turnOf(world, report)?.accountIDs ?? []).filter(isReader);
    const approvers = isWorkspaceChat ? presentApprovers(world, report) : [managerID];
    const answering = [...approvers, policyOf(world, policyID)?.ownerAccountID ?? 0].find(isReader);
    return awaited.length > 0 || !answering ? awaited : [answering];
}

/** Who is called to what somebody writes in a place: those whom a submitter speaks to, unless they have muted it. */
export function addresseesIn(world: World, placeID: string, authorID: number): number[] {
    const [place, report] = [reportOf(world, placeID), reportAround(world, placeID)];
    if (!place || report?.ownerAccountID !== authorID) {
        return [];
    }
    const hasMuted = (accountID: number) =>
        [place, report].some(({participants}) => participants?.[accountID]?.notificationPreference === NOTIFICATION_PREFERENCE.MUTE);
    return askedBy(world, report).filter((accountID) => !hasMuted(accountID));
}

/** Lets somebody come into a report that they only read so far. They hear of it once they write there. */
export function letLookIn({service: {world}, change}: Books, reportID: string, person: number) {
    if (!world.canSee(person, `report_${reportID}`) && mayRead(world, person, reportID)) {
        change.merge(`${REPORT}${reportID}`, {participants: {[person]: {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN}}});
    }
}

/** Calls somebody to what was said in a place that they read, such as a thread that has begun without them. */
export function callTo(books: Books, reportID: string, person: number, created: string) {
    const {service, change} = books;
    letLookIn(books, reportID, person);
    if (created > textOf(fieldsAt(service.world.view(person, `${REPORT}${reportID}`)).lastMentionedTime)) {
        change.mergeOwn(person, `${REPORT}${reportID}`, {lastMentionedTime: created});
    }
}

/**
 * Calls those to a submitter's words for whom they are, as if they were named. They go on only looking in: else they would hear of every
 * step that is taken there, and stay in the chat once another approves.
 */
export function callAddressees(books: Books, reportID: string, authorID: number, created: string) {
    for (const person of addresseesIn(books.service.world, reportID, authorID)) {
        callTo(books, reportID, person, created);
    }
}

const SPOKEN = new Set<unknown>([ACTIONS.TYPE.ADD_COMMENT, ACTIONS.TYPE.UNHOLD]);

const placesIn = (world: World, reportID: string) => [reportID, ...world.reportsBelow(reportID).map((thread) => textOf(thread.reportID))];

/**
 * Calls the approver who gets a report to what its submitter wrote in the draft, unless that was read or answered, or tells why something was
 * on hold. Words in several places call to the report, whose rows show them: the notes of a month would fill the inbox.
 */
export function callToDraft(books: Books, report: Report) {
    const {world} = books.service;
    const {reportID, ownerAccountID = 0} = report;
    const turn = turnOf(world, report);
    const approver = turn?.task === 'approve' ? (turn.accountIDs[0] ?? 0) : 0;
    const calls = placesIn(world, reportID).flatMap((placeID) => {
        const newest = sortedActions(world, placeID).find((entry) => SPOKEN.has(entry.actionName) && isVisible(entry));
        const isOpen = newest?.actionName === ACTIONS.TYPE.ADD_COMMENT && newest.actorAccountID === ownerAccountID;
        const created = textOf(newest?.created);
        const isRead = created <= textOf(fieldsAt(world.view(approver, `${REPORT}${placeID}`)).lastReadTime);
        return isOpen && !isRead && addresseesIn(world, placeID, ownerAccountID).includes(approver) ? {placeID, created} : [];
    });
    const [last, ...others] = calls.toSorted((one, other) => other.created.localeCompare(one.created));
    if (last) {
        callTo(books, others.length > 0 ? reportID : last.placeID, approver, last.created);
    }
}

/**
 * Calls whoever has a report now, or answers in a chat, to what was said there to their predecessor, who has not read it. An approver who may
 * pay it too still has it, and nobody else need come. Words from before `since` stay with their predecessor.
 */
export function passCalls(books: Books, reportID: string, formerID: number, since = '') {
    const {world} = books.service;
    for (const placeID of placesIn(world, reportID)) {
        const {lastMentionedTime, lastReadTime} = fieldsAt(world.view(formerID, `${REPORT}${placeID}`));
        const isCalled = textOf(lastMentionedTime) > textOf(lastReadTime);
        const [newest] = isCalled ? submittedWords(world, placeID).filter(({created}) => textOf(created) > since) : [];
        const authorID = Number(newest?.actorAccountID);
        if (newest && textOf(newest.created) > textOf(lastReadTime) && !addresseesIn(world, placeID, authorID).includes(formerID)) {
            callAddressees(books, placeID, authorID, textOf(newest.created));
        }
    }
}
