import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {isTaken, refuse} from '../../../access';
import {
    approvalChain,
    callToDraft,
    closesOnSubmit,
    expensesOf,
    firstApprover,
    formerReportsOf,
    isHeld,
    isUnfinished,
    keepPeriod,
    loginOf,
    nameOf,
    reportOf,
    reportsOfChat,
    settleAges,
    settleReport,
} from '../../../books';
import {timeNow} from '../../../store/clock';
import type {Call} from '../../../Command';
import {textOf} from '../../../store/records';
import {isArchived} from '../creating/filing';
import {advance} from './advance';
import {isRejected} from './holding';
import {dealWithHolds, type AsideReport} from './setAside';
import {
    BACK_TO_DRAFT,
    decline,
    isAdmin,
    isIn,
    isPresentOwner,
    moneyReportOf,
    newestEntryOf,
    STATES,
    stopCollecting,
    tell,
    tellOfTotal,
} from './shared';

const {REPORT} = LODEXKEYS.DARUZUZION;
const {ACTIONS, TYPE} = CONST.REPORT;

/** Whether the sender may hand a report in and take it back. */
const mayHandle = (call: Call, report: Report) =>
    report.type === TYPE.EXPENSE &&
    (isPresentOwner(call, report) || isAdmin(call, report)) &&
    !isArchived(call.service.world, report.reportID);

/** A report that the sender may hand in and take back, in one of these states. */
function reportToHandle(call: Call, reportID: string, ...states: Array<keyof typeof STATES>) {
    const report = moneyReportOf(call, reportID);
    return mayHandle(call, report) && isIn(report, ...states) ? report : decline(call, report, "This can't be done with the report now");
}

/** Hands a draft to the approver whom the workspace names, without its held expenses. Gives the ID of the entry. */
export function handIn(call: Call, report: Report, submitted: string, entryID?: string, aside?: AsideReport) {
    const {service, change, accountID} = call;
    const {world} = service;
    const {reportID} = report;
    const expenses = expensesOf(world, reportID).filter((expense) => !isHeld(expense));
    if (expenses.every(isUnfinished) || expenses.some((expense) => isRejected(call, expense))) {
        decline(call, report, 'The expenses are not ready');
    }
    dealWithHolds(call, report, false, aside);
    const handedIn = reportOf(world, reportID) ?? report;
    const managerID = closesOnSubmit(world, report.policyID)
        ? undefined
        : (firstApprover(world, handedIn) ?? refuse('Nobody could approve this'));
    const [usualID] = approvalChain(world, handedIn);
    if (!managerID) {
        // What closes at once keeps the rules on record that it broke on that day
        settleAges(call, [{...handedIn, ...STATES.submitted, submitted}]);
    }
    change.merge(`${REPORT}${reportID}`, {...(managerID ? {...STATES.submitted, managerID} : STATES.closed), submitted});
    keepPeriod(call, report);
    stopCollecting(call, report);
    const entry = {
        actionName: ACTIONS.TYPE.SUBMITTED,
        reportActionID: entryID,
        ...(isAdmin(call, report) && {adminAccountID: accountID}),
        // Who is away is known only here, so the entry says who got the report, and in whose place.
        ...(managerID && {
            originalMessage: {to: loginOf(world, managerID), ...(usualID !== managerID && {vacationer: nameOf(world, usualID)})},
        }),
    };
    const toldID = tellOfTotal(call, reportID, 'submitted', entry);
    advance(call, reportID);
    callToDraft(call, reportOf(world, reportID) ?? report);
    return toldID;
}

/** Whether a report has left already, as by its schedule, with all that its owner has put on it since and not on hold. */
function isHandedIn({service: {world}}: Call, report: Report): boolean {
    const drafts = reportsOfChat(world, report.parentReportID ?? '').filter((other) => isIn(other, 'open'));
    const waiting = drafts.flatMap(({reportID}) => expensesOf(world, reportID)).filter((expense) => !isHeld(expense));
    return !isIn(report, 'open') && !waiting.some(({transactionID}) => formerReportsOf(world, transactionID).includes(report.reportID));
}

export function submitReport(call: Call, reportID: string, entryID?: string, aside?: AsideReport) {
    const report = moneyReportOf(call, reportID);
    if (entryID && mayHandle(call, report) && isHandedIn(call, report) && !isTaken(call.service.world, entryID)) {
        decline(call, report, 'It has been submitted already', entryID);
    }
    return handIn(call, reportToHandle(call, reportID, 'open'), timeNow(), entryID, aside);
}

export function reopenReport(call: Call, reportID: string, entryID?: string) {
    reportToHandle(call, reportID, 'closed', 'submitted');
    call.change.merge(`${REPORT}${reportID}`, {...BACK_TO_DRAFT, hasReportBeenReopened: true});
    tell(call, reportID, 'reopened', {actionName: ACTIONS.TYPE.REOPENED, reportActionID: entryID});
    settleReport(call, reportID);
}

/** The chat collects new expenses on the younger of this report and the one that it has. */
export function retractReport(call: Call, reportID: string, entryID?: string) {
    const {service, change} = call;
    const {parentReportID} = reportToHandle(call, reportID, 'submitted');
    const begun = (id = '') => textOf(newestEntryOf(service.world, id, ACTIONS.TYPE.CREATED)?.created);
    const collecting = reportOf(service.world, parentReportID)?.iouReportID;
    change.merge(`${REPORT}${parentReportID}`, {iouReportID: collecting && begun(collecting) > begun(reportID) ? collecting : reportID});
    change.merge(`${REPORT}${reportID}`, {...BACK_TO_DRAFT, hasReportBeenRetracted: true});
    tell(call, reportID, 'retracted', {actionName: ACTIONS.TYPE.RETRACTED, reportActionID: entryID});
    settleReport(call, reportID);
}
