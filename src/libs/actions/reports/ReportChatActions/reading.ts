import {PubSub} from '@commonkit/PubSub';
import Lodex, {mergeUpdate} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {paginate, write, writeReplacingMatch} from '@src/libs/server/API';
import {isOffline} from '@src/libs/server/Network/NetworkStore';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Log from '@src/libs/diagnostics/Log';
import {isActionableMentionWhisper, isDeletedAction, isWhisperAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getAllReportActions,
    getAllReports,
    getCurrentUserAccountID,
    getOneTransactionThread,
    getReport,
    isUnread,
} from '@src/libs/reports/ReportUtils';
import {isAnonymousUser} from '@src/libs/people/SessionUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Request} from '@src/types/lodex/Request';

/** Loading a report's entries page by page, and what of them has been read. */

const {REPORT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

/** Events for the open screen of a report, with the new last read time. The report's ID follows. */
export const READ_NEWEST_ACTION_EVENT = 'readNewestAction_';
export const UNREAD_ACTION_EVENT = 'unreadAction_';

/** Loads the entries before the given one. */
export function getOlderActions(reportID: string | undefined, reportActionID: string | undefined) {
    if (!reportID || !reportActionID) {
        return;
    }
    const key = `${REPORT_METADATA}${reportID}` as const;
    void paginate(
        CONST.API_REQUEST_TYPE.READ,
        READ_COMMANDS.GET_OLDER_ACTIONS,
        {reportID, reportActionID},
        {
            optimisticData: [mergeUpdate(key, {isLoadingOlderReportActions: true, hasLoadingOlderReportActionsError: false})],
            successData: [mergeUpdate(key, {isLoadingOlderReportActions: false})],
            failureData: [mergeUpdate(key, {isLoadingOlderReportActions: false, hasLoadingOlderReportActionsError: true})],
        },
        {resourceID: reportID, cursorID: reportActionID},
    );
}

/** Loads the entries after the given one. */
export function getNewerActions(reportID: string | undefined, reportActionID: string | undefined) {
    if (!reportID || !reportActionID) {
        return;
    }
    const key = `${REPORT_METADATA}${reportID}` as const;
    void paginate(
        CONST.API_REQUEST_TYPE.READ,
        READ_COMMANDS.GET_NEWER_ACTIONS,
        {reportID, reportActionID},
        {
            optimisticData: [mergeUpdate(key, {isLoadingNewerReportActions: true, hasLoadingNewerReportActionsError: false})],
            successData: [mergeUpdate(key, {isLoadingNewerReportActions: false})],
            failureData: [mergeUpdate(key, {isLoadingNewerReportActions: false, hasLoadingNewerReportActionsError: true})],
        },
        {resourceID: reportID, cursorID: reportActionID},
    );
}

/** Remembers when a report was last on screen. The client begins with the latest one, and returns to it. */
export function updateLastVisitTime(reportID: string) {
    void Lodex.merge(`${REPORT_METADATA}${reportID}`, {lastVisitTime: DateUtils.getDBTime()});
}

const isReadingOf =
    (reportID: string) =>
    ({command, data}: Request) =>
        command === WRITE_COMMANDS.READ_NEWEST_ACTION && data?.reportID === reportID;

/**
 * Now, or when the newest of some reports was written: the service's clock is known to a second only, so that may seem to lie ahead. Offline
 * it is always the latter, since nobody reads then what others write meanwhile.
 */
function getReadTime(reports: ReadonlyArray<Report | undefined>): string {
    const times = reports.map((report) => report?.lastVisibleActionCreated ?? '');
    return [isOffline() ? '' : DateUtils.getDBTimeWithSkew(), ...times].reduce((latest, time) => (time > latest ? time : latest));
}

function readUpToNow(reportID: string): string {
    const lastReadTime = getReadTime([getReport(reportID)]);
    void writeReplacingMatch(
        WRITE_COMMANDS.READ_NEWEST_ACTION,
        {reportID, lastReadTime},
        {optimisticData: [mergeUpdate(`${REPORT}${reportID}`, {lastReadTime})]},
        isReadingOf(reportID),
    );
    return lastReadTime;
}

/** Marks a report as read up to now, with the thread that is part of it. With `shouldEmitEvent` its open screen moves the unread marker too. */
export function readNewestAction(reportID: string | undefined, shouldEmitEvent = false) {
    if (!reportID) {
        return;
    }
    const thread = getOneTransactionThread(getReport(reportID));
    if (thread && (thread.lastReadTime ?? '') < (thread.lastVisibleActionCreated ?? '')) {
        readUpToNow(thread.reportID);
    }
    const lastReadTime = readUpToNow(reportID);
    if (shouldEmitEvent) {
        PubSub.publish(`${READ_NEWEST_ACTION_EVENT}${reportID}`, lastReadTime);
    }
}

/** Marks everything as read. The archived reports are given by their `reportNameValuePairs_` keys. */
export function markAllMessagesAsRead(archivedReportKeys: ReadonlySet<string>) {
    if (isAnonymousUser()) {
        return;
    }
    const unread = Object.values(getAllReports()).filter((report): report is Report => {
        const isArchived = archivedReportKeys.has(`${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${report?.reportID}`);
        return isUnread(report, getOneTransactionThread(report), isArchived);
    });
    if (unread.length === 0) {
        return;
    }
    const changes = (lastReadTimeOf: (report: Report) => string | null) => ({
        lodexMethod: Lodex.METHOD.MERGE_DARUZUZION,
        key: REPORT,
        value: Object.fromEntries(unread.map((report) => [`${REPORT}${report.reportID}`, {lastReadTime: lastReadTimeOf(report)}])),
    });
    const readTime = getReadTime(unread);
    void write(
        WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ,
        {reportIDList: JSON.stringify(unread.map(({reportID}) => reportID)), lastReadTime: readTime},
        {optimisticData: [changes(() => readTime)], failureData: [changes(({lastReadTime}) => lastReadTime ?? null)]},
    );
}

/** The newest thing that somebody else has said to everybody, or asked about a mention. */
function getLatestActionOfOthers(reportID: string): ReportAction | undefined {
    const currentAccountID = getCurrentUserAccountID();
    return Object.values(getAllReportActions(reportID))
        .filter((action) => action && action.actorAccountID !== currentAccountID && !isDeletedAction(action))
        .filter((action) => !isWhisperAction(action) || isActionableMentionWhisper(action))
        .reduce<ReportAction | undefined>((latest, action) => (latest && latest.created >= action.created ? latest : action), undefined);
}

/** Marks a report as unread from an entry on; without one, from the newest entry of somebody else. */
export function markCommentAsUnread(reportID: string | undefined, reportAction?: ReportAction) {
    if (!reportID) {
        Log.warn(
            '7339cd6c-3263-4f89-98e5-730f0be15784 Invalid report passed to MarkCommentAsUnread. Not calling the API because it wil fail.',
        );
        return;
    }
    const chosen = reportAction?.created || getLatestActionOfOthers(reportID)?.created;
    // After the newest entry may stand a question to the user alone, which would leave the chat read
    const times = [chosen, getReport(reportID)?.lastVisibleActionCreated];
    const [firstUnread = DateUtils.getDBTime(0)] = times.flatMap((time) => time || []).toSorted();
    // What has this very time is unread only when the report was read before it.
    const lastReadTime = DateUtils.subtractMillisecondsFromDateTime(firstUnread, 1);
    void write(
        WRITE_COMMANDS.MARK_AS_UNREAD,
        {reportID, lastReadTime, reportActionID: reportAction?.reportActionID},
        {optimisticData: [mergeUpdate(`${REPORT}${reportID}`, {lastReadTime})]},
        {
            // A waiting read has no effect any more, and the next one would take its place, before this
            checkAndFixConflictingRequest: (requests) => {
                const indices = requests.flatMap((request, index) => (isReadingOf(reportID)(request) ? index : []));
                return {conflictAction: {type: 'delete', indices, pushNewRequest: true}};
            },
        },
    );
    PubSub.publish(`${UNREAD_ACTION_EVENT}${reportID}`, lastReadTime);
}
