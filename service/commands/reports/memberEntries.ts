import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {adminsOf, policyOf, reportOf, type Books} from '../../books';
import {addAction, comment, entriesAbove} from '../../chats/chats';
import {letHear, usualPreference} from '../../chats/letHear';
import type {Call} from '../../Command';
import {followersOf} from '../../store/reading';
import {fieldsAt, textOf} from '../../store/records';
import {settleInvitations} from './settledQuestions';

const {INVITE_TO_ROOM, LEAVE_ROOM, REMOVE_FROM_ROOM} = CONST.REPORT.ACTIONS.TYPE.ROOM_CHANGE_LOG;
const {CHAT_TYPE, INVOICE_RECEIVER_TYPE, ROLE} = CONST.REPORT;
const VERBS = {[INVITE_TO_ROOM]: 'invited', [REMOVE_FROM_ROOM]: 'removed'} as const;

/** A thread only gains and loses readers, which is no news there. */
const isThread = ({service}: Call, reportID: string) => !!service.world.report(reportID)?.parentReportID;

export const followersIn = ({service}: Call, reportID: string): number[] => followersOf(service.world.report(reportID) ?? {});

/** Somebody in a workspace always hears what is said about the invoices that it sends and gets: its owner, where no admin does. */
export function letOwnerHear(books: Books, reportID: string) {
    const {world} = books.service;
    const places = [reportID, ...entriesAbove(world, reportID).map(({key}) => key.slice(LODEXKEYS.DARUZUZION.REPORT_ACTIONS.length))];
    const room = reportOf(world, places.at(-1));
    if (room?.chatType !== CHAT_TYPE.INVOICE) {
        return;
    }
    const receiver = room.invoiceReceiver?.type === INVOICE_RECEIVER_TYPE.BUSINESS ? room.invoiceReceiver.policyID : undefined;
    for (const policyID of [room.policyID, receiver]) {
        const ownerID = policyOf(world, policyID)?.ownerAccountID;
        const admins = adminsOf(world, policyID);
        const isHeard = followersOf(world.report(reportID) ?? {}).some((accountID) => admins.includes(accountID));
        if (ownerID && !isHeard && world.canSee(ownerID, `report_${room.reportID}`)) {
            letHear(books, reportID, ownerID);
        }
    }
}

/** Tells in a room or group whom the sender has brought in or taken out. */
export function tellOfMembers(call: Call, reportID: string, actionName: keyof typeof VERBS, targetAccountIDs: number[]) {
    if (targetAccountIDs.length === 0 || isThread(call, reportID)) {
        return;
    }
    const {service, change, accountID} = call;
    const {chatType, reportName} = service.world.report(reportID) ?? {};
    // A group is often called after its people, so its name would say everything twice
    const room = chatType === CONST.REPORT.CHAT_TYPE.POLICY_ROOM && {reportID, roomName: textOf(reportName)};
    const html = `${VERBS[actionName]} ${targetAccountIDs.length} ${targetAccountIDs.length === 1 ? 'member' : 'members'}`;
    addAction(service.world, change, reportID, {
        ...comment(service.world, accountID, html, {actionName}),
        originalMessage: {targetAccountIDs, ...room},
    });
}

/** Brings people into a chat, and tells of those who did not follow it yet. Whoever did keeps what they have chosen. */
export function bringIn(call: Call, reportID: string, people: readonly number[]) {
    const report = call.service.world.report(reportID) ?? {};
    const followers = followersOf(report);
    const participant = (accountID: number) => {
        const {notificationPreference, role = ROLE.MEMBER} = fieldsAt(report.participants, `${accountID}`);
        return {notificationPreference: followers.includes(accountID) ? notificationPreference : usualPreference(report), role};
    };
    call.change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {
        participants: Object.fromEntries(people.map((accountID) => [accountID, participant(accountID)])),
    });
    settleInvitations(call, reportID);
    const newcomers = [...new Set(people)].filter((accountID) => !followers.includes(accountID));
    tellOfMembers(call, reportID, INVITE_TO_ROOM, newcomers);
}

/** Tells those who stay that the sender has left. */
export function tellOfLeaving(call: Call, reportID: string) {
    const {service, change, accountID} = call;
    if (!isThread(call, reportID)) {
        addAction(service.world, change, reportID, comment(service.world, accountID, 'left the chat', {actionName: LEAVE_ROOM}));
    }
}
