/*
 * Chooses the one sentence that tells of a modified expense. An entry of another type gives an
 * empty string; otherwise a move to a report comes first, then a move from one, and an edit of
 * fields last. The callers bring the reports and tag lists, or have them looked up in the store by
 * the functions here. The function that names reports is passed down through the calls.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {translateLocal} from '@src/libs/formats/Localize';
import {getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils/types';
import type {MaybeAction} from '@src/libs/reports/ReportActionsUtils/types';
import {isSelfDM} from '@src/libs/reports/ReportUtils/kinds';
import {getPolicyName, getRootParentReport} from '@src/libs/reports/ReportUtils/wording/policyName';
import {getReport} from '@src/libs/reports/ReportUtils/store';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {describeEdit} from './describeEdit';

const {MOVE_TYPE} = CONST.REPORT;

/** Handed in, since the name of a thread may itself be this sentence. */
type GetReportName = (report: Report | undefined) => string;

export interface SentenceParams {
    reportAction: MaybeAction;
    movedFromReport?: Report;
    movedToReport?: Report;
    policyTags?: PolicyTagLists;
}

/**
 * Undefined means that the entry is of another type. An entry of the right type without a message
 * gives an empty edit instead, and so ends in the general sentence.
 */
const getEdit = (action: MaybeAction) =>
    isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.MODIFIED_EXPENSE) ? (getOriginalMessage(action) ?? {}) : undefined;

export const getStoredTags = (policyID: string | undefined) => Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY_TAGS}${policyID}`);

function getMovedReportID(action: MaybeAction, type: ValueOf<typeof MOVE_TYPE>): string | undefined {
    // The two keys are named differently, yet both hold a report's ID, which is then used for the
    // lookup.
    return getEdit(action)?.[type === MOVE_TYPE.TO ? 'movedToReportID' : 'movedFromReport'];
}

export function getMovedReports(action: MaybeAction) {
    return {
        movedFromReport: getReport(getMovedReportID(action, MOVE_TYPE.FROM)),
        movedToReport: getReport(getMovedReportID(action, MOVE_TYPE.TO)),
    };
}

/**
 * Judges the destination by its topmost parent, so an expense moved into a thread is described by
 * the chat above it.
 */
function getMovedToMessage(report: Report, getReportName: GetReportName): string {
    const root = getRootParentReport({report});
    if (isSelfDM(root)) {
        return translateLocal('iou.movedToPersonalSpace');
    }
    const [reportName, workspaceName] = [getReportName(root), getPolicyName({report: root, returnEmptyIfNotFound: true})];
    // One of the two names is enough for the sentence; with neither, the general one is used
    // instead of a sentence with gaps.
    return reportName || workspaceName
        ? translateLocal('iou.movedFromPersonalSpace', {reportName, workspaceName})
        : translateLocal('iou.changedTheExpense');
}

export function buildSentence(
    {reportAction, movedFromReport, movedToReport, policyTags}: SentenceParams,
    getReportName: GetReportName,
): string {
    const edit = getEdit(reportAction);
    if (!edit) {
        return '';
    }
    // Checked before the fields of the edit, so an entry with both a move and a changed amount
    // tells of the move alone.
    if (movedToReport) {
        return getMovedToMessage(movedToReport, getReportName);
    }
    return movedFromReport
        ? translateLocal('iou.movedFromReport', {reportName: getReportName(movedFromReport)})
        : describeEdit(edit, policyTags);
}

/** The sentence of an entry in a thread, with all that it names looked up in the store. */
export function getModifiedExpenseMessage(reportAction: MaybeAction, thread: Report | undefined, getReportName: GetReportName): string {
    // Tag levels are named by the lists of the thread's workspace.
    return buildSentence({reportAction, ...getMovedReports(reportAction), policyTags: getStoredTags(thread?.policyID)}, getReportName);
}
