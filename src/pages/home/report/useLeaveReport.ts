import {useNavigation} from '@react-navigation/core';
import {useEffect, useEffectEvent, useRef} from 'react';
import Lodex from '@lodex';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {setShouldShowComposeInput} from '@src/libs/actions/interface/Composer';
import {
    getContinuation,
    moveDraftComment,
    navigateToMostRecentReport,
    subscribeToReportLeavingEvents,
    unsubscribeFromReportLeavingEvents,
} from '@src/libs/actions/reports/ReportChatActions';
import {getFocusedRoute, getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {translateLocal} from '@src/libs/formats/Localize';
import {Growl} from '@src/libs/platform/Growl';
import {actFor, noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import {
    getCurrentUserAccountID,
    getReport,
    getSelfDMReport,
    isAdminRoom,
    isAnnounceRoom,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isMoneyRequest,
    isMoneyRequestReport,
    isOneOnOneChat,
    isPolicyExpenseChat,
    isUserCreatedPolicyRoom,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

const {REPORT_DRAFT_COMMENT, REPORT_USER_IS_LEAVING_ROOM} = LODEXKEYS.DARUZUZION;
const {OPEN, CLOSED} = CONST.REPORT.STATUS_NUM;
const NOTICE_DURATION = 6000;

const DETAIL_SCREENS = new Set<string | undefined>(
    [SCREENS.REPORT_DETAILS, SCREENS.REPORT_SETTINGS, SCREENS.PRIVATE_NOTES, SCREENS.REPORT_PARTICIPANTS].flatMap((group) =>
        Object.values<string>(group),
    ),
);

const isEmptyRecord = (report: Report | undefined) => Object.values(report ?? {}).every((field) => field === undefined || field === '');

const GOES_WITH_ITS_RECORD = [
    isMoneyRequest,
    isMoneyRequestReport,
    isInvoiceReport,
    isInvoiceRoom,
    isPolicyExpenseChat,
    isGroupChat,
    isAdminRoom,
    isAnnounceRoom,
    // The service has refused it, and another window has put it away
    isOneOnOneChat,
];

/** Whether a report that was there is gone for good, and not only for the moment. */
export function isReportGone(previous: Report | undefined, current: Report | undefined, routeReportID: string): boolean {
    if (!previous?.reportID) {
        return false;
    }
    if (isEmptyRecord(current) && GOES_WITH_ITS_RECORD.some((isOfKind) => isOfKind(previous))) {
        return true;
    }
    const isRemoved = previous.reportID === routeReportID && !current?.reportID && previous.statusNum === OPEN;
    const isRoomGone = current?.statusNum === undefined && !previous.parentReportID && isUserCreatedPolicyRoom(previous);
    return isRemoved && (current?.statusNum === CLOSED || isRoomGone);
}

/**
 * The user's own chat, if they were writing in one that was taken from them: their text goes on there, and so do they, since the next keys
 * are not for the people of another chat.
 */
async function findOwnPlace(leftID: string): Promise<string | undefined> {
    const ownID = getSelfDMReport()?.reportID;
    const isWritten = (id: string) => !!Lodex.getCached(`${REPORT_DRAFT_COMMENT}${id}`);
    if (ownID && !isWritten(leftID)) {
        // The text may be on its way
        await Lodex.modify(`${REPORT_DRAFT_COMMENT}${ownID}`, () => undefined);
    }
    return ownID && (isWritten(leftID) || isWritten(ownID)) ? ownID : undefined;
}

/** Takes the user elsewhere when the report on screen goes away, or when another window has left it. */
export function useLeaveReport(reportID: string, report: Report | undefined) {
    const navigation = useNavigation();
    const [isLeaving = false] = useLodex(`${REPORT_USER_IS_LEAVING_ROOM}${reportID}`);
    const previous = useRef<{report: Report | undefined; reportID: string; isLeaving: boolean; isExpense: boolean; accountID?: number}>(
        undefined,
    );

    const leave = (left: Report, isExpense: boolean) => {
        const route = getFocusedRoute(navigationRef.getRootState());
        const isOnDetailPage = DETAIL_SCREENS.has(route?.name) && !!route && getParam(route, 'reportID') === reportID;
        if (!navigation.isFocused() && !isOnDetailPage) {
            return;
        }
        if (isExpense) {
            // Where another window signs out or moves to a different account, the records go before this one hears of that
            void actFor(noteAccount(), async () => Growl.error(translateLocal('iou.expenseIsGone'), NOTICE_DURATION));
        }
        Navigation.dismissModal();
        if (Navigation.getTopmostReportId() === left.reportID) {
            void Navigation.isNavigationReady().then(Navigation.popToSidebar);
        }
        const parent = getReport(left.parentReportID);
        if (parent && isMoneyRequestReport(parent) && parent.pendingFields?.preview === 'delete') {
            return;
        }
        void Navigation.isNavigationReady().then(async () => {
            // A thread may go because the user has left the group or room above it.
            const aboveID = getReport(left.parentReportID)?.reportID;
            const nextID = aboveID ?? (isLeaving ? undefined : await findOwnPlace(left.reportID));
            if (nextID) {
                moveDraftComment(left.reportID, nextID);
                Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(nextID));
            } else {
                navigateToMostRecentReport(left);
            }
        });
    };

    const entryID = useParentReportAction(report)?.reportActionID;
    const compare = useEffectEvent(() => {
        const before = previous.current;
        // Its entry tells that a thread is an expense's, and may be gone before the thread is.
        const wasExpense = before?.reportID === reportID && before.isExpense;
        const accountID = getCurrentUserAccountID();
        previous.current = {report, reportID, isLeaving, isExpense: wasExpense || isMoneyRequest(report), accountID};
        // A chat that goes on in another one gives its place to that, and one of another account is not gone
        if (getContinuation(before?.reportID) || before?.accountID !== accountID) {
            return;
        }
        const hasBegunToLeave = isLeaving && before?.isLeaving === false;
        const isExpenseGone = wasExpense && !!before.report?.reportID && isEmptyRecord(report);
        if (before?.report && (hasBegunToLeave || isExpenseGone || isReportGone(before.report, report, reportID))) {
            leave(before.report, isExpenseGone);
        } else if (before && (before.reportID !== reportID || (report?.reportID && report.reportID !== reportID))) {
            setShouldShowComposeInput(true);
        }
    });
    useEffect(() => compare(), [report, reportID, isLeaving, entryID]);

    const isReal = !!report?.reportID && !report.pendingFields?.createChat && !report.pendingFields?.addWorkspaceRoom;
    useEffect(() => {
        if (!isReal) {
            return undefined;
        }
        void subscribeToReportLeavingEvents(reportID);
        return () => unsubscribeFromReportLeavingEvents(reportID);
    }, [reportID, isReal]);
}
