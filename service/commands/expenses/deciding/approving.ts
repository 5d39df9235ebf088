import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {
    adminsOf,
    awayBehind,
    awaitsEndOfTrip,
    closesOnSubmit,
    expensesOf,
    isUnfinished,
    mayApprove,
    nameOf,
    nextApprover,
    passCalls,
    policyOf,
    presentApprovers,
    reportOf,
    settleReport,
    signOf,
    takerOf,
} from '../../../books';
import {addAction, comment, newID} from '../../../chats/chats';
import {timeNow} from '../../../store/clock';
import type {Call} from '../../../Command';
import {textOf} from '../../../store/records';
import {isArchived} from '../creating/filing';
import {advance} from './advance';
import {keepReportForReview} from './review';
import {dealWithHolds, type AsideReport} from './setAside';
import {
    decline,
    isAdmin,
    isIn,
    isManager,
    maySenderApprove,
    moneyReportOf,
    newestEntryOf,
    STATES,
    stopCollecting,
    tellOfTotal,
} from './shared';

const {REPORT} = LODEXKEYS.DARUZUZION;
const {ACTIONS, TYPE} = CONST.REPORT;

const awaitsApproval = ({service: {world}}: Call, report: Report) =>
    report.type === TYPE.EXPENSE &&
    isIn(report, 'submitted') &&
    !closesOnSubmit(world, report.policyID) &&
    !isArchived(world, report.reportID);

/** An admin who took a report over has the last word. Without one it goes to whoever of the chain has not approved it yet. */
function approverAfter(call: Call, report: Report): number | undefined {
    const {world} = call.service;
    const takerID = takerOf(world, report.reportID);
    if (takerID && adminsOf(world, report.policyID).includes(takerID) && mayApprove(world, report, takerID)) {
        return takerID === call.accountID ? undefined : takerID;
    }
    return nextApprover(world, report, call.accountID);
}

interface Approval {
    entryID?: string;
    /** Also what is on hold. */
    isFull?: boolean;
    aside?: AsideReport;
    /** The total that the approver saw. Nothing else is approved. */
    amount?: number;
}

/** The present manager's approval: the report goes to the next approver, or is approved when there is none. */
export function approveReport(call: Call, reportID: string, {entryID, isFull = false, aside, amount}: Approval = {}) {
    const {service, change, accountID} = call;
    const report = moneyReportOf(call, reportID);
    const isReady = !expensesOf(service.world, reportID).every(isUnfinished) && !awaitsEndOfTrip(service.world, reportID);
    if (!awaitsApproval(call, report) || !isManager(call, report) || !maySenderApprove(call, report) || !isReady) {
        decline(call, report, 'This report does not wait for your approval');
    }
    if (amount !== undefined && amount !== (signOf(report) * ((isFull ? report.total : report.unheldTotal) ?? 0) || 0)) {
        decline(call, report, 'The report has changed');
    }
    dealWithHolds(call, report, isFull, aside);
    const managerID = approverAfter(call, reportOf(service.world, reportID) ?? report);
    // Also the state that stays the same: a client that was away may have taken this approval for the last
    change.merge(`${REPORT}${reportID}`, managerID ? {...STATES.submitted, managerID} : {...STATES.approved, approved: timeNow()});
    stopCollecting(call, report);
    const insteadOf = awayBehind(service.world, report, accountID);
    tellOfTotal(call, reportID, 'approved', {
        actionName: managerID ? ACTIONS.TYPE.FORWARDED : ACTIONS.TYPE.APPROVED,
        reportActionID: entryID,
        ...(insteadOf.length > 0 && {originalMessage: {managerOnVacation: nameOf(service.world, insteadOf[0]), insteadOf}}),
    });
    // Once somebody has looked at a report, it is not approved by itself any more.
    (managerID ? settleReport : advance)(call, reportID);
    // What stood in the draft was for whoever got it first, and mostly asks nothing
    const handedIn = newestEntryOf(service.world, reportID, ACTIONS.TYPE.SUBMITTED)?.created ?? report.submitted;
    passCalls(call, reportID, accountID, textOf(handedIn));
}

export function unapproveReport(call: Call, reportID: string, entryID?: string) {
    const {world} = call.service;
    const report = moneyReportOf(call, reportID);
    if (!isIn(report, 'approved') || report.isWaitingOnBankAccount || !(isManager(call, report) || isAdmin(call, report))) {
        decline(call, report, "This report can't be unapproved");
    }
    const {managerID = 0, policyID} = report;
    // It goes back to whoever approved it last, or has the last word now that they have left
    const lastID = presentApprovers(world, report).at(-1) ?? policyOf(world, policyID)?.ownerAccountID ?? managerID;
    const isPresent = world.canSee(managerID, `policy_${policyID}`) && !world.isClosed(managerID);
    call.change.merge(`${REPORT}${reportID}`, {
        ...STATES.submitted,
        managerID: isPresent ? managerID : lastID,
        approved: null,
        isCancelledIOU: false,
    });
    tellOfTotal(call, reportID, 'unapproved', {actionName: ACTIONS.TYPE.UNAPPROVED, reportActionID: entryID});
    keepReportForReview(call, reportID);
    settleReport(call, reportID);
}

/** An admin hands a submitted report to a member of its workspace, or takes it over. */
export function changeApprover(call: Call, reportID: string, approverID: number | undefined, entryID?: string) {
    const {service, change, accountID} = call;
    const {world} = service;
    const report = moneyReportOf(call, reportID);
    const isFit = !!approverID && world.canSee(approverID, `policy_${report.policyID}`) && mayApprove(world, report, approverID);
    if (!awaitsApproval(call, report) || !isAdmin(call, report) || !isFit) {
        decline(call, report, "This report can't go to that approver");
    }
    change.merge(`${REPORT}${reportID}`, {managerID: approverID, insteadOf: null});
    const entry = comment(world, accountID, '', {
        reportActionID: entryID || newID(),
        actionName: approverID === accountID ? ACTIONS.TYPE.TAKE_CONTROL : ACTIONS.TYPE.REROUTE,
        message: [
            {
                type: 'COMMENT',
                text: `changed the approver to ${nameOf(world, approverID)}`,
                html: `changed the approver to <mention-user accountID="${approverID}"/>`,
            },
        ],
        originalMessage: {lastModified: timeNow(), mentionedAccountIDs: [approverID]},
    });
    addAction(world, change, reportID, entry);
    keepReportForReview(call, reportID);
    settleReport(call, reportID);
    passCalls(call, reportID, report.managerID ?? 0);
}
