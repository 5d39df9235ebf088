/*
 * Turns system entries into sentences, as HTML fragments with a plain text beside them. Small
 * helpers build the muted wrapper, the mentions and the fragments. Membership changes are first
 * split into typed pieces and then rendered to HTML, while a few other entries have a function
 * that returns one string. The general function tries the known types in turn and falls back to
 * the message stored in the entry. Escaping happens once, at the point where plain text enters
 * HTML, so each helper depends on being given the right kind of string.
 */
import {escapeContent, escapeText} from '@commonkit/escapeText';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {environmentURL} from '@src/libs/platform/Environment';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {formatMessageElementList, translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import {personalDetailsForLogin, resolveDisplayNameOrFallback} from '@src/libs/people/PersonalDetailsUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getDetailsOfAccount, getReport} from '@src/libs/reports/ReportUtils/store';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';
import {getPolicyChangeLogEmployeeLeftMessage, getWorkspaceDescriptionUpdatedMessage} from './changeLog';
import {getReportActionMessageText} from './messages';
import {getMessageOfOldDeckReportAction, isOldDeckReportAction} from './oldDeckMessages';
import {getTravelUpdateMessage} from './travelMessages';
import {getOriginalMessage, isActionOfType, isInviteOrRemovedAction, isLeavePolicyAction} from './types';
import type {MaybeAction} from './types';

/*
 * Sentences about what happened, made in the reader's language from what an entry carries. Other people write names, reasons and values:
 * each is escaped where it enters markup.
 */

const {TYPE} = CONST.REPORT.ACTIONS;
const {ROOM_CHANGE_LOG, POLICY_CHANGE_LOG} = TYPE;

/**
 * Takes HTML, not text: whatever is passed in must be escaped already.
 */
const muted = (html: string) => `<muted-text>${html}</muted-text>`;
/**
 * A trailing slash is cut, because the paths appended below bring their own.
 */
const ownAddress = environmentURL.replace(/\/$/, '');

/**
 * Returns the name as plain text, and the translated word for hidden if the account is not in the
 * store. Whoever puts it into HTML has to escape it.
 */
const getName = (accountID: number) => {
    const details = getDetailsOfAccount(accountID);
    return details ? resolveDisplayNameOrFallback(details) : translateLocal('common.hidden');
};
const mention = (accountID: number) => `<mention-user accountID=${accountID}>@${escapeContent(getName(accountID))}</mention-user>`;
/**
 * Without a text, or with undefined, the plain text is derived from the HTML. Callers that have a
 * better text pass it.
 */
const buildFragment = (html: string, text = Parser.htmlToText(html)): ReportActionMessage => ({type: 'COMMENT', html, text});
/**
 * For plain text: it is escaped for the HTML, while the text field keeps it as it came.
 */
const mutedText = (text: string) => buildFragment(muted(escapeContent(text)), text);

/**
 * Rooms and workspaces log the same event under different types, so both have to be checked here
 * and for leaving.
 */
const isInvite = (action: MaybeAction) => isActionOfType(action, ROOM_CHANGE_LOG.INVITE_TO_ROOM, POLICY_CHANGE_LOG.INVITE_TO_ROOM);
const isLeaveRoom = (action: MaybeAction) => isActionOfType(action, ROOM_CHANGE_LOG.LEAVE_ROOM, POLICY_CHANGE_LOG.LEAVE_ROOM);

/** @public */
export function isMemberChangeAction(action: MaybeAction): boolean {
    return isInviteOrRemovedAction(action) || isLeaveRoom(action) || isLeavePolicyAction(action);
}

/**
 * The content of each kind is plain text. Escaping is left to whoever renders the pieces.
 */
export type MemberChangeElement =
    | {kind: 'text'; content: string}
    | {kind: 'userMention'; content: string; accountID: number}
    | {kind: 'roomReference'; content: string; roomName: string; roomID: string};

export type GetReportName = (report: Report | undefined) => string;

/** Hold the places of people and room in a sentence, which each language orders in its own way. */
const [MEMBERS_MARK, ROOM_MARK] = ['\uE000', '\uE001'];
/**
 * The group in the pattern makes split keep the marks as parts of their own. Without it their
 * places would be lost.
 */
const MARKS = /([\uE000\uE001])/;

/** Who was invited to a room or left it, in pieces. */
export function getMemberChangeMessageElements(action: MaybeAction, getReportName: GetReportName): MemberChangeElement[] {
    // Anything but a membership change has no pieces.
    if (!action || !isMemberChangeAction(action)) {
        return [];
    }
    // Leaving names neither people nor a room, so one text piece is enough. The choice between
    // chat and workspace is made here because the first check lets just these two through.
    if (!isInviteOrRemovedAction(action)) {
        const content = isLeaveRoom(action)
            ? translateLocal('report.actions.type.leftTheChat')
            : getPolicyChangeLogEmployeeLeftMessage(action);
        return [{kind: 'text', content}];
    }
    const payload = getOriginalMessage(action);
    const accountIDs = payload?.targetAccountIDs ?? [];
    const mentions = accountIDs.map((accountID) => ({kind: 'userMention' as const, content: `@${getName(accountID)}`, accountID}));
    const roomID = payload?.reportID ? String(payload.reportID) : '';
    // The current name of the report wins over the one stored in the entry. Without a report ID
    // the name stays empty even if the payload has one, since a reference needs an ID.
    const roomName = (roomID && (getReportName(getReport(roomID)) || payload?.roomName)) || '';
    // The sentence is translated with marks instead of names, so names cannot be mistaken for
    // parts of the sentence. With no room name the room is an empty string, and no room piece
    // appears.
    const sentence = translateLocal(isInvite(action) ? 'workspace.invite.invited' : 'workspace.invite.removed', {
        members: MEMBERS_MARK,
        room: roomName && ROOM_MARK,
    });
    // For "invited", the people, "to" and the room, split gives five parts, the last of them empty
    // because the sentence ends with the room mark. Empty parts are dropped, and the people mark
    // expands to several pieces with their separators.
    return sentence.split(MARKS).flatMap((part): MemberChangeElement[] => {
        if (part === MEMBERS_MARK) {
            return formatMessageElementList(mentions);
        }
        if (part === ROOM_MARK) {
            return [{kind: 'roomReference', content: roomName, roomName, roomID}];
        }
        return part ? [{kind: 'text', content: part}] : [];
    });
}

export function getMemberChangeMessageFragment(action: ReportAction, getReportName: GetReportName): ReportActionMessage {
    const html = getMemberChangeMessageElements(action, getReportName)
        .map((element) => {
            // Each piece is escaped on its own, before tags are put around it. Escaping the joined
            // string would destroy the tags.
            const content = escapeContent(element.content);
            if (element.kind === 'userMention') {
                return `<mention-user accountID=${element.accountID}>${content}</mention-user>`;
            }
            return element.kind === 'roomReference'
                ? `<a href="${ownAddress}/r/${escapeText(element.roomID)}" target="_blank">${content}</a>`
                : content;
        })
        .join('');
    // The plain text comes from the entry's own message, not from the pieces, so it may differ in
    // wording and language from the HTML.
    return buildFragment(muted(html), getReportActionMessageText(action));
}

/** "invited 3 members" */
export function getRoomChangeLogMessage(action: MaybeAction): string {
    if (!isInviteOrRemovedAction(action)) {
        return '';
    }
    // A missing list counts as 0 members.
    const count = getOriginalMessage(action)?.targetAccountIDs?.length ?? 0;
    return translateLocal(isInvite(action) ? 'workspace.invite.invitedMembers' : 'workspace.invite.removedMembers', {count});
}

export function getJoinRequestMessage(action: ReportAction<'ACTIONABLEJOINREQUEST'>): string {
    const {policyID, email = ''} = getOriginalMessage(action) ?? {};
    const details = personalDetailsForLogin(email);
    const login = formatPhoneNumber(details?.login ?? email);
    // With a first name the person appears as display name and login in brackets, otherwise as the
    // login alone. For an unknown person the login is the address from the payload.
    const user = details?.firstName ? `${details.displayName ?? ''} (${login})` : login;
    return translateLocal('workspace.inviteMessage.joinRequest', {user, workspaceName: getPolicy(policyID)?.name ?? ''});
}

/** Tells who was mentioned and won't read it, since they are not in the room. */
export function getActionableMentionWhisperMessage(action: ReportAction<'ACTIONABLEMENTIONWHISPER'> | undefined): string {
    const accountIDs = getOriginalMessage(action)?.inviteeAccountIDs ?? [];
    if (!action) {
        return '';
    }
    const names = accountIDs.map(mention);
    // Three names give "A, B and C", two give "A and B", one stands alone, and an empty list gives
    // an empty string. The names are finished mention tags, so they must not be escaped again.
    const list = names.length > 1 ? `${names.slice(0, -1).join(', ')} ${translateLocal('common.and')} ${names.at(-1)}` : names.join('');
    return translateLocal('actionableMentionWhisperOptions.notInRoom', {names: list, people: names.length});
}

export function getIntegrationSyncFailedMessage(
    action: ReportAction<'INTEGRATIONSYNCFAILED'>,
    policyID: string | undefined,
    shouldLinkToOldDeck = false,
): string {
    const {label = '', errorMessage = ''} = getOriginalMessage(action) ?? {};
    // The parameter is JSON and has to be encoded: for policy X it becomes
    // %7B%22policyID%22%3A%20%22X%22%7D. A missing ID is sent as an empty string.
    const oldDeckParameter = encodeURIComponent(`{"policyID": "${policyID ?? ''}"}`);
    return translateLocal('report.actions.type.integrationSyncFailed', {
        label,
        errorMessage,
        workspaceAccountingLink: shouldLinkToOldDeck
            ? `${CONFIG.TALLIVO.TALLIVO_URL.replace(/\/$/, '')}/policy?param=${oldDeckParameter}#connections`
            : `${ownAddress}/${ROUTES.POLICY_ACCOUNTING.getRoute(policyID ?? '')}`,
    });
}

export function getChangedApproverActionMessage(action: ReportAction): string {
    const payload = isActionOfType(action, TYPE.TAKE_CONTROL, TYPE.REROUTE) ? getOriginalMessage(action) : undefined;
    // The first mentioned account is taken as the new approver. For other types, or without
    // mentions, the actor is used, and without an actor the result is empty.
    const managerID = payload?.mentionedAccountIDs?.[0] ?? action.actorAccountID;
    return managerID ? translateLocal('iou.changeApprover.changedApproverMessage', {managerID}) : '';
}

/** What an entry says, piece by piece, as comment HTML and as plain text. */
export function getReportActionMessageFragments(action: ReportAction): ReportActionMessage[] {
    // Comes first, so the types recognised there never reach the checks below. Their text is
    // already escaped and goes into the muted wrapper as it is.
    if (isOldDeckReportAction(action)) {
        const text = getMessageOfOldDeckReportAction(action);
        const isMarkdown = isActionOfType(action, TYPE.SELECTED_FOR_RANDOM_AUDIT);
        // The audit sentence is Markdown: its HTML comes from the parser, and the Markdown itself
        // is kept as the plain text. For the others undefined lets the text be derived from the
        // HTML.
        return [buildFragment(muted(isMarkdown ? Parser.replace(text) : text), isMarkdown ? text : undefined)];
    }
    if (isActionOfType(action, ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION)) {
        const {description} = getOriginalMessage(action) ?? {};
        return [
            buildFragment(
                muted(
                    description
                        ? `${translateLocal('roomChangeLog.updateRoomDescription')} ${description}`
                        : translateLocal('roomChangeLog.clearRoomDescription'),
                ),
            ),
        ];
    }
    if (isActionOfType(action, ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR)) {
        // An empty address counts as a removed picture, just like a missing one.
        const hasAvatar = !!getOriginalMessage(action)?.avatarURL;
        return [buildFragment(muted(translateLocal(hasAvatar ? 'roomChangeLog.changedRoomAvatar' : 'roomChangeLog.removedRoomAvatar')))];
    }
    if (isActionOfType(action, TYPE.RETRACTED)) {
        return [buildFragment(muted(translateLocal('iou.retracted')))];
    }
    if (isActionOfType(action, TYPE.REOPENED)) {
        return [buildFragment(muted(translateLocal('iou.reopened')))];
    }
    // From here on the sentences come as plain text, which is why mutedText escapes them, unlike
    // the fixed translations above.
    if (isActionOfType(action, POLICY_CHANGE_LOG.UPDATE_DESCRIPTION)) {
        return [mutedText(getWorkspaceDescriptionUpdatedMessage(action))];
    }
    if (isActionOfType(action, TYPE.REIMBURSED)) {
        return [mutedText(getReportActionMessageText(action))];
    }
    if (isActionOfType(action, TYPE.TRAVEL_UPDATE)) {
        return [mutedText(getTravelUpdateMessage(action))];
    }
    if (isActionOfType(action, TYPE.VALETOR_CATEGORY_OPTIONS)) {
        // The message is used as HTML without the muted wrapper, and its plain text is derived
        // from it.
        return [buildFragment(getReportActionMessageText(action))];
    }
    // An earlier message, where there is one, takes precedence over the current one. Either may be
    // a single object or a list, so a single one is wrapped, and empty entries are dropped.
    const message = action.previousMessage ?? action.message ?? [];
    return (Array.isArray(message) ? message : [message]).filter(Boolean);
}
