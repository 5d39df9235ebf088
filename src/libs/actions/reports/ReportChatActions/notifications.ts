/*
 * Decides whether a new report entry is announced by a local notification, and shows it. The
 * checks run in a fixed order and the first objection wins, ending up in the log as the reason. If
 * none is found, the entry is announced in the form that fits its kind, and screens subscribed to
 * the report are told about it.
 */
import {isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {getMovedReports} from '@src/libs/expenses/ModifiedExpenseMessageBuilder';
import {showCommentNotification, showModifiedExpenseNotification} from '@src/libs/platform/LocalNotification';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {isDeletedAction, isWhisperActionTargetedToOthers, wasActionTakenByCurrentUser} from '@src/libs/reports/ReportActionsUtils';
import {getParentReport, getReport, getReportNotificationPreference, isOneTransactionThread} from '@src/libs/reports/ReportUtils';
import {hasFocus, isVisible} from '@src/libs/platform/Visibility';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {notifyNewAction} from './messages/newActions';

const {ALWAYS, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** Why a new entry is not announced, with what helps to understand it; nothing when it is. */
function findObjection(reportID: string, reportAction: ReportAction): [reason: string, details?: Record<string, unknown>] | undefined {
    const {reportActionID, created} = reportAction;
    if (isDeletedAction(reportAction)) {
        return ['Skipping notification because the action was deleted', {reportID, reportActionID}];
    }
    // With several clients open, only the leading one announces, which avoids the same
    // notification appearing more than once.
    if (!isClientTheLeader()) {
        return ['Skipping notification because this client is not the leader'];
    }
    const report = getReport(reportID);
    // The thread of an only expense shows as its report, which is the one that people mute
    const isMuted = getReportNotificationPreference(getParentReport(report)) === MUTE && isOneTransactionThread(report);
    // The parent's setting counts only if it is mute and this is the thread of an only expense. In
    // other cases the report's own setting decides, and anything but `ALWAYS` stops the
    // notification.
    const preference = isMuted ? MUTE : getReportNotificationPreference(report);
    if (preference !== ALWAYS) {
        return [`No notification because user preference is to be notified: ${preference}`];
    }
    if (wasActionTakenByCurrentUser(reportAction)) {
        return ['No notification because comment is from the currently logged in user'];
    }
    // A hidden or unfocused window counts as showing no report, so an entry for the open report is
    // still announced then.
    const shownReportID = isVisible() && hasFocus() ? Navigation.getTopmostReportId() : undefined;
    if (shownReportID === reportID) {
        return ['No notification because it was a comment for the current report'];
    }
    // The first condition is needed: without it, a report with no parent would match an undefined
    // shown report.
    if (shownReportID && report?.parentReportID === shownReportID && isOneTransactionThread(report)) {
        return ['No notification because the report is a transaction thread associated with the current one-transaction report'];
    }
    // The report may be missing up to this point; from here on its fields can be read directly.
    if (!report || report.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE) {
        return ['No notification because the report does not exist or is pending deleted'];
    }
    const {lastReadTime} = report;
    // An entry created exactly at the last read time counts as read. A report without a read time
    // passes.
    if (lastReadTime && lastReadTime >= created) {
        return ['No notification because the comment was already read', {created, lastReadTime}];
    }
    return isWhisperActionTargetedToOthers(reportAction) ? ['No notification because the action is whispered to someone else'] : undefined;
}

/**
 * `isRemote` changes only the prefix in the log, not the decision.
 */
function shouldShowReportActionNotification(reportID: string, reportAction: ReportAction, isRemote = false): boolean {
    const objection = findObjection(reportID, reportAction);
    if (objection) {
        const [reason, details] = objection;
        Log.info(`[${isRemote ? 'PushNotification' : 'LocalNotification'}] ${reason}`, false, details);
    }
    return !objection;
}

/** Announces a new entry outside the window, unless the user sees it anyway or does not want to hear of it. */
export function showReportActionNotification(reportID: string, reportAction: ReportAction) {
    if (!shouldShowReportActionNotification(reportID, reportAction)) {
        return;
    }
    const report = getReport(reportID);
    if (!report) {
        const details = {key: `${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, reportActionID: reportAction.reportActionID};
        Log.hmmm("[LocalNotification] couldn't show report action notification because the report wasn't found", details);
        return;
    }
    Log.info('[LocalNotification] Creating notification');
    // Looks up the route only on the click, which may come long after the entry arrived.
    const onClick = () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    void (reportAction.actionName === CONST.REPORT.ACTIONS.TYPE.MODIFIED_EXPENSE
        ? showModifiedExpenseNotification({report, reportAction, ...getMovedReports(reportAction), onClick})
        : showCommentNotification(report, reportAction, onClick));
    // Reached only for announced entries, so an objection above also keeps subscribers from being
    // called here. They get the account ID without the entry, and a null ID is turned into
    // undefined.
    notifyNewAction(reportID, reportAction.actorAccountID ?? undefined);
}
