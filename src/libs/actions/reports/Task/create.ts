/*
 * Builds a task locally, sends it, and then leaves the form. The report, its first entry and the
 * comment that stands for it in the parent chat are made first, because the stored data and the
 * command both refer to them by ID. If the assignee is somebody else and their chat is given, that
 * chat's changes and parameters are joined in. Once the write has been started, the draft is
 * cleared and the parent chat shown, without waiting for the answer.
 */
import {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {rememberQuickAction} from '@src/libs/actions/interface/QuickAction';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticTaskCommentReportAction,
    buildOptimisticTaskReport,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getReport,
    getTaskCreatedMessage,
} from '@src/libs/reports/ReportUtils';
import type {Task} from '@src/types/lodex/reports/Task';
import {notifyNewAction} from '../ReportChatActions/messages/newActions';
import {getTaskAssigneeChatLodexData} from './assigneeChat';
import {clearTaskDraft} from './draft';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** Puts a task into a chat, tells its assignee, and shows the chat. */
export function createTask({
    title = '',
    description = '',
    assignee = '',
    assigneeAccountID = 0,
    assigneeChatReport,
    shareDestination = '',
}: Task) {
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    const parent = getReport(shareDestination);
    const task = buildOptimisticTaskReport(accountID, shareDestination, assigneeAccountID, title, description, parent?.policyID);
    const {reportID, reportName = ''} = task;
    const {commentText, reportAction} = buildOptimisticTaskCommentReportAction(
        reportID,
        reportName,
        assigneeAccountID,
        getTaskCreatedMessage(undefined, task, true),
        shareDestination,
    );
    const created = buildOptimisticCreatedReportAction(getCurrentUserEmail());
    // This ID ties the two sides together: the task stores it as its parent entry, the parent chat
    // holds the comment under it, and the service receives it too.
    const parentReportActionID = reportAction.reportActionID;
    const parentKey = `${REPORT_ACTIONS}${shareDestination}` as const;
    const refused = errorWithTranslationKey('task.messages.error');
    // For a task of the user's own, or without a chat, this stays undefined; the spread and the
    // join below then add nothing.
    const chat =
        assigneeChatReport && assigneeAccountID !== accountID
            ? getTaskAssigneeChatLodexData({accountID: assigneeAccountID, login: assignee}, task, reportName, assigneeChatReport)
            : undefined;
    // On success the pending marks are set to null. On refusal createChat stays 'add' on the task,
    // and clearTaskErrors goes by that mark to tell a task that was never accepted from one that
    // only had a failed change. The parent's flag is set only when the user is the assignee;
    // otherwise the spread of false leaves it as it was.
    void write(
        WRITE_COMMANDS.CREATE_TASK,
        {
            taskReportID: reportID,
            parentReportID: shareDestination,
            parentReportActionID,
            createdTaskReportActionID: created.reportActionID,
            htmlTitle: reportName,
            description: task.description,
            assignee,
            assigneeAccountID,
            ...chat?.parameters,
        },
        joinUpdates(
            // The chat with the assignee has to be there before the task can stand in it
            chat?.updates ?? {},
            {
                optimisticData: [
                    setUpdate(`${REPORT}${reportID}`, {...task, parentReportActionID, pendingFields: {createChat: 'add'}}),
                    setUpdate(`${REPORT_ACTIONS}${reportID}`, {[created.reportActionID]: created}),
                    mergeUpdate(parentKey, {[parentReportActionID]: reportAction}),
                ],
                successData: [
                    mergeUpdate(`${REPORT}${reportID}`, {pendingFields: {createChat: null}}),
                    mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[created.reportActionID]: {pendingAction: null}}),
                    mergeUpdate(parentKey, {[parentReportActionID]: {pendingAction: null, isOptimisticAction: null}}),
                ],
                failureData: [
                    mergeUpdate(`${REPORT}${reportID}`, {errorFields: {createChat: refused}}),
                    mergeUpdate(parentKey, {[parentReportActionID]: {pendingAction: 'add', errors: refused}}),
                ],
            },
            optimisticMerge(`${REPORT}${shareDestination}`, {
                lastVisibleActionCreated: reportAction.created,
                lastReadTime: reportAction.created,
                lastMessageText: commentText,
                lastActorAccountID: accountID,
                ...(assigneeAccountID === accountID && {hasOutstandingChildTask: true}),
            }),
        ),
    );
    rememberQuickAction(CONST.QUICK_ACTIONS.ASSIGN_TASK, shareDestination);
    // The write above already holds its values, so emptying the stored draft doesn't touch them.
    clearTaskDraft();
    Navigation.dismissModalWithReport({reportID: shareDestination});
    announceDone();
    notifyNewAction(shareDestination, accountID, reportAction);
}
