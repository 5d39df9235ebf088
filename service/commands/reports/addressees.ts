import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {adviserOf, reportOf, turnOf} from '../../books';
import {fieldsAt} from '../../store/records';
import type {World} from '../../store/World';

const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, STATUS_NUM, TYPE} = CONST.REPORT;
const {HIDDEN, MUTE} = NOTIFICATION_PREFERENCE;

/** A report, or the one whose expense is talked about in this thread. */
export function reportAround(world: World, placeID: string): Report | undefined {
    const {parentReportID, parentReportActionID = ''} = reportOf(world, placeID) ?? {};
    const entry = fieldsAt(world.shared(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${parentReportID}`), parentReportActionID);
    return reportOf(world, entry.actionName === ACTIONS.TYPE.IOU ? parentReportID : placeID);
}

/**
 * Whom a submitter speaks to. In their chat with the workspace: whoever answers there. In a report: whoever is to approve or pay it, and
 * once nobody is, whoever had it last. Nobody waits for a draft.
 */
function askedBy(world: World, report: Report): Array<number | undefined> {
    const {chatType, type, ownerAccountID, managerID, statusNum} = report;
    if (chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT) {
        return [adviserOf(world, report)];
    }
    if (type !== TYPE.EXPENSE || statusNum === STATUS_NUM.OPEN) {
        return [];
    }
    const others = turnOf(world, report)?.accountIDs.filter((accountID) => accountID !== ownerAccountID) ?? [];
    return others.length > 0 ? others : [managerID];
}

/**
 * Who is called to what somebody writes in a place without being named there: those whom a submitter speaks to, if they read it anyway but
 * only look in. Others hear of it by themselves, or have muted it.
 */
export function addresseesIn(world: World, placeID: string, authorID: number): number[] {
    const [place, report] = [reportOf(world, placeID), reportAround(world, placeID)];
    if (!place || report?.ownerAccountID !== authorID) {
        return [];
    }
    const preferenceIn = ({participants}: Report, accountID: number) => participants?.[accountID]?.notificationPreference ?? HIDDEN;
    return askedBy(world, report)
        .filter((accountID) => accountID !== undefined)
        .filter((accountID) => accountID !== authorID && world.canSee(accountID, `report_${report.reportID}`))
        .filter((accountID) => preferenceIn(place, accountID) === HIDDEN && preferenceIn(report, accountID) !== MUTE);
}
