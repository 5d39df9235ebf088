/*
 * Completing and reopening a task are built alike: an entry for the task's own report, the new
 * state on that report, and the same state on the entry that stands for it in the parent chat.
 * Completion gathers its updates and parameters in one object, so they can be had without sending
 * them; reopening builds and sends in one go. Both pass the entry's ID to the service, so that the
 * local entry and the command name the same one.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {buildOptimisticTaskReportAction, getParentReport, getParentReportAction, getReadTimeAfterStep} from '@src/libs/reports/ReportUtils';
import type {Report, StateNum, StatusNum} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import {tellInReport} from '../tellInReport';
import {getOutstandingChildTask} from './shared';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {STATE_NUM, STATUS_NUM} = CONST.REPORT;
const {TYPE} = CONST.REPORT.ACTIONS;

/** What the chat around a task shows of its state. */
function changeAtParent(task: Report, stateNum: StateNum, statusNum: StatusNum, hasOutstandingChildTask?: boolean): LodexData {
    const parent = getParentReport(task);
    const parentAction = getParentReportAction(task);
    // The two halves don't depend on each other: without a parent entry the flag may still change,
    // and an undefined flag leaves the chat's own value alone, whereas false would be written.
    return joinUpdates(
        parentAction
            ? optimisticMerge(`${REPORT_ACTIONS}${task.parentReportID ?? ''}`, {
                  [parentAction.reportActionID]: {childStateNum: stateNum, childStatusNum: statusNum},
              })
            : {},
        parent && hasOutstandingChildTask !== undefined ? optimisticMerge(`${REPORT}${parent.reportID}`, {hasOutstandingChildTask}) : {},
    );
}

/** What completing a task changes and sends. */
export function buildTaskData(task: Report, taskReportID: string = task.reportID) {
    const action = buildOptimisticTaskReportAction(taskReportID, TYPE.TASK_COMPLETED, 'marked as complete');
    // Only a flag that is set needs a new answer. The search skips this task, so it doesn't matter
    // that its entry still counts as open: with two open tasks for the user the flag stays true,
    // with one it becomes false.
    const isWaitedFor = getParentReport(task)?.hasOutstandingChildTask;
    return {
        updates: joinUpdates(
            optimisticMerge(`${REPORT}${taskReportID}`, {
                stateNum: STATE_NUM.APPROVED,
                statusNum: STATUS_NUM.APPROVED,
                ...getReadTimeAfterStep(task, action),
            }),
            tellInReport(taskReportID, action, 'task.messages.error'),
            changeAtParent(task, STATE_NUM.APPROVED, STATUS_NUM.APPROVED, isWaitedFor ? getOutstandingChildTask(task) : undefined),
        ),
        parameters: {taskReportID, completedTaskReportActionID: action.reportActionID},
    };
}

export function completeTask(task: Report, taskReportID?: string) {
    const {updates, parameters} = buildTaskData(task, taskReportID);
    void write(WRITE_COMMANDS.COMPLETE_TASK, parameters, updates);
}

export function reopenTask(task: Report, currentUserAccountID: number) {
    const {reportID, managerID} = task;
    const action = buildOptimisticTaskReportAction(reportID, TYPE.TASK_REOPENED, 'marked as incomplete');
    // The user's own task makes the flag true without a search. For anybody else's the chat keeps
    // the value it has, and undefined is not written.
    const isWaitedFor = managerID === currentUserAccountID || getParentReport(task)?.hasOutstandingChildTask;
    void write(
        WRITE_COMMANDS.REOPEN_TASK,
        {taskReportID: reportID, reopenedTaskReportActionID: action.reportActionID},
        joinUpdates(
            optimisticMerge(`${REPORT}${reportID}`, {
                stateNum: STATE_NUM.OPEN,
                statusNum: STATUS_NUM.OPEN,
                lastVisibleActionCreated: action.created,
                ...getReadTimeAfterStep(task, action),
                lastMessageText: 'marked as incomplete',
                lastActorAccountID: action.actorAccountID,
            }),
            tellInReport(reportID, action, 'task.messages.error'),
            changeAtParent(task, STATE_NUM.OPEN, STATUS_NUM.OPEN, isWaitedFor),
        ),
    );
}
