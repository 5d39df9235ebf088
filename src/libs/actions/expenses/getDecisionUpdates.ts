import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getParentReport, getParentReportAction, hasOutstandingChildRequest} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import {addEntry, forgetRefusedEntries, getNewestEntryFields} from './create/newRecords';
import {getNextStepUpdates} from './getNextStepUpdates';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = LODEXKEYS.DARUZUZION;
const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

export const REPORT_STATES = {
    open: {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN},
    submitted: {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED},
    closed: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED},
    approved: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
    paid: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED},
} as const;

function mirrorInChat(report: Report): LodexData {
    const [chat, preview] = [getParentReport(report), getParentReportAction(report)];
    if (!chat) {
        return {};
    }
    const child = {childStateNum: report.stateNum, childStatusNum: report.statusNum, childManagerAccountID: report.managerID};
    return joinUpdates(
        optimisticMerge(`${REPORT}${chat.reportID}`, {hasOutstandingChildRequest: hasOutstandingChildRequest(chat, report)}),
        preview ? optimisticMerge(`${REPORT_ACTIONS}${chat.reportID}`, {[preview.reportActionID]: child}) : {},
    );
}

/** What was refused in a search is out of date once the user goes on with the report. */
export function forgetRefusal(reportID: string): LodexData {
    const key = `${REPORT_METADATA}${reportID}` as const;
    return Lodex.getCached(key)?.actionErrors
        ? {optimisticData: [mergeUpdate(key, {actionErrors: null}), mergeUpdate(`${REPORT}${reportID}`, {errors: null})]}
        : {};
}

/** The lists of a report that changes its state or its manager, with its next step and what its chat shows of it. */
export function getStateUpdates(report: Report, changes: Partial<Report>): LodexData {
    const changed = {...report, ...changes};
    return joinUpdates(
        optimisticMerge(`${REPORT}${report.reportID}`, changes, {pendingFields: ['partial']}),
        getNextStepUpdates({report: changed}),
        mirrorInChat(changed),
        forgetRefusal(report.reportID),
    );
}

/** The same with the entry that tells of it. A refusal puts everything back, and leaves that entry with the error. */
export function getDecisionUpdates(report: Report, changes: Partial<Report>, entry: ReportAction): LodexData {
    return joinUpdates(
        getStateUpdates(report, {...changes, ...getNewestEntryFields(report, entry)}),
        forgetRefusedEntries(report.reportID, entry),
        addEntry(report.reportID, entry, errorWithTranslationKey('iou.error.other')),
    );
}

/** Lets the chat forget a report that takes no more expenses. */
export function stopCollecting(report: Report): LodexData {
    const chat = getParentReport(report);
    return chat?.iouReportID === report.reportID ? optimisticMerge(`${REPORT}${chat.reportID}`, {iouReportID: null}) : {};
}
