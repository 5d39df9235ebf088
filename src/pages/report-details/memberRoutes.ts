import ROUTES from '@src/constants/ROUTES';
import {isChatThread, isUserCreatedPolicyRoom} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

/** People come and go in rooms and threads; all others have fixed participants or are groups. */
export function getMemberRoutes(report: Report) {
    return isUserCreatedPolicyRoom(report) || isChatThread(report)
        ? {
              list: ROUTES.ROOM_MEMBERS,
              getInviteRoute: (reportID: string, backTo?: string) => ROUTES.ROOM_INVITE.getRoute(reportID, undefined, backTo),
              member: ROUTES.ROOM_MEMBER_DETAILS,
          }
        : {
              list: ROUTES.REPORT_PARTICIPANTS,
              getInviteRoute: ROUTES.REPORT_PARTICIPANTS_INVITE.getRoute,
              member: ROUTES.REPORT_PARTICIPANTS_DETAILS,
          };
}
