/*
 * Chooses the avatars that stand for a report, as an ordered list of icon records. getIcons tests
 * the kinds of report in a fixed order, and the first match decides which people and workspaces
 * are drawn. Workspace records are shared through a map that outlives the calls, so repeated calls
 * can return the same object, while records of people are built anew each time. The two predicates
 * at the end settle the layout: whether the second picture sits in the corner, and whether an
 * invoice pair swaps sides.
 */
import CONST from '@src/constants/CONST';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {
    isArchivedNonExpenseReport,
    isChatRoom,
    isChatThread,
    isExpenseReport,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isIOUReport,
    isPolicyExpenseChat,
    isTaskReport,
    isThread,
    isWorkspaceThread,
} from '../kinds';
import {getDisplayNameForParticipant, getParticipantsAccountIDsForDisplay} from './participants';
import {getPolicyName} from './policyName';
import {isExpenseRequest, isWorkspaceTaskReport} from '../predicates';
import {getCurrentUserAccountID, getParentReportAction, getPersonalDetailsList, getReport} from '../store';

/** What an avatar is drawn from. Without a picture it shows the first letter of the name. */
export interface Icon {
    source: string;
    type: typeof CONST.ICON_TYPE_AVATAR | typeof CONST.ICON_TYPE_WORKSPACE;
    name: string;
    id: string | number;
}

/**
 * Keyed by policy ID, or by workspace name where a report has none. Entries are replaced but not
 * removed, so it grows with the number of workspaces seen.
 */
const workspaceIcons = new Map<string, Icon>();

/** The same record as long as name and picture stay. */
export function getWorkspaceIcon(report: Report | null | undefined, policy?: Policy): Icon {
    const name = getPolicyName({report, policy});
    const key = report?.policyID ?? name;
    // A policy record that is found decides alone, even without an avatarURL; the report's own
    // policyAvatar counts only when there is no record.
    const record = policy ?? getPolicy(report?.policyID);
    const avatar = record ? record.avatarURL : report?.policyAvatar;
    const source = avatar ?? '';
    const known = workspaceIcons.get(key);
    // A missing avatar means "not known" and keeps the cached picture: after 'a.png' was stored, a
    // call with the same name and no avatar still gets the 'a.png' record. An empty string is a
    // real value and replaces it, as does a new name.
    if (known?.name === name && (known.source === source || avatar === undefined || avatar === null)) {
        return known;
    }
    const icon: Icon = {source, type: CONST.ICON_TYPE_WORKSPACE, name, id: key};
    workspaceIcons.set(key, icon);
    return icon;
}

function getPersonIcon(accountID: number | null | undefined, personalDetails: PersonalDetailsList): Icon {
    const details = accountID ? personalDetails[accountID] : undefined;
    return {
        source: details?.avatarThumbnail || details?.avatar || '',
        type: CONST.ICON_TYPE_AVATAR,
        name: getDisplayNameForParticipant({accountID, personalDetailsData: personalDetails}),
        id: accountID ?? CONST.DEFAULT_NUMBER_ID,
    };
}

/** The pictures of a report: whoever it is with first, the workspace that it belongs to second. */
export function getIcons(
    report: Report | null | undefined,
    personalDetails: PersonalDetailsList = getPersonalDetailsList(),
    policy?: Policy,
    invoiceReceiverPolicy?: Policy,
): Icon[] {
    if (!report) {
        return [];
    }
    const person = (accountID: number | null | undefined) => getPersonIcon(accountID, personalDetails);
    // Threads and tasks show whoever wrote the parent entry, or the report's owner when that entry
    // or its actor is absent.
    if (isChatThread(report) || isTaskReport(report)) {
        const actor = person(getParentReportAction(report)?.actorAccountID ?? report.ownerAccountID);
        return isWorkspaceThread(report) || isExpenseRequest(report) || isWorkspaceTaskReport(report)
            ? [actor, getWorkspaceIcon(report, policy)]
            : [actor];
    }
    if (isInvoiceRoom(report) || isInvoiceReport(report)) {
        // An invoice report takes its receiver from the chat that it belongs to. If that chat is
        // not in the store, the receiver's icon is still built, with an empty source and the
        // default ID, so the pair keeps two entries.
        const room = isInvoiceRoom(report) ? report : getReport(report.chatReportID);
        const receiver = room?.invoiceReceiver;
        // The sending side seldom belongs to the paying workspace, and knows it only by the room's name.
        const receiverIcon =
            receiver?.type === 'policy'
                ? getWorkspaceIcon({reportID: '', policyID: receiver.policyID, policyName: room?.reportName}, invoiceReceiverPolicy)
                : person(receiver?.accountID);
        return [getWorkspaceIcon(report, policy), receiverIcon];
    }
    if (isPolicyExpenseChat(report)) {
        const workspace = getWorkspaceIcon(report, policy);
        return report.isOwnPolicyExpenseChat ? [workspace, person(report.ownerAccountID)] : [person(report.ownerAccountID), workspace];
    }
    if (isExpenseReport(report)) {
        return [getWorkspaceIcon(report, policy), person(report.ownerAccountID)];
    }
    if (isIOUReport(report)) {
        return [person(report.managerID), person(report.ownerAccountID)];
    }
    // A group chat without a picture falls through to its participants, whereas a chat room
    // without one gets an empty source here.
    if (isChatRoom(report) || (isGroupChat(report) && report.avatarUrl)) {
        return [{source: report.avatarUrl ?? '', type: CONST.ICON_TYPE_AVATAR, name: report.reportName ?? '', id: report.reportID}];
    }
    // The user is left out of the participants and comes back only when nobody else remains, so
    // this list is not empty.
    const accountIDs = getParticipantsAccountIDsForDisplay(report, false, false, true);
    return (accountIDs.length > 0 ? accountIDs : [getCurrentUserAccountID()]).map(person);
}

/** Whether the workspace's picture sits small in the corner of the first one, rather than beside it. */
export function shouldReportShowSubscript(report: Report | null | undefined, isReportArchived = false): boolean {
    // Archiving takes the small picture away, except from workspace threads.
    if (isArchivedNonExpenseReport(report, isReportArchived) && !isWorkspaceThread(report)) {
        return false;
    }
    return (
        (isPolicyExpenseChat(report) && !isThread(report) && !isTaskReport(report)) ||
        isExpenseRequest(report) ||
        isExpenseReport(report) ||
        isWorkspaceTaskReport(report) ||
        isWorkspaceThread(report) ||
        isInvoiceRoom(report) ||
        isInvoiceReport(report)
    );
}

/** In an invoice room the other side comes first, so those who send the invoices see the receiver before their own workspace. */
export function shouldReverseInvoiceAvatars(report: Report | undefined): boolean {
    return isInvoiceRoom(report) && isPolicyAdmin(getPolicy(report?.policyID));
}
