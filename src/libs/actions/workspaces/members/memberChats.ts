/*
 * Builds the store updates that give invited members their expense chats, without sending or
 * storing anything itself. For each login it either reopens the chat that the account already has
 * in the workspace or makes up a new one, and adds the updates to shared lists for the optimistic,
 * successful and failed case. The lists and reportCreationData belong to one and the same request,
 * because the later updates refer to report and action IDs that are chosen here.
 */
import {mergeUpdate, setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {optimisticMerge} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {
    buildOptimisticChatReport,
    buildOptimisticCreatedReportAction,
    getAllReportActions,
    getCurrentUserAccountID,
    getPolicyExpenseChat,
} from '@src/libs/reports/ReportUtils';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {NotificationPreference} from '@src/types/lodex/reports/Report';
import {isMadeUpAccount} from './rooms';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {NOTIFICATION_PREFERENCE, CHAT_TYPE, STATE_NUM, STATUS_NUM} = CONST.REPORT;

/**
 * The lists are flat, with the updates of one member after those of another; only
 * reportCreationData can be looked up by member. It has a reportActionID just for new chats, since
 * reopening one creates no first message.
 */
interface MemberChats {
    lodexOptimisticData: LodexUpdate[];
    lodexSuccessData: LodexUpdate[];
    lodexFailureData: LodexUpdate[];
    /** By login. */
    reportCreationData: Record<string, {reportID: string; reportActionID?: string}>;
}

/** The chats in which members file their expenses. Somebody who comes back gets the old one again. */
export function createPolicyExpenseChats(
    policyID: string,
    invitedEmailsToAccountIDs: Readonly<Record<string, number>>,
    hasOutstandingChildRequest = false,
    notificationPreference: NotificationPreference = NOTIFICATION_PREFERENCE.HIDDEN,
): MemberChats {
    const chats: MemberChats = {lodexOptimisticData: [], lodexSuccessData: [], lodexFailureData: [], reportCreationData: {}};
    for (const [email, invitedAccountID] of Object.entries(invitedEmailsToAccountIDs)) {
        const accountID = Number(invitedAccountID);
        // reportCreationData is keyed by this form, not by the email as passed in, so a phone
        // number has to be looked up with its SMS domain.
        const login = addSMSDomainIfPhoneNumber(email);
        const oldChat = getPolicyExpenseChat(accountID, policyID);
        if (oldChat) {
            const {reportID} = oldChat;
            // The reports under the chat are found through its preview actions, because they have
            // to come out of the archive along with it.
            const previews = Object.values(getAllReportActions(reportID)).flatMap((action) =>
                action?.actionName === CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW && action.childReportID ? [action.childReportID] : [],
            );
            chats.reportCreationData[login] = {reportID};
            const reopened = [
                optimisticMerge(`${REPORT}${reportID}`, {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN}),
                optimisticMerge(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {private_isArchived: false}),
                ...previews.map((id) => optimisticMerge(`${REPORT_NAME_VALUE_PAIRS}${id}`, {private_isArchived: null})),
            ];
            // A reopened chat adds nothing to the success list: unlike a new one, it has no
            // pending createChat field to settle.
            chats.lodexOptimisticData.push(...reopened.flatMap((lists) => lists.optimisticData));
            chats.lodexFailureData.push(...reopened.flatMap((lists) => lists.failureData));
            continue;
        }
        const ownID = getCurrentUserAccountID();
        // If the user's own account isn't known, the member stands alone, so that no empty ID gets
        // among the participants.
        const chat = buildOptimisticChatReport({
            participantList: ownID ? [ownID, accountID] : [accountID],
            chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT,
            policyID,
            ownerAccountID: accountID,
            notificationPreference,
        });
        const {reportID} = chat;
        const created = buildOptimisticCreatedReportAction(login);
        // Replaces the member's entry from the builder: whatever preference was passed in, the one
        // whose chat it is gets ALWAYS.
        const participants = {...chat.participants, [accountID]: {notificationPreference: NOTIFICATION_PREFERENCE.ALWAYS}};
        chats.reportCreationData[login] = {reportID, reportActionID: created.reportActionID};
        chats.lodexOptimisticData.push(
            setUpdate(`${REPORT}${reportID}`, {...chat, participants, pendingFields: {createChat: 'add'}, hasOutstandingChildRequest}),
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {
                isOptimisticReport: true,
                pendingChatMembers: [{accountID: String(accountID), pendingAction: 'add'}],
            }),
            setUpdate(`${REPORT_ACTIONS}${reportID}`, {[created.reportActionID]: created}),
        );
        // Settles what the optimistic update left pending. A made-up account is taken out of the
        // participants, while for a real one the empty object merges in without changing its
        // preference.
        chats.lodexSuccessData.push(
            mergeUpdate(`${REPORT}${reportID}`, {
                pendingFields: {createChat: null},
                errorFields: {createChat: null},
                participants: {[accountID]: isMadeUpAccount(accountID) ? null : {}},
            }),
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: false, pendingChatMembers: null}),
            mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[created.reportActionID]: {pendingAction: null}}),
        );
        // The chat isn't removed on failure. It keeps its pending createChat field and gets an
        // error beside it.
        chats.lodexFailureData.push(
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {isLoadingInitialReportActions: false}),
            mergeUpdate(`${REPORT}${reportID}`, {
                errorFields: {createChat: errorWithTranslationKey('report.genericCreateReportFailureMessage')},
            }),
        );
    }
    return chats;
}
