import {escapeText} from '@commonkit/escapeText';
import {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {keepStatusEnd} from '@src/libs/actions/people/UserAccountActions/customStatus';
import {joinUpdates, write} from '@src/libs/server/API';
import {readDBTime} from '@src/libs/formats/databaseTime';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getKeptFileKey, keepFile} from '@src/libs/files/FileUtils/keptFiles';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {formatLastMessageText, getReportActionText} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticAddCommentReportAction,
    getCurrentUserAccountID,
    getDefaultNotificationPreferenceForReport,
    getOptimisticDataForParentReportAction,
    getReport,
    hasBeenIn,
    isHiddenForCurrentUser,
    isOldDeckValetorChat,
    isUnread,
} from '@src/libs/reports/ReportUtils';
import {playSound, SOUNDS} from '@src/libs/platform/Sound';
import type {Timezone} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import {openReport} from '../open';
import {readNewestAction} from '../reading';
import {getContinuation} from './continuedChats';
import {getLastMessageFields} from './lastMessageFields';
import {notifyNewAction} from './newActions';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** A file to send. Its `uri` is where this device finds it until the service has stored it. */
export type CommentAttachment = File & {uri?: string; width?: number; height?: number};

/** Tells the service the zone that the user is in now, at most every few minutes. */
function updateTimezone(timezone: Timezone): {parameters: {timezone?: string}; updates: LodexData} {
    const accountID = getCurrentUserAccountID();
    if (!accountID || !DateUtils.canUpdateTimezone()) {
        return {parameters: {}, updates: {}};
    }
    const current = DateUtils.getCurrentTimezone(timezone);
    DateUtils.setTimezoneUpdated();
    keepStatusEnd(current);
    return {
        parameters: {timezone: JSON.stringify(current)},
        updates: {optimisticData: [mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {timezone: current}})]},
    };
}

/** How many milliseconds a new message must be put off to stand behind the newest one: of two in one moment, chance would decide. */
function getOffsetBehindNewest(report: Report | undefined): number {
    const ahead = readDBTime(report?.lastVisibleActionCreated ?? '').getTime() - readDBTime(DateUtils.getDBTimeWithSkew()).getTime();
    return ahead >= 0 ? ahead + 1 : 0;
}

/**
 * Says something in a report: a text in markdown, a file, or both as one message. `notifyReportID` names the report whose open screen
 * shows it, which differs for the thread of a report's only expense. Resolves once the message is kept for sending.
 */
export async function addActions(
    reportID: string | undefined,
    notifyReportID: string | undefined,
    timezone: Timezone,
    text = '',
    file?: CommentAttachment,
) {
    if (!reportID || (!text && !file)) {
        return;
    }
    const report = getReport(reportID);
    if (!hasBeenIn(report)) {
        // Nobody writes in a room before they come in
        openReport(reportID);
    }
    if (isUnread(report)) {
        // The message itself says nothing of that: it may wait for a connection, and others write meanwhile
        readNewestAction(reportID);
    }
    const {commentText, reportAction} = buildOptimisticAddCommentReportAction(
        text,
        file,
        undefined,
        getOffsetBehindNewest(report),
        undefined,
        reportID,
    );
    const {reportActionID, created} = reportAction;
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    const lastMessage = formatLastMessageText(getReportActionText(reportAction));
    const replies = getOptimisticDataForParentReportAction(report, created, 'add');
    const actionsKey = `${REPORT_ACTIONS}${reportID}` as const;
    const zone = updateTimezone(timezone);
    const rejoining =
        report && isHiddenForCurrentUser(report)
            ? {participants: {[accountID]: {notificationPreference: getDefaultNotificationPreferenceForReport(report)}}}
            : {};
    const updates: LodexData = {
        optimisticData: [
            mergeUpdate(`${REPORT}${reportID}`, {
                lastVisibleActionCreated: created,
                lastMessageText: lastMessage,
                lastMessageHtml: escapeText(lastMessage),
                lastActorAccountID: accountID,
                lastReadTime: created,
                ...rejoining,
            }),
            mergeUpdate(actionsKey, {[reportActionID]: reportAction}),
            ...replies.optimisticData,
        ],
        successData: [
            mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null, isOptimisticAction: null}}),
            ...(file?.uri ? [setUpdate(getKeptFileKey(file.uri), null)] : []),
        ],
        failureData: [
            mergeUpdate(`${REPORT}${reportID}`, getLastMessageFields(report)),
            mergeUpdate(actionsKey, {[reportActionID]: {errors: errorWithTranslationKey('report.genericAddCommentFailureMessage')}}),
            ...replies.failureData,
        ],
    };
    if (file?.uri) {
        keepFile(file.uri, file);
    }
    const fileCommand = text ? WRITE_COMMANDS.ADD_TEXT_AND_ATTACHMENT : WRITE_COMMANDS.ADD_ATTACHMENT;
    const queued = write(
        file ? fileCommand : WRITE_COMMANDS.ADD_COMMENT,
        {
            reportID,
            reportActionID,
            reportComment: commentText,
            file,
            clientCreatedTime: created,
            ...(isOldDeckValetorChat(report) && {isOldDeckValetorChat: true}),
            ...zone.parameters,
        },
        joinUpdates(updates, zone.updates),
    );
    notifyNewAction(notifyReportID, accountID, reportAction);
    await queued;
}

/** Sends files, the first one with the text. Each waits until the one before it stands in the report, so that they keep their order. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export async function addAttachmentWithComment(
    reportID: string | undefined,
    notifyReportID: string | undefined,
    attachments: CommentAttachment | readonly CommentAttachment[],
    text = '',
    timezone: Timezone = CONST.DEFAULT_TIME_ZONE,
    shouldPlaySound = false,
) {
    if (!reportID) {
        return;
    }
    for (const [position, file] of [attachments].flat().entries()) {
        const nextID = getContinuation(reportID);
        await addActions(nextID ?? reportID, nextID ?? notifyReportID, timezone, position === 0 ? text : '', file);
    }
    if (shouldPlaySound) {
        void playSound(SOUNDS.DONE);
    }
}
