/*
 * Takes tasks away, either by a cancel command or, when the service never accepted them, just
 * locally. Deleting marks the task's report and the entry in its parent chat as deleted, refreshes
 * what the parent shows as its last message, and then may move the user elsewhere. Clearing errors
 * branches on the createChat mark that creating a task leaves behind. In both, the parent's entry
 * is looked up before anything is changed, since later steps need its ID, and a failed deletion
 * its old content.
 */
import {mapValues} from 'es-toolkit';
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import Navigation from '@src/libs/Navigation/Navigation';
import {shouldReportActionBeVisible} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticTaskReportAction,
    canUserPerformWriteAction,
    getAllReportActions,
    getCurrentUserAccountID,
    getOptimisticDataForParentReportAction,
    getParentReport,
    getParentReportAction,
    getReport,
    isArchivedReport,
    getReportNameValuePairs,
    optimisticReportLastData,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {deleteReport} from '../ReportChatActions/deleteReport';
import {moveDraftComment, moveUnsentComments} from '../ReportChatActions/messages/drafts';
import {notifyNewAction} from '../ReportChatActions/messages/newActions';
import {tellInReport} from '../tellInReport';
import {getOutstandingChildTask} from './shared';
import {navigateToMostRecentReport} from '../ReportChatActions/navigateToMostRecentReport';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {TYPE} = CONST.REPORT.ACTIONS;
const {HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** Deletes a task. One that people answered stays as the place of their answers; from any other the user goes back to the chat. */
export function deleteTask(task: Report) {
    const {reportID, parentReportID = ''} = task;
    const canWrite = canUserPerformWriteAction(task, isArchivedReport(getReportNameValuePairs(reportID)));
    const parent = getParentReport(task);
    const parentAction = getParentReportAction(task);
    const action = buildOptimisticTaskReportAction(reportID, TYPE.TASK_CANCELLED, `deleted task: ${task.reportName ?? ''}`);
    // Only comments that can still be seen count as replies; entries such as a completion or an
    // edit don't. The answer picks the pending mark of the parent's entry, 'update' or 'delete',
    // and decides whether the user is led away.
    const hasReplies = Object.entries(getAllReportActions(reportID)).some(
        ([key, entry]) => entry.actionName === TYPE.ADD_COMMENT && shouldReportActionBeVisible(entry, key, canWrite),
    );
    const message = [{type: 'COMMENT', html: '', text: '', isEdited: true, isDeletedParentAction: true}];
    // Undefined without a parent entry. The old message is kept in previousMessage while the
    // command is under way; the failure data below takes message and link metadata from
    // parentAction, which was read before the change.
    const parentChange = parentAction && {
        [parentAction.reportActionID]: {
            ...parentAction,
            pendingAction: hasReplies ? ('update' as const) : ('delete' as const),
            previousMessage: parentAction.message,
            message,
            errors: null,
            linkMetadata: [],
        },
    };
    const parentKey = `${REPORT_ACTIONS}${parentReportID}` as const;
    // This goes by the count on the parent's entry, not by hasReplies. With a count of 0 or none,
    // the participants' preference becomes hidden and the parent's data for a 'delete' is joined
    // in; with a count of 2, neither happens.
    const isAnswered = !!parentAction?.childVisibleActionCount;
    const replies = isAnswered ? {} : getOptimisticDataForParentReportAction(parent, parent?.lastVisibleActionCreated ?? '', 'delete');
    // The parent's last message is worked out with parentChange handed in, as the stored entry
    // still holds the old text at this point. The parent's flag asks about other tasks than this
    // one, so the deleted task can't keep it set.
    void write(
        WRITE_COMMANDS.CANCEL_TASK,
        {cancelledTaskReportActionID: action.reportActionID, taskReportID: reportID},
        joinUpdates(
            optimisticMerge(`${REPORT}${reportID}`, {
                lastVisibleActionCreated: action.created,
                lastMessageText: `deleted task: ${task.reportName ?? ''}`,
                lastActorAccountID: action.actorAccountID,
                isDeletedParentAction: true,
                // It leaves the inboxes
                ...(!isAnswered && {participants: mapValues(task.participants ?? {}, () => ({notificationPreference: HIDDEN}))}),
            }),
            parent
                ? optimisticMerge(`${REPORT}${parentReportID}`, {
                      ...optimisticReportLastData(parentReportID, parentChange, canWrite),
                      hasOutstandingChildTask: getOutstandingChildTask(task),
                  })
                : {},
            tellInReport(reportID, action),
            parentAction && parentChange
                ? {
                      optimisticData: [mergeUpdate(parentKey, parentChange)],
                      successData: [mergeUpdate(parentKey, {[parentAction.reportActionID]: {pendingAction: null, previousMessage: null}})],
                      failureData: [
                          mergeUpdate(parentKey, {
                              [parentAction.reportActionID]: {
                                  pendingAction: null,
                                  previousMessage: null,
                                  message: parentAction.message,
                                  linkMetadata: parentAction.linkMetadata ?? null,
                                  errors: errorWithTranslationKey('common.genericErrorMessage'),
                              },
                          }),
                      ],
                  }
                : {},
            replies,
        ),
    );
    notifyNewAction(reportID, getCurrentUserAccountID(), action);
    // Without replies the user is taken to the parent, in place of the deleted task's page, or
    // without a parent to the most recent report. With replies they stay where they are.
    if (!hasReplies && parent?.reportID) {
        Navigation.dismissModal();
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(parentReportID), {forceReplace: true});
    } else if (!hasReplies) {
        navigateToMostRecentReport(task);
    }
}

/** Puts away what went wrong with a task. One that the service never took goes altogether. */
export function clearTaskErrors(taskReportID: string | undefined) {
    const task = getReport(taskReportID);
    if (!task) {
        return;
    }
    // Creation sets this mark and success removes it. Without it the service has the task, so only
    // the pending marks and errors go and the report stays.
    if (task.pendingFields?.createChat !== 'add') {
        void Lodex.merge(`${REPORT}${task.reportID}`, {pendingFields: null, errorFields: null});
        return;
    }
    const parentAction = getParentReportAction(task);
    // What the user has written in the task would lose its place with the report, so it is handed
    // to the parent before the deletion below.
    if (task.parentReportID) {
        moveUnsentComments(task.reportID, task.parentReportID);
        moveDraftComment(task.reportID, task.parentReportID);
    }
    if (parentAction) {
        void Lodex.merge(`${REPORT_ACTIONS}${task.parentReportID ?? ''}`, {[parentAction.reportActionID]: null});
    }
    deleteReport(task.reportID);
}
