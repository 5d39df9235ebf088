/*
 * Answers whether a chat still has another open task, and builds the updates that put a report
 * action into a task's own chat. The first function reads the stored actions of the parent report.
 * The second stores nothing itself: it returns the three lists for the caller to hand over with
 * its request.
 */
import {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/ErrorUtils';
import {getReportActionMessage} from '@src/libs/ReportActionsUtils';
import {getAllReportActions} from '@src/libs/ReportUtils';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

/** Whether another open task hangs in the same chat. */
export function getOutstandingChildTask({reportID, parentReportID}: Report): boolean {
    // State and status must both be open; one alone is not enough. The asking task is skipped by
    // its `reportID`, so a chat whose sole open task is the given one yields false.
    return Object.values(getAllReportActions(parentReportID)).some(
        (action) =>
            action.childReportID !== reportID &&
            action.childType === TYPE.TASK &&
            action.childStateNum === STATE_NUM.OPEN &&
            action.childStatusNum === STATUS_NUM.OPEN &&
            !getReportActionMessage(action)?.isDeletedParentAction,
    );
}

/** An entry in a task that tells what happened to it. When the service refuses, it stays with an error, or goes. */
export function tellInTask(taskReportID: string, reportAction: ReportAction, isKeptWithError = false): LodexData {
    const {reportActionID} = reportAction;
    const key = `${REPORT_ACTIONS}${taskReportID}` as const;
    // Null in place of the entry takes it out whole, while the object leaves it there, ends its
    // pending state and adds the error.
    const refused = isKeptWithError ? {pendingAction: null, errors: errorWithTranslationKey('task.messages.error')} : null;
    return {
        optimisticData: [mergeUpdate(key, {[reportActionID]: reportAction})],
        successData: [mergeUpdate(key, {[reportActionID]: {pendingAction: null}})],
        failureData: [mergeUpdate(key, {[reportActionID]: refused})],
    };
}
