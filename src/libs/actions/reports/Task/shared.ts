import CONST from '@src/constants/CONST';
import {getReportActionMessage} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getCurrentUserAccountID, getReport} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';

const {STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

/** Whether another open task in the same chat waits for the user. The chat with an assignee also tells of tasks that stand elsewhere. */
export function getOutstandingChildTask({reportID, parentReportID}: Report): boolean {
    return Object.values(getAllReportActions(parentReportID)).some(
        (action) =>
            action.childReportID !== reportID &&
            action.childType === TYPE.TASK &&
            getReport(action.childReportID)?.parentReportID === parentReportID &&
            action.childManagerAccountID === getCurrentUserAccountID() &&
            action.childStateNum === STATE_NUM.OPEN &&
            action.childStatusNum === STATUS_NUM.OPEN &&
            !getReportActionMessage(action)?.isDeletedParentAction,
    );
}

/** Whether a page that changes the task is open. */
export function isActiveTaskEditRoute(reportID: string | undefined): boolean {
    const [path] = Navigation.getActiveRoute().replace(/^\//, '').split('?');
    return (
        !!reportID && [ROUTES.TASK_TITLE, ROUTES.TASK_ASSIGNEE, ROUTES.REPORT_DESCRIPTION].some(({getRoute}) => getRoute(reportID) === path)
    );
}
