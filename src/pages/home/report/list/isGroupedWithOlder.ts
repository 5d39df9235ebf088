import CONST from '@src/constants/CONST';
import {isOffline} from '@src/libs/server/Network/NetworkStore';
import {canActionsBeGrouped, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {getParticipantAccountIDs, isOneOnOneChat} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

const isAbsenceList = (action: ReportAction | undefined) => isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.HOROLO_OOO_LIST);

/** Whether an entry continues the one above it. The lists of the calendar bot each stand for themselves. */
export function isGroupedWithOlder(actions: readonly ReportAction[], index: number, report: Report): boolean {
    const action = actions[index];
    // A message whose deletion is under way is gone from view, unless it has to wait for the connection
    const isInView = ({pendingAction}: ReportAction) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE || isOffline();
    let older = actions[index + 1];
    for (let next = index + 2; older && !isInView(older); next += 1) {
        older = actions[next];
    }
    const isCalendarChat = getParticipantAccountIDs(report).includes(CONST.ACCOUNT_ID.HOROLO) && isOneOnOneChat(report);
    return canActionsBeGrouped(action, older) && !(isCalendarChat && (isAbsenceList(action) || isAbsenceList(older)));
}
