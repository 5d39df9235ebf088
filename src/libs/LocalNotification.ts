/*
 * Shows system notifications for messages and withdraws them once their report has been read.
 * showCommentNotification composes title and body, and push checks permission, creates the
 * notification and plays the sound. Open notifications are kept in a module-level set, which is
 * how clearReportNotifications finds those of a report. The set knows just what this window has
 * shown since it loaded.
 */
import {Str} from '@commonkit/str';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import {getDesktopBridge} from './desktopBridge';
import {Parser} from './Parser';
import {getReportActionMessage} from './ReportActionsUtils';
import {getReportName, isChatRoom, isGroupChat, isPolicyExpenseChat} from './ReportUtils';
import {playSound, SOUNDS} from './Sound';

/** Notices of the operating system. */

interface NotificationOptions {
    title: string;
    body: string;
    /**
     * Stored in the notification's data, so that it can later be matched with its report.
     */
    reportID: string;
    onClick: () => void;
}

/**
 * A notification leaves the set through its close event, whether the user, a click or
 * clearReportNotifications closed it.
 */
const openNotifications = new Set<Notification>();

async function isAllowed(): Promise<boolean> {
    if (!('Notification' in globalThis)) {
        return false;
    }
    // Asks the user only while no choice has been made; an earlier refusal is respected without a
    // new prompt.
    const permission = Notification.permission === 'default' ? await Notification.requestPermission() : Notification.permission;
    return permission === 'granted';
}

async function push({title, body, reportID, onClick}: NotificationOptions) {
    if (!(await isAllowed())) {
        return;
    }
    // Kept silent because push plays the app's own sound afterwards; otherwise both could be
    // heard.
    const notification = new Notification(title, {body, data: {reportID}, silent: true});
    openNotifications.add(notification);
    notification.addEventListener('close', () => openNotifications.delete(notification));
    // The callback runs before the window is brought forward. The desktop app is asked for focus
    // as well, if there is a bridge; in a browser that step is skipped.
    notification.addEventListener('click', () => {
        onClick();
        window.parent.focus();
        window.focus();
        getDesktopBridge()?.send(DESKTOP_EVENTS.REQUEST_FOCUS_APP);
        notification.close();
    });
    await playSound(SOUNDS.RECEIVE);
}

/** Announces a message, under the name of its room or of whoever wrote it. */
export function showCommentNotification(report: Report, reportAction: ReportAction, onClick: () => void): Promise<void> {
    const names = (reportAction.person ?? []).map(({text = ''}) => Str.removeSMSDomain(text)).join(',');
    const text = Parser.htmlToText(getReportActionMessage(reportAction)?.html ?? '');
    // In shared rooms the room is the title, so the author moves into the body: "Team" with "Ana:
    // Hi". In other chats the author is the title and the body is just "Hi".
    const isShared = isChatRoom(report) || isPolicyExpenseChat(report) || isGroupChat(report);
    const content = isShared ? {title: getReportName(report), body: `${names}: ${text}`} : {title: names, body: text};
    return push({...content, reportID: report.reportID, onClick});
}

/** Takes the notices of a report back, once it has been read. */
export function clearReportNotifications(reportID: string | undefined) {
    for (const notification of openNotifications) {
        // Without a reportID nothing is closed, so an undefined one can't match notifications that
        // lack data.
        if (reportID && notification.data?.reportID === reportID) {
            notification.close();
        }
    }
}
