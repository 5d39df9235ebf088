import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {policyOf, presentApprovers, reportOf, turnOf} from '../../books';
import {isVisible, sortedActions} from '../../chats/chats';
import {fieldsAt, textOf, type Fields} from '../../store/records';
import type {World} from '../../store/World';

const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, STATUS_NUM, TYPE} = CONST.REPORT;

/** A report, or the one whose expense is talked about in this thread. */
export function reportAround(world: World, placeID: string): Report | undefined {
    const {parentReportID, parentReportActionID = ''} = reportOf(world, placeID) ?? {};
    const entry = fieldsAt(world.shared(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${parentReportID}`), parentReportActionID);
    return reportOf(world, entry.actionName === ACTIONS.TYPE.IOU ? parentReportID : placeID);
}

/** What a submitter has written in a place, newest first. To what stood there while the report was a draft nobody is called. */
export function submittedWords(world: World, placeID: string): Fields[] {
    const {ownerAccountID, submitted} = reportAround(world, placeID) ?? {};
    return sortedActions(world, placeID).filter(
        (entry) =>
            entry.actionName === ACTIONS.TYPE.ADD_COMMENT &&
            entry.actorAccountID === ownerAccountID &&
            textOf(entry.created) > textOf(submitted) &&
            isVisible(entry),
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
