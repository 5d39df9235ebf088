/*
 * Changes an existing task in place: its title, its description or its assignee. Each edit makes
 * an entry for the task's report, merges the new values into that report at once, and sends a
 * command that carries the entry's ID. A new assignee can reach further, into the chat with that
 * person and the parent chat's flag for waiting tasks, so those updates are joined to the same
 * write.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {
    buildOptimisticChangedTaskAssigneeReportAction,
    buildOptimisticEditedTaskFieldReportAction,
    getCurrentUserAccountID,
    getParentReport,
    getParsedComment,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {tellInReport} from '../tellInReport';
import {getTaskAssigneeChatLodexData} from './assigneeChat';
import {getOutstandingChildTask} from './shared';

const {REPORT} = LODEXKEYS.DARUZUZION;

/** Changes the title or the description, both given in markdown. */
export function editTask(task: Report, {title, description}: {title?: string; description?: string}) {
    const {reportID} = task;
    const action = buildOptimisticEditedTaskFieldReportAction({title, description});
    // An empty title is skipped, so the name stays, while an empty description is kept and clears
    // the old one. Only undefined means that the description wasn't edited.
    const changes = {
        ...(title && {reportName: getParsedComment(title, undefined, undefined, CONST.TASK_TITLE_DISABLED_RULES).trim()}),
        ...(description !== undefined && {description: getParsedComment(description, {reportID}).trim()}),
    };
    // The order of the spreads matters: edited values win over the task's. With only a title
    // given, the command still carries the present description, but changedFields is just
    // 'reportName'.
    const {reportName = '', description: newDescription = ''} = {...task, ...changes};
    void write(
        WRITE_COMMANDS.EDIT_TASK,
        {
            taskReportID: reportID,
            htmlTitle: reportName,
            description: newDescription,
            // Somebody else may have changed the other one meanwhile
            changedFields: Object.keys(changes).join(','),
            editedTaskReportActionID: action.reportActionID,
        },
        joinUpdates(
            optimisticMerge(`${REPORT}${reportID}`, changes, {
                pendingFields: [...(title ? ['reportName'] : []), ...(description === undefined ? [] : ['description'])],
                errorFields: [title === undefined ? 'description' : 'reportName'],
                error: 'common.genericErrorMessage',
            }),
            tellInReport(reportID, action),
        ),
    );
}

/** Gives a task to somebody else, or with 0 to nobody. */
export function editTaskAssignee(task: Report, assignee: string, assigneeAccountID = 0, assigneeChat?: Report) {
    const {reportID, managerID} = task;
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    const parent = getParentReport(task);
    const action = buildOptimisticChangedTaskAssigneeReportAction(assigneeAccountID);
    // False for 0, for the assignee the task already has and for the user; then no participant is
    // added and no chat with an assignee is changed.
    const isOther = !!assigneeAccountID && assigneeAccountID !== managerID && assigneeAccountID !== accountID;
    const chat =
        isOther && assigneeChat
            ? getTaskAssigneeChatLodexData({accountID: assigneeAccountID, login: assignee}, task, task.reportName ?? '', assigneeChat)
            : undefined;

    // The chat tells whether one of its tasks waits for the user
    const isForUser = assigneeAccountID === accountID;
    // The flag can change only when the user gains or loses the task. If the user is 7 and the
    // task goes from 7 to 9, the flag becomes whether another open task in the chat is theirs;
    // from 9 to 7 it is true at once; from 9 to 12 the parent isn't touched.
    const isTouched = !!parent && (isForUser || managerID === accountID);
    const hasOutstandingChildTask = isForUser || getOutstandingChildTask(task);
    void write(
        WRITE_COMMANDS.EDIT_TASK_ASSIGNEE,
        {taskReportID: reportID, assignee, editedTaskReportActionID: action.reportActionID, ...chat?.parameters},
        joinUpdates(
            optimisticMerge(
                `${REPORT}${reportID}`,
                {
                    managerID: assigneeAccountID,
                    ...(isOther && {participants: {[assigneeAccountID]: {notificationPreference: 'always'}}}),
                },
                {pendingFields: ['managerID'], error: 'common.genericErrorMessage'},
            ),
            tellInReport(reportID, action),
            isTouched ? optimisticMerge(`${REPORT}${parent.reportID}`, {hasOutstandingChildTask}) : {},
            chat?.updates ?? {},
        ),
    );
}
