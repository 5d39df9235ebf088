import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getDesktopBridge} from './desktop/desktopBridge';
import {getForReportAction} from '@src/libs/expenses/ModifiedExpenseMessageBuilder';
import {formatLabel, translateLocal} from '@src/libs/formats/Localize';
import {readDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getActionText} from '@src/libs/reports/OptionListUtils';
import {
    getReportName,
    isChatRoom,
    isCreatedTaskReportAction,
    isGroupChat,
    isPolicyExpenseChat,
    readWithNames,
} from '@src/libs/reports/ReportUtils';
import {playSound, SOUNDS} from './Sound';

/** Notices of the operating system. */

interface NotificationOptions {
    title: string;
    body: string;
    data?: {reportID?: string};
    onClick: () => void;
    /** A newer notice with the same tag takes the place of an older one. */
    tag?: string;
}

const openNotifications = new Set<Notification>();

async function isAllowed(): Promise<boolean> {
    if (!('Notification' in globalThis)) {
        return false;
    }
    const permission = Notification.permission === 'default' ? await Notification.requestPermission() : Notification.permission;
    return permission === 'granted';
}

/** Shows a notice and says whether the user lets it through. */
async function push({title, body, data = {}, onClick, tag}: NotificationOptions): Promise<boolean> {
    if (!(await isAllowed())) {
        return false;
    }
    const notification = new Notification(title, {body, data, tag, silent: true});
    openNotifications.add(notification);
    notification.addEventListener('close', () => openNotifications.delete(notification));
    notification.addEventListener('click', () => {
        onClick();
        window.parent.focus();
        window.focus();
        getDesktopBridge()?.send(DESKTOP_EVENTS.REQUEST_FOCUS_APP);
        notification.close();
    });
    void playSound(SOUNDS.RECEIVE);
    return true;
}

/** Who has given no name is called by their number. */
function getAuthors({person = []}: ReportAction, separator: string): string {
    return person.map(({text}) => readDisplayName(text)).join(separator);
}

/** What somebody wrote. The service words all other entries in English, the client as its user reads. */
function getText(report: Report, reportAction: ReportAction): string {
    const {actionName, message} = reportAction;
    if (actionName !== CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT || isCreatedTaskReportAction(reportAction)) {
        return getActionText(reportAction, report);
    }
    const fragments = Array.isArray(message) ? message : [message];
    const comment = fragments.find((fragment) => fragment?.type === CONST.REPORT.MESSAGE.TYPE.COMMENT);
    const text = readWithNames(comment?.html ?? '');
    return text === CONST.ATTACHMENT_MESSAGE_TEXT ? `[${translateLocal('common.attachment')}]` : text;
}

/** Announces a message, under the name of its room or of whoever wrote it. */
export async function showCommentNotification(report: Report, reportAction: ReportAction, onClick: () => void): Promise<void> {
    const names = getAuthors(reportAction, ',');
    const text = getText(report, reportAction);
    const isShared = isChatRoom(report) || isPolicyExpenseChat(report) || isGroupChat(report);
    const content = isShared ? {title: getReportName(report), body: formatLabel(names, text)} : {title: names, body: text};
    await push({...content, data: {reportID: report.reportID}, onClick});
}

interface ModifiedExpenseNotice {
    report: Report;
    reportAction: ReportAction;
    movedFromReport?: Report;
    movedToReport?: Report;
    onClick: () => void;
}

/** Announces who changed or moved an expense, and how. */
export async function showModifiedExpenseNotification({report, onClick, ...change}: ModifiedExpenseNotice): Promise<void> {
    const title = getAuthors(change.reportAction, ', ');
    await push({title, body: getForReportAction({...change, policyID: report.policyID}), data: {reportID: report.reportID}, onClick});
}

/** Tells of a new version; a click leads to the question whether to install it. */
export async function showUpdateAvailableNotification(): Promise<void> {
    const offerUpdate = () => void Lodex.set(LODEXKEYS.UPDATE_AVAILABLE, true);
    const isShown = await push({
        title: translateLocal('baseUpdateAppModal.notificationTitle'),
        body: translateLocal('baseUpdateAppModal.notification'),
        tag: 'UpdateAvailable',
        onClick: offerUpdate,
    });
    if (!isShown) {
        offerUpdate();
    }
}

/** Takes the notices of a report back, once it has been read. */
export function clearReportNotifications(reportID: string | undefined) {
    for (const notification of openNotifications) {
        if (reportID && notification.data?.reportID === reportID) {
            notification.close();
        }
    }
}
