/*
 * Edits and deletes messages that already exist. Each change is shown locally at once, sent as a
 * request, and paired with the data that puts the old state back if the request fails. Both
 * exported functions first look up the report that really holds the message, which may differ from
 * the one on screen, and use that ID for everything they write. An edit that leaves no HTML is
 * handed on to the deletion. Both requests also carry a resolver that compares them with requests
 * already waiting.
 */
import {escapeText} from '@commonkit/escapeText';
import {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {write} from '@src/libs/server/API';
import {
    isAddCommentRequest,
    resolveCommentDeletionConflicts,
    resolveEditCommentWithNewAddCommentRequest,
} from '@src/libs/server/API/conflicts';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {Parser} from '@src/libs/text/Parser';
import {
    didMessageMentionCurrentUser,
    formatLastMessageText,
    getLastVisibleAction,
    getReportActionHtml,
    getReportActionMessage,
    isThreadParentMessage,
    shouldReportActionBeVisible,
} from '@src/libs/reports/ReportActionsUtils';
import {
    canUserPerformWriteAction,
    getAllReportActions,
    getCurrentUserAccountID,
    getDetailsOfAccount,
    getOptimisticDataForParentReportAction,
    getOriginalReportID,
    getParsedComment,
    getReport,
    getReportActionByID,
    isReportArchived,
    optimisticReportLastData,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {clearAllRelatedReportActionErrors} from '../errors';
import {keepAttachments} from './attachmentMarkup';
import {addActions} from './comments';
import {getLastMessageFields} from './lastMessageFields';

/** Changing and deleting what has been said. */

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS} = LODEXKEYS.DARUZUZION;
const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {COMMENT} = CONST.REPORT.MESSAGE.TYPE;

const canWriteIn = (report: Report | undefined) => canUserPerformWriteAction(report, isReportArchived(report?.reportID));

/**
 * The new text of an edited message as comment HTML. A link that the user took away stays away, although its bare address is still
 * there and would become a link by itself.
 */
function handleUserDeletedLinksInHtml(newMarkdown: string, oldMarkdown: string, reportID: string | undefined): string {
    const html = getParsedComment(newMarkdown, {reportID});
    // Text above the length limit keeps its parsed links as they are, without a comparison with
    // the old text.
    if (newMarkdown.length > CONST.MAX_MARKUP_LENGTH) {
        return html;
    }
    const removedLinks = new Set(Parser.getRemovedMarkdownLinks(oldMarkdown, newMarkdown));
    // The first group catches the quote so that the closing one must match it, and the third is
    // the visible content. If address X was removed, an anchor with href X and content X becomes
    // the bare text X; other anchors stay untouched. The lookahead skips an anchor when the next
    // tag after it closes a pre or code element.
    return html.replace(
        /<a\b[^>]*?\bhref=(["'])(.*?)\1[^>]*>(.*?)<\/a>(?![^<]*<\/(?:pre|code)>)/g,
        (link, _quote, address: string, content: string) => (removedLinks.has(address) ? content : link),
    );
}

/** Changes a message. Nothing is sent when the text says the same as before; an empty text deletes the message. */
export function editReportComment(report: Report | undefined, originalReportAction: ReportAction | undefined, newMarkdown: string) {
    const reportID = getOriginalReportID(report?.reportID, originalReportAction);
    if (!reportID || !originalReportAction) {
        return;
    }
    const {reportActionID} = originalReportAction;
    const oldHtml = getReportActionHtml(originalReportAction);
    const oldMarkdown = Parser.htmlToMarkdown(oldHtml).trim();
    // Only the old side is trimmed, so text that merely gained a trailing space gets past this
    // check and is left to the HTML comparison further down.
    if (newMarkdown === oldMarkdown) {
        return;
    }
    // Both texts go through hide before they are parsed, and the result through show. The form in
    // between stays in `converted`, because the conflict resolver below may need it instead of the
    // finished HTML.
    const attachments = keepAttachments(oldHtml);
    const [newText, oldText] = [attachments.hide(newMarkdown), attachments.hide(oldMarkdown)];
    const converted = handleUserDeletedLinksInHtml(newText, oldText, reportID);
    const html = attachments.show(converted);
    if (!html) {
        // Gets the ID of the report on screen and not `reportID`, since the deletion looks up the
        // original report by itself.
        deleteReportComment(report?.reportID, originalReportAction);
        return;
    }
    // Two forms of the old message count as unchanged: its stored HTML, and what its Markdown
    // gives when parsed again with the autolink option. Above the length limit there is no second
    // parse, and the stored HTML stands for both.
    const unlinkedOldHtml =
        newMarkdown.length > CONST.MAX_MARKUP_LENGTH
            ? oldHtml
            : attachments.show(getParsedComment(oldText, {reportID}, undefined, ['autolink']));
    // Catches edits whose Markdown differs but whose HTML comes out the same. Without this exit
    // they would mark the message as edited and send a request.
    if ([unlinkedOldHtml, oldHtml].includes(html.trim())) {
        return;
    }
    if (originalReportAction.isOptimisticAction && !isEmptyObject(originalReportAction.errors)) {
        // The service has refused the message itself, and knows nothing that it could change
        const {timezone = CONST.DEFAULT_TIME_ZONE} = getDetailsOfAccount(getCurrentUserAccountID()) ?? {};
        // The refused entry is cleared and the typed Markdown goes out as a new message. Returning
        // afterwards matters, as the update below would refer to the ID of the entry just cleared.
        clearAllRelatedReportActionErrors(reportID, originalReportAction);
        void addActions(reportID, reportID, timezone, newMarkdown);
        return;
    }

    // Derived from the final HTML, so that the two fields of the message agree.
    const text = Parser.htmlToText(html);
    // Used twice: to work out the last visible message and as the optimistic data. Fields of the
    // old fragment that are not named here are carried over.
    const change = {
        pendingAction: UPDATE,
        message: [{...getReportActionMessage(originalReportAction), type: COMMENT, isEdited: true, html, text}],
        lastModified: DateUtils.getDBTime(),
    };
    const actionsKey = `${REPORT_ACTIONS}${reportID}` as const;
    const reportKey = `${REPORT}${reportID}` as const;
    const holdingReport = getReport(reportID);
    const lastAction = getLastVisibleAction(reportID, canWriteIn(holdingReport), {[reportActionID]: change});
    // Decides for both the optimistic and the failure data whether the report's last message is
    // touched, so that whatever is changed there is also put back.
    const isLast = lastAction?.reportActionID === reportActionID;
    // The report's HTML field gets this plain text escaped, not the HTML of the message, so the
    // message's own markup does not end up there.
    const lastMessageText = formatLastMessageText(text);
    // Kept for the failure data. A message that was never modified gives null, an explicit value
    // to write over the optimistic time.
    const {message, lastModified = null} = originalReportAction;
    const errors = errorWithTranslationKey('report.genericAddCommentFailureMessage');
    const parameters = {reportID, reportComment: html, reportActionID};
    void write(
        WRITE_COMMANDS.UPDATE_COMMENT,
        parameters,
        {
            optimisticData: [
                mergeUpdate(actionsKey, {[reportActionID]: change}),
                ...(isLast ? [mergeUpdate(reportKey, {lastMessageText, lastMessageHtml: escapeText(lastMessageText)})] : []),
            ],
            successData: [mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null, errors: null}})],
            failureData: [
                mergeUpdate(actionsKey, {[reportActionID]: {message: message ?? null, lastModified, pendingAction: null, errors}}),
                // The message opens for editing again, with what was typed.
                mergeUpdate(`${REPORT_ACTIONS_DRAFTS}${reportID}`, {[reportActionID]: {message: newMarkdown}}),
                ...(isLast ? [mergeUpdate(reportKey, getLastMessageFields(holdingReport))] : []),
            ],
        },
        {
            checkAndFixConflictingRequest: (requests) => {
                // The index is -1 when no request that adds this message is waiting. The lookup on
                // the next line then yields undefined, and the full HTML is used.
                const addIndex = requests.findIndex((request) => isAddCommentRequest(request, reportActionID));
                // A file that still waits to be sent travels beside the text, not in it.
                const reportComment = requests[addIndex]?.data?.file ? attachments.remove(converted) : html;
                return resolveEditCommentWithNewAddCommentRequest(requests, {...parameters, reportComment}, reportActionID, addIndex);
            },
        },
    );
}

/** When the user was last mentioned in a report, once a message is gone that was the last to do so. */
function getEarlierMentionTime(report: Report, deleted: ReportAction): string | null {
    // The store still holds the deleted message at this point, so it has to be left out by its ID.
    const times = Object.values(getAllReportActions(report.reportID))
        .filter((action) => action.reportActionID !== deleted.reportActionID && didMessageMentionCurrentUser(action))
        .filter((action) => shouldReportActionBeVisible(action, action.reportActionID, canWriteIn(report)))
        .map(({created}) => created);
    // The times are sorted as text, which gives the latest one last only while they share one
    // format with the largest unit first. Without any earlier mention the result is null.
    return times.toSorted().at(-1) ?? null;
}

/** Leaves a place that is gone with its message. */
function leaveDeletedMessage(reportID: string, {reportActionID, childReportID}: ReportAction) {
    // The active route starts with a slash and the built routes do not, so it is added for the
    // comparison.
    const isShown = (route: string) => Navigation.getActiveRouteWithoutParams() === `/${route}`;
    // A link to the message itself gives way to the plain report, while an open thread of the
    // message just goes back.
    if (isShown(ROUTES.REPORT_WITH_ID.getRoute(reportID, reportActionID))) {
        Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    } else if (childReportID && isShown(ROUTES.REPORT_WITH_ID.getRoute(childReportID))) {
        Navigation.goBack();
    }
}

/** Deletes a message. One with replies stays as the empty head of its thread. */
export function deleteReportComment(shownReportID: string | undefined, reportAction: ReportAction | undefined) {
    const reportID = getOriginalReportID(shownReportID, reportAction);
    if (!reportID || !reportAction?.reportActionID) {
        return;
    }
    const {reportActionID} = reportAction;
    const report = getReport(reportID);
    // The stored entry is preferred to the one handed in, because its message and link data are
    // what a failure restores.
    const storedAction = getReportActionByID(reportID, reportActionID) ?? reportAction;
    const {message = null, linkMetadata = null} = storedAction;
    const isDeletedParentAction = isThreadParentMessage(storedAction);
    // The old message is kept in `previousMessage` while the deletion is pending; success and
    // failure both clear it.
    const change = {
        pendingAction: DELETE,
        previousMessage: message,
        message: [{translationKey: '', type: COMMENT, html: '', text: '', isEdited: true, isDeletedParentAction}],
        errors: null,
        linkMetadata: [],
    };

    // Taken before anything is written. The mention time is added by hand, since the shared helper
    // does not return it.
    const previousFields = {...getLastMessageFields(report), lastMentionedTime: report?.lastMentionedTime ?? null};
    // While only older messages are loaded, they say nothing about the newest one.
    const isNewest = storedAction.created >= (report?.lastVisibleActionCreated ?? '');
    // A report without a stored time is compared through an empty string, so its message counts as
    // the newest. For an older message nothing is recalculated.
    const lastFields = isNewest ? optimisticReportLastData(reportID, {[reportActionID]: change}, canWriteIn(report)) : {};
    // Deleting matters for the mention time only if this very message set it, so both its time and
    // its mention are checked.
    const wasLastMention = report?.lastMentionedTime === storedAction.created && didMessageMentionCurrentUser(storedAction);
    const mentionFields = report && wasLastMention ? {lastMentionedTime: getEarlierMentionTime(report, storedAction)} : {};
    // The recalculated fields are spread last and win over the stored ones.
    const {lastVisibleActionCreated = ''} = {...report, ...lastFields};
    // A message with replies stays as an empty head, so no data is prepared for the parent of this
    // report in that case.
    const replies = isDeletedParentAction ? undefined : getOptimisticDataForParentReportAction(report, lastVisibleActionCreated, 'delete');

    const actionsKey = `${REPORT_ACTIONS}${reportID}` as const;
    void write(
        WRITE_COMMANDS.DELETE_COMMENT,
        {reportID, reportActionID},
        {
            optimisticData: [
                mergeUpdate(actionsKey, {[reportActionID]: change}),
                mergeUpdate(`${REPORT}${reportID}`, {...lastFields, ...mentionFields}),
                ...(replies?.optimisticData ?? []),
            ],
            successData: [mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null, previousMessage: null}})],
            failureData: [
                mergeUpdate(actionsKey, {
                    [reportActionID]: {
                        message,
                        linkMetadata,
                        pendingAction: null,
                        previousMessage: null,
                        errors: errorWithTranslationKey('common.genericErrorMessage'),
                    },
                }),
                mergeUpdate(`${REPORT}${reportID}`, previousFields),
                ...(replies?.failureData ?? []),
            ],
        },
        {checkAndFixConflictingRequest: (requests) => resolveCommentDeletionConflicts(requests, reportActionID)},
    );
    // Runs without waiting for the request. The head of a thread still exists, so nobody has to be
    // moved away from it.
    if (!isDeletedParentAction) {
        leaveDeletedMessage(reportID, storedAction);
    }
}
