import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Call} from '../../Command';
import {inviteesOf} from '../../chats/invitees';
import {followersOf, mayRead} from '../../store/reading';
import {fieldsAt, textOf, type Fields} from '../../store/records';

/** Questions about a message that something else than their answer has settled. */

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONABLE_MENTION_WHISPER, ACTIONABLE_REPORT_MENTION_WHISPER} = CONST.REPORT.ACTIONS.TYPE;

/** Changes what a chat still asks: `changeOf` gives the change of a question, if any. */
function changeOpen({service: {world}, change}: Call, reportID: string, kind: string, changeOf: (question: Fields) => Fields | undefined) {
    const key = `${REPORT_ACTIONS}${reportID}`;
    for (const entry of Object.values(fieldsAt(world.shared(key))).map((value) => fieldsAt(value))) {
        const question = fieldsAt(entry.originalMessage);
        const originalMessage = entry.actionName === kind && !question.resolution && changeOf(question);
        if (originalMessage) {
            change.merge(key, {[textOf(entry.reportActionID)]: {originalMessage}});
        }
    }
}

/** Nobody is asked any more whether to invite those who are in the chat by now. */
export function settleInvitations(call: Call, reportID: string) {
    const followers = followersOf(call.service.world.report(reportID) ?? {});
    changeOpen(call, reportID, ACTIONABLE_MENTION_WHISPER, (question) => {
        const invitees = inviteesOf(question);
        const missing = invitees.filter((person) => !followers.includes(person));
        if (missing.length === 0) {
            return {resolution: 'invited'};
        }
        return missing.length < invitees.length ? {inviteeAccountIDs: missing} : undefined;
    });
}

/**
 * Nobody is asked any more whether to create a room that is there by now: in its workspace's rooms, and in all other chats of its maker.
 * Whoever may not read it is told nothing.
 */
export function settleRoomName(call: Call, roomID: string) {
    const {world} = call.service;
    const {policyID, reportName} = world.report(roomID) ?? {};
    const isKnownTo = (person: unknown) => mayRead(world, Number(person), roomID);
    const own = world.homesOf(call.accountID, 'report_').filter((reportID) => world.report(reportID)?.policyID === policyID);
    for (const reportID of new Set([...(world.index.roomsOfPolicy.get(textOf(policyID)) ?? []), ...own])) {
        changeOpen(call, reportID, ACTIONABLE_REPORT_MENTION_WHISPER, ({roomName, whisperedTo}) =>
            roomName === reportName && [whisperedTo].flat().every(isKnownTo) ? {resolution: 'created'} : undefined,
        );
    }
}
