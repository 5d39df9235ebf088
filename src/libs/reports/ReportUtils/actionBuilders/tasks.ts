/*
 * Builds the report actions for a task: its completion, reopening or cancellation, an edit of its
 * title or description, and a change of assignee. The wording is chosen from the arguments, and
 * build() from parts.ts adds the rest. Edits and assignments are built with shouldShow set to
 * false.
 */
import {escapeContent} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getParsedComment} from '../comments';
import {getDisplayNameForParticipant} from '../wording/participants';
import {build, comment, currentAccountID, currentPersonOrID, mention} from './parts';

const {TYPE} = CONST.REPORT.ACTIONS;
const {TEXT} = CONST.REPORT.MESSAGE.TYPE;

type TaskActionName = 'TASKCOMPLETED' | 'TASKREOPENED' | 'TASKCANCELLED';

export function buildOptimisticTaskReportAction(
    taskReportID: string,
    actionName: TaskActionName,
    text = '',
    actorAccountID: number = currentAccountID(),
    createdOffset = 0,
): ReportAction<TaskActionName> {
    // The message keeps the raw text and the payload's html gets the escaped form. The offset is
    // in milliseconds, so a caller building two actions at once can pass 1 for the second to give
    // it a later time.
    return build(actionName, [{type: TEXT, text, taskReportID}], {
        actorAccountID,
        person: currentPersonOrID(),
        originalMessage: {taskReportID, type: actionName, text, html: escapeContent(text), whisperedTo: []},
        created: DateUtils.getDBTimeWithSkew(Date.now() + createdOffset),
        isFirstItem: false,
        isAttachmentOnly: false,
    });
}

export function buildOptimisticEditedTaskFieldReportAction({
    title,
    description,
}: {
    title?: string;
    description?: string;
}): ReportAction<'TASKEDITED'> {
    const isTitle = title !== undefined;
    // The title wins when both are given. Undefined and empty differ: an empty title yields
    // "removed the task title", while leaving out both yields "edited this task".
    const value = title ?? description;
    const field = isTitle ? 'task title' : 'description';
    let text = 'edited this task';
    if (value !== undefined) {
        text = value ? `updated the ${field} to ${value}` : `removed the ${field}`;
    }
    // A title is parsed with some markdown rules switched off, a description with the full set.
    const html = getParsedComment(text, undefined, undefined, isTitle ? CONST.TASK_TITLE_DISABLED_RULES : []);
    return build(TYPE.TASK_EDITED, [comment(text, html)], {shouldShow: false});
}

export function buildOptimisticChangedTaskAssigneeReportAction(assigneeAccountID: number): ReportAction<'TASKEDITED'> {
    // Account ID 0 stands for no assignee, so it gets the word "nobody" and no mention tag.
    const name = assigneeAccountID ? getDisplayNameForParticipant({accountID: assigneeAccountID}) : 'nobody';
    const html = assigneeAccountID ? mention(assigneeAccountID) : name;
    return build(TYPE.TASK_EDITED, [comment(`assigned to ${name}`, `assigned to ${html}`)], {
        shouldShow: false,
    });
}
