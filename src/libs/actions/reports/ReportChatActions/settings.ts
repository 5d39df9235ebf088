/*
 * Changes the settings of a chat, room or thread, and creates rooms. A setter returns early where
 * it can tell that nothing changes; otherwise it puts the new value into the store and sends a
 * write command, together with the updates for success or failure. Changes to a room's name,
 * avatar or description also build a report action first, whose ID goes along with the command
 * while the entry is shown in the chat. Following a thread first makes sure that the thread is
 * opened, then goes through the same setter as any other notification preference.
 */
import {escapeText} from '@commonkit/escapeText';
import {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getKeptFileKey, keepFile} from '@src/libs/files/FileUtils/keptFiles';
import Navigation from '@src/libs/Navigation/Navigation';
import {asFallback} from '@src/libs/server/Network/waitingWrites/fallbacks';
import {Parser} from '@src/libs/text/Parser';
import {getReportActionText} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticRenamedRoomReportAction,
    buildOptimisticRoomAvatarUpdatedReportAction,
    buildOptimisticRoomDescriptionUpdatedReportAction,
    getCurrentUserAccountID,
    getParsedComment,
    getReport,
    isHiddenForCurrentUser,
} from '@src/libs/reports/ReportUtils';
import type {ChatType, NotificationPreference, Report, RoomVisibility, WriteCapability} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {tellInReport} from '../tellInReport';
import type {CommentAttachment} from './messages/comments';
import {openReport} from './open';
import {buildThread, openThread} from './threads';

/** What a chat or room is called, looks like, and who may do what in it. */

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = LODEXKEYS.DARUZUZION;
/**
 * The error text for refusals that have no message of their own.
 */
const REFUSED = 'common.genericErrorMessage';
const {ALWAYS, HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;

export function updateChatName(reportID: string, reportName: string, chatType: ChatType | undefined) {
    // Whatever is not a group is renamed as a trip room, also when the chat type is undefined, so
    // callers must not pass other kinds of chat.
    const isGroup = chatType === CONST.REPORT.CHAT_TYPE.GROUP;
    void write(
        isGroup ? WRITE_COMMANDS.UPDATE_GROUP_CHAT_NAME : WRITE_COMMANDS.UPDATE_TRIP_ROOM_NAME,
        {reportName, reportID},
        optimisticMerge(`${REPORT}${reportID}`, {reportName}, {pendingFields: ['reportName'], error: REFUSED}),
    );
}

export function updateReportName(reportID: string, reportName: string, previousName: string | undefined) {
    // An unchanged name sends no request. An undefined previous name differs from any string, so
    // even an empty name is then sent.
    if (reportName === previousName) {
        return;
    }
    const error = 'report.genericUpdateReportNameEditFailureMessage';
    void write(
        WRITE_COMMANDS.SET_REPORT_NAME,
        {reportID, reportName},
        optimisticMerge(`${REPORT}${reportID}`, {reportName}, {pendingFields: ['reportName'], error}),
    );
}

/** How the chat list shows an entry that tells of a change. */
function lastMessageOf(reportAction: ReportAction) {
    // The text is plain, so it is escaped for the HTML field: "a < b" would otherwise be read as
    // the start of a tag.
    const lastMessageText = getReportActionText(reportAction);
    return {
        lastActorAccountID: getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID,
        lastVisibleActionCreated: reportAction.created,
        lastMessageText,
        lastMessageHtml: escapeText(lastMessageText),
    };
}

/**
 * A room without a name counts as having an empty one, both in the comparison and in the entry
 * that tells of the renaming.
 */
export function updatePolicyRoomName({reportID, reportName = ''}: Report, policyRoomName: string) {
    if (policyRoomName === reportName) {
        return;
    }
    // Takes the new name first and the old one second. Swapped, the entry would tell of the
    // opposite change.
    const reportAction = buildOptimisticRenamedRoomReportAction(policyRoomName, reportName);
    void write(
        WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME,
        {reportID, policyRoomName, renamedRoomReportActionID: reportAction.reportActionID},
        joinUpdates(
            optimisticMerge(`${REPORT}${reportID}`, {reportName: policyRoomName}, {pendingFields: ['reportName']}),
            // The service says when the name is taken
            {failureData: [asFallback(mergeUpdate(`${REPORT}${reportID}`, {errorFields: {reportName: errorWithTranslationKey(REFUSED)}}))]},
            tellInReport(reportID, reportAction),
        ),
    );
}

/** The lists for another picture, or for none. */
function buildUpdateReportAvatarLodexData(reportID: string, file?: CommentAttachment) {
    // There are three cases: a file with a URI shows that URI, a file without one stores an empty
    // string, and no file stores null, which removes the picture. The error depends on the file
    // too, since a failed removal is no failed upload.
    return optimisticMerge(
        `${REPORT}${reportID}`,
        {avatarUrl: file ? (file.uri ?? '') : null},
        {pendingFields: ['avatar'], error: file ? 'profilePage.avatarUploadFailureMessage' : REFUSED},
    );
}

export function updatePolicyRoomAvatar(reportID: string, file?: CommentAttachment) {
    const reportAction = buildOptimisticRoomAvatarUpdatedReportAction(file?.uri ?? '');
    // The file is kept under its URI before the request is written, and finallyData clears that
    // same key once the request is over. Without a URI nothing is kept, so the list to clear stays
    // empty. Both conditions have to stay alike, or a kept file would never be cleared.
    if (file?.uri) {
        keepFile(file.uri, file);
    }
    void write(
        WRITE_COMMANDS.UPDATE_ROOM_AVATAR,
        {reportID, file, reportActionID: reportAction.reportActionID},
        joinUpdates(
            buildUpdateReportAvatarLodexData(reportID, file),
            optimisticMerge(`${REPORT}${reportID}`, lastMessageOf(reportAction)),
            tellInReport(reportID, reportAction),
            {finallyData: file?.uri ? [setUpdate(getKeptFileKey(file.uri), null)] : []},
        ),
    );
}

/** Sets the description from markdown. The current one is given as it is stored, in HTML. */
export function updateDescription(reportID: string, currentDescription: string, newMarkdown: string) {
    // The stored HTML is turned back into markdown, because only then can the two be compared.
    // Comparing HTML with markdown would report a change for nearly every formatted text.
    if (Parser.htmlToMarkdown(currentDescription) === newMarkdown) {
        return;
    }
    // The parsed text is used three times: in the entry, in the request and in the store. All
    // three therefore hold the same description.
    const description = getParsedComment(newMarkdown, {reportID});
    const reportAction = buildOptimisticRoomDescriptionUpdatedReportAction(description);
    void write(
        WRITE_COMMANDS.UPDATE_ROOM_DESCRIPTION,
        {reportID, description, reportActionID: reportAction.reportActionID},
        joinUpdates(
            optimisticMerge(
                `${REPORT}${reportID}`,
                {description, ...lastMessageOf(reportAction)},
                {pendingFields: ['description'], error: REFUSED},
            ),
            tellInReport(reportID, reportAction),
        ),
    );
}

export function updateRoomVisibility(reportID: string, previousVisibility: RoomVisibility | undefined, visibility: RoomVisibility) {
    // Choosing the present visibility again sends nothing. An undefined previous one counts as
    // different.
    if (visibility !== previousVisibility) {
        const updates = optimisticMerge(`${REPORT}${reportID}`, {visibility}, {pendingFields: ['visibility'], error: REFUSED});
        void write(WRITE_COMMANDS.UPDATE_ROOM_VISIBILITY, {reportID, visibility}, updates);
    }
}

/** Sets who may post. */
export function updateWriteCapability({reportID, writeCapability: previous}: Report, writeCapability: WriteCapability) {
    // The previous capability is read from the given report, so a caller with an outdated report
    // may send a needless request or skip a needed one.
    if (writeCapability !== previous) {
        const updates = optimisticMerge(`${REPORT}${reportID}`, {writeCapability}, {pendingFields: ['writeCapability'], error: REFUSED});
        void write(WRITE_COMMANDS.UPDATE_REPORT_WRITE_CAPABILITY, {reportID, writeCapability}, updates);
    }
}

/** Sets what the user wants to hear of a report. For a thread the message above it shows the same. */
export function updateNotificationPreference(
    reportID: string,
    previousPreference: NotificationPreference | undefined,
    notificationPreference: NotificationPreference,
    parentReportID?: string,
    parentReportActionID?: string,
) {
    if (notificationPreference === previousPreference) {
        return;
    }
    // The preference is stored per participant, so only the entry of the current user is merged
    // and the other participants keep theirs.
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    // A pinned thread would stay in the inbox of whoever leaves it
    const isUnpinned = notificationPreference === HIDDEN && !!getReport(reportID)?.isPinned;
    // Builds the same list for the change and for its undoing. Hiding a pinned report gives
    // isPinned false; if that fails, the call with the earlier preference, say 'always', gives
    // isPinned true again. A report that was not pinned gets no isPinned at all. The message above
    // is touched only when both parent IDs are known.
    const changes = (preference: NotificationPreference | null) => [
        mergeUpdate(`${REPORT}${reportID}`, {
            participants: {[accountID]: {notificationPreference: preference}},
            ...(isUnpinned && {isPinned: preference !== HIDDEN}),
        }),
        ...(parentReportID && parentReportActionID
            ? [
                  mergeUpdate(`${REPORT_ACTIONS}${parentReportID}`, {
                      [parentReportActionID]: {childReportNotificationPreference: preference},
                  }),
              ]
            : []),
    ];
    // If there was no earlier preference, failure merges null, which takes the new one out again
    // instead of leaving it in place.
    void write(
        WRITE_COMMANDS.UPDATE_REPORT_NOTIFICATION_PREFERENCE,
        {reportID, notificationPreference},
        {optimisticData: changes(notificationPreference), failureData: changes(previousPreference ?? null)},
    );
}

/** Follows the thread of a message, or stops following it. One that nobody has opened begins with this. */
export function toggleSubscribeToChildReport(
    childReportID: string | undefined,
    parentReportAction: ReportAction,
    parentReportID: string | undefined,
    previousPreference: NotificationPreference | undefined,
) {
    // The ID given by the caller may be missing, so it is replaced below by that of the new
    // thread. The thread is opened before its preference is changed, so that the request for the
    // preference follows the one that makes the thread known.
    let threadID = childReportID;
    if (threadID) {
        openReport(threadID);
    } else {
        // The new thread starts with ALWAYS, which is also what the line below chooses when there
        // is no previous preference.
        const thread = buildThread(parentReportAction, getReport(parentReportID), ALWAYS);
        openThread(thread);
        threadID = thread.reportID;
    }
    // No preference or a hidden one turns into ALWAYS, and one that isn't hidden turns into
    // HIDDEN. Toggling twice from 'always' thus gives hidden, then 'always' again.
    const preference = !previousPreference || isHiddenForCurrentUser(previousPreference) ? ALWAYS : HIDDEN;
    updateNotificationPreference(threadID, previousPreference, preference, parentReportID, parentReportAction.reportActionID);
}

/** Creates a room in a workspace, and shows it. */
export function addPolicyReport(policyReport: Report) {
    // The report must already carry its reportID, because the store keys, the request and the
    // navigation below all use it.
    const {reportID, policyID, reportName, visibility, writeCapability, description} = policyReport;
    const createdAction = buildOptimisticCreatedReportAction(CONST.POLICY.OWNER_EMAIL_FAKE);
    const {reportActionID} = createdAction;
    // What ends with the request however it turns out: the form stops loading, the report is no
    // longer optimistic and its first entry no longer pending.
    const settled = [
        mergeUpdate(LODEXKEYS.FORMS.NEW_ROOM_FORM, {isLoading: false}),
        mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: false}),
        mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {pendingAction: null}}),
    ];
    // The room and its first entry are set, not merged, so nothing stored earlier under this ID
    // shines through. On success the pending mark goes; on failure the room stays in the store
    // with an error on it.
    void write(
        WRITE_COMMANDS.ADD_WORKSPACE_ROOM,
        {policyID, reportName, visibility, reportID, createdReportActionID: reportActionID, writeCapability, description},
        {
            optimisticData: [
                setUpdate(`${REPORT}${reportID}`, {pendingFields: {addWorkspaceRoom: 'add'}, ...policyReport}),
                setUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: createdAction}),
                mergeUpdate(LODEXKEYS.FORMS.NEW_ROOM_FORM, {isLoading: true}),
                mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: true}),
            ],
            successData: [mergeUpdate(`${REPORT}${reportID}`, {pendingFields: {addWorkspaceRoom: null}}), ...settled],
            failureData: [
                asFallback(
                    mergeUpdate(`${REPORT}${reportID}`, {
                        errorFields: {addWorkspaceRoom: errorWithTranslationKey('report.genericCreateReportFailureMessage')},
                    }),
                ),
                ...settled,
            ],
        },
    );
    // The write isn't awaited, so the user gets to the room without waiting for the answer.
    Navigation.dismissModalWithReport({reportID});
}

/**
 * Takes the present state, not the wanted one: passing true unpins the report. Request and store
 * both get the negated value.
 */
export function toggleReportPinned(reportID: string, isPinned: boolean) {
    const updates = optimisticMerge(`${REPORT}${reportID}`, {isPinned: !isPinned});
    void write(WRITE_COMMANDS.TOGGLE_PINNED_CHAT, {reportID, pinnedValue: !isPinned}, updates);
}
