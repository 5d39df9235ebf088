import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    buildOptimisticChatReport,
    getChatByParticipants,
    getCurrentUserAccountID,
    getReportMetadata,
    getSelfDMReport,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Task} from '@src/types/lodex/reports/Task';
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';

/** The task that is being written. */

const {TASK} = LODEXKEYS;
const {REPORT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

const change = (fields: Partial<Task>) => void Lodex.merge(TASK, fields);

export const setNewTaskTitle = (title: string) => change({title});
export const setNewTaskDescription = (description: string) => change({description});
export const setShareDestinationValue = (shareDestination: string) => change({shareDestination});

/** Opens the page for a new task, empty but for the chat if one is given. */
export function startTask(shareDestination = '') {
    void Lodex.set(TASK, {shareDestination, parentReportID: shareDestination});
    Navigation.navigate(ROUTES.NEW_TASK);
}

export const clearTaskDraft = () => void Lodex.set(TASK, null);

export interface AssigneeDetails {
    accountID: number;
    login?: string;
}

/** Makes up the chat with somebody, who need not be known yet. It begins with the task. */
function setNewOptimisticAssignee({accountID}: AssigneeDetails): Report {
    const chat = buildOptimisticChatReport({
        participantList: [accountID, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID],
        reportName: '',
        notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN,
    });
    void Lodex.set(`${REPORT}${chat.reportID}`, chat);
    void Lodex.set(`${REPORT_METADATA}${chat.reportID}`, {isOptimisticReport: true});
    return chat;
}

/** The chat in which an assignee hears of a task; none for the user. */
export function getAssigneeChat(assignee: AssigneeDetails): Report | undefined {
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    if (assignee.accountID === accountID) {
        return undefined;
    }
    return getChatByParticipants([assignee.accountID, accountID]) ?? setNewOptimisticAssignee(assignee);
}

/** Sets who has to do the task. Without another place it will stand in the chat with that person. */
export function setAssigneeValue(assignee: AssigneeDetails, shareDestination?: string) {
    const chat = getAssigneeChat(assignee);
    if (chat && !getReportMetadata(chat.reportID)) {
        void Lodex.merge(`${REPORT_METADATA}${chat.reportID}`, {isOptimisticReport: false});
    }
    change({
        assignee: assignee.login ?? '',
        assigneeAccountID: assignee.accountID,
        assigneeChatReport: chat ?? null,
        shareDestination: shareDestination || (chat ?? getSelfDMReport())?.reportID,
    });
}

export const clearAssignee = () => void Lodex.merge(TASK, {assignee: null, assigneeAccountID: null, assigneeChatReport: null});
