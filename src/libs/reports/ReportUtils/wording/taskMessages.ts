import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {getReportActionHtml, getReportActionText} from '@src/libs/reports/ReportActionsUtils';
import {Parser} from '@src/libs/text/Parser';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {writeOutMentions} from './participants';

const {TYPE} = CONST.REPORT.ACTIONS;

/** How the entry of an edit begins. It is stored in English, also by the service, and read in the language of the user. */
const EDITS: ReadonlyArray<readonly [start: string, word: (rest: string) => string]> = [
    ['assigned to nobody', () => translateLocal('task.messages.unassigned')],
    ['assigned to ', (assignee) => translateLocal('task.messages.assigned', {assignee})],
    ['removed the description', () => translateLocal('task.messages.descriptionRemoved')],
    ['updated the description to ', (description) => translateLocal('task.messages.descriptionChanged', {description})],
    ['updated the task title to ', (title) => translateLocal('task.messages.titleChanged', {title})],
];

function wordEdit(stored: string): string {
    const [start = '', word] = EDITS.find(([beginning]) => stored.startsWith(beginning)) ?? [];
    return word ? word(stored.slice(start.length)) : stored;
}

/** What an entry tells of a task. Only an edit has markup. */
export function getTaskReportActionMessage(action: ReportAction): {text: string; html?: string} {
    switch (action.actionName) {
        case TYPE.TASK_COMPLETED:
            return {text: translateLocal('task.messages.completed')};
        case TYPE.TASK_CANCELLED:
            return {text: translateLocal('task.messages.canceled')};
        case TYPE.TASK_REOPENED:
            return {text: translateLocal('task.messages.reopened')};
        case TYPE.TASK_EDITED:
            return {text: wordEdit(getReportActionText(action)), html: wordEdit(getReportActionHtml(action))};
        default:
            return {text: translateLocal('task.task')};
    }
}

/** What stands for a task in its chat, and in that with its assignee. */
export function getTaskCreatedMessage(parentAction: ReportAction | undefined, task: Report | undefined, isMarkdown = false): string {
    if (task?.isDeletedParentAction) {
        return translateLocal('parentReportAction.deletedTask');
    }
    const html = (task?.reportID && task.reportName) || (parentAction?.childReportName ?? '');
    const title = isMarkdown ? Parser.htmlToMarkdown(html) : Parser.htmlToText(writeOutMentions(html)).trim();
    return title && translateLocal('task.messages.created', {title});
}
