/*
 * Works out what has to change in the store, and which IDs the request must carry, when a task is
 * given to somebody. It sends and stores nothing itself: the caller gets the updates and the
 * parameters. There are two independent steps, beginning the chat if it exists only here and
 * adding a note to it if the task stands elsewhere, and each adds its optimistic, success and
 * failure updates to the same lists. The store is read on the way, so the call has to come before
 * its updates are applied.
 */
import {mapValues} from 'es-toolkit';
import {mergeUpdate, setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {formatLastMessageText, getReportActionText, isCreatedAction} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticTaskCommentReportAction,
    getAllReportActions,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getDetailsOfAccount,
    getReport,
    getReportMetadata,
    isUnread,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import {buildOptimisticPersonalDetails, findNewAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {joinUpdates} from '@src/libs/server/API';
import type {AssigneeDetails} from './draft';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = LODEXKEYS.DARUZUZION;
const {ALWAYS} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** Tells an assignee of a task in the chat between the two, which begins with that if need be. */
export function getTaskAssigneeChatLodexData(
    {accountID: assigneeAccountID, login = ''}: AssigneeDetails,
    task: Report,
    title: string,
    chat: Report,
) {
    const chatID = chat.reportID;
    const actionsKey = `${REPORT_ACTIONS}${chatID}` as const;
    const updates = {optimisticData: [], successData: [], failureData: []} as Required<
        Pick<LodexData, 'optimisticData' | 'successData' | 'failureData'>
    >;
    // Each ID stays undefined when its step is skipped. For a chat that the service knows and that
    // is also the task's parent, only the chat's ID is sent.
    let createdActionID: string | undefined;
    let commentID: string | undefined;

    // A chat already marked as being added has its creation under way, so a second task must not
    // begin it again.
    if (getReportMetadata(chatID)?.isOptimisticReport && chat.pendingFields?.createChat !== 'add') {
        // A chat that was refused before has this entry already
        const known = Object.values(getAllReportActions(chatID)).find(isCreatedAction);
        // Reusing the known time and ID makes the merge below land on the same entry instead of
        // adding a second beginning. Without a known entry both are undefined.
        const created = buildOptimisticCreatedReportAction(getCurrentUserEmail(), known?.created, known?.reportActionID);
        createdActionID = created.reportActionID;
        // Hidden while the task was written, it is in the inbox from now on
        const participants = mapValues(chat.participants ?? {}, (participant) => ({...participant, notificationPreference: ALWAYS}));
        // The empty error fields also clear the error of an earlier refusal.
        updates.optimisticData.push(
            // Set, not merged, so that a page that opens in this turn doesn't ask the service for it
            setUpdate(`${REPORT}${chatID}`, {...chat, participants, pendingFields: {createChat: 'add'}, errorFields: {}}),
            mergeUpdate(`${REPORT_METADATA}${chatID}`, {isOptimisticReport: true}),
            mergeUpdate(actionsKey, {[createdActionID]: created}),
        );
        updates.successData.push(
            mergeUpdate(`${REPORT}${chatID}`, {pendingFields: {createChat: null}}),
            mergeUpdate(`${REPORT_METADATA}${chatID}`, {isOptimisticReport: false}),
            mergeUpdate(actionsKey, {[createdActionID]: {pendingAction: null}}),
        );
        // A new chat with Tomas that is the task's own destination is kept. If the task goes to
        // another room and this chat has no beginning yet, it is removed.
        if (known || chatID === task.parentReportID) {
            // A refused task stays there with its error, this one or an earlier one
            const errorFields = {createChat: errorWithTranslationKey('report.genericCreateReportFailureMessage')};
            // The metadata still calls the chat optimistic while the pending mark is cleared, so
            // the next task passes the check above and tries to create it again.
            updates.failureData.push(
                mergeUpdate(`${REPORT}${chatID}`, {pendingFields: {createChat: null}, errorFields}),
                mergeUpdate(actionsKey, {[createdActionID]: {pendingAction: null}}),
            );
        } else {
            updates.failureData.push(setUpdate(`${REPORT}${chatID}`, null), setUpdate(actionsKey, null));
        }
    }
    // When the task stands in this very chat, its own entry there tells the assignee already.
    if (chatID !== task.parentReportID) {
        const {displayName} = getDetailsOfAccount(assigneeAccountID) ?? {};
        // Gives "assigned to Priya Raman", for example. An empty display name falls back to the
        // login as well, hence the "or" operator.
        const text = `assigned to ${displayName || login}`;
        const {reportAction} = buildOptimisticTaskCommentReportAction(task.reportID, title, assigneeAccountID, text, task.parentReportID);
        const time = DateUtils.getDBTimeWithSkew();
        commentID = reportAction.reportActionID;
        // The unread check looks at the stored chat, before this note is in it. If something there
        // is unread, the read time is left alone, so that the note does not mark it as read.
        updates.optimisticData.push(
            mergeUpdate(actionsKey, {[commentID]: reportAction}),
            mergeUpdate(`${REPORT}${chatID}`, {
                lastVisibleActionCreated: time,
                // Nobody looks into this chat to assign a task
                ...(!isUnread(getReport(chatID)) && {lastReadTime: time}),
                lastMessageText: formatLastMessageText(getReportActionText(reportAction)),
                lastActorAccountID: getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID,
            }),
        );
        // On success the entry stays and only loses its optimistic marks; on failure it is taken
        // out again.
        updates.successData.push(mergeUpdate(actionsKey, {[commentID]: {isOptimisticAction: null, pendingAction: null}}));
        updates.failureData.push(mergeUpdate(actionsKey, {[commentID]: null}));
    }
    // An assignee who is not known here yet gets provisional details under the given account ID.
    const {newAccountIDs, newLogins} = findNewAccounts([login], [assigneeAccountID]);
    const isNewcomer = newAccountIDs.length > 0;
    if (isNewcomer) {
        // The service has sent the real account
        const participants = {[assigneeAccountID]: null};
        // That ID is taken out of both the chat and the task, since each lists the assignee under
        // it.
        updates.successData.push(...[chatID, task.reportID].map((reportID) => mergeUpdate(`${REPORT}${reportID}`, {participants})));
    }
    // For a known assignee there are no details to add, so an empty set is joined.
    return {
        updates: joinUpdates(updates, isNewcomer ? buildOptimisticPersonalDetails(newLogins, newAccountIDs) : {}),
        parameters: {
            assigneeChatReportID: chatID,
            assigneeChatReportActionID: commentID,
            assigneeChatCreatedReportActionID: createdActionID,
        },
    };
}
