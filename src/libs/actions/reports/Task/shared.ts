import CONST from '@src/constants/CONST';
import {getReportActionMessage} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/Report';

const {STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

/** Whether another open task hangs in the same chat. */
export function getOutstandingChildTask({reportID, parentReportID}: Report): boolean {
    return Object.values(getAllReportActions(parentReportID)).some(
        (action) =>
            action.childReportID !== reportID &&
            action.childType === TYPE.TASK &&
            action.childStateNum === STATE_NUM.OPEN &&
            action.childStatusNum === STATUS_NUM.OPEN &&
            !getReportActionMessage(action)?.isDeletedParentAction,
    );
}
