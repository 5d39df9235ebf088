import {escapeContent, escapeText} from '@commonkit/escapeText';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {environmentURL} from '@src/libs/platform/Environment';
import {formatMessageElementList, translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import {personalDetailsForLogin, resolveDisplayNameOrFallback} from '@src/libs/people/PersonalDetailsUtils';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import {getCurrentUserAccountID, getDetailsOfAccount, getReport} from '@src/libs/reports/ReportUtils/store';
import type {Card} from '@src/types/lodex/Card';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import type {ReportActionMessage} from '@src/types/lodex/ReportActionMessage';
import {httpsOnly} from './httpsOnly';
import {getReportActionMessageText} from './messages';
import {getMessageOfOldDeckReportAction, isOldDeckReportAction} from './oldDeckMessages';
import {getOriginalMessage, isActionOfType, isInviteOrRemovedAction} from './types';
import type {MaybeAction} from './types';

/*
 * Sentences about what happened, made in the reader's language from what an entry carries. Other people write names, reasons and values:
 * each is escaped where it enters markup.
 */

const {TYPE} = CONST.REPORT.ACTIONS;
const {ROOM_CHANGE_LOG, POLICY_CHANGE_LOG} = TYPE;
const CARD_STATES_WITHOUT_PAGE = new Set([5, 6, 7]);
const ISSUED_CARD_STATE = 2;

const muted = (html: string) => `<muted-text>${html}</muted-text>`;
const ownAddress = environmentURL.replace(/\/$/, '');

const getName = (accountID: number) => {
    const details = getDetailsOfAccount(accountID);
    return details ? resolveDisplayNameOrFallback(details) : translateLocal('common.hidden');
};
const mention = (accountID: number) => `<mention-user accountID=${accountID}>@${escapeContent(getName(accountID))}</mention-user>`;
const buildFragment = (html: string, text = Parser.htmlToText(html)): ReportActionMessage => ({type: 'COMMENT', html, text});

const isInvite = (action: MaybeAction) => isActionOfType(action, ROOM_CHANGE_LOG.INVITE_TO_ROOM, POLICY_CHANGE_LOG.INVITE_TO_ROOM);
const isLeavePolicyAction = (action: MaybeAction) => isActionOfType(action, POLICY_CHANGE_LOG.LEAVE_POLICY);

export function isMemberChangeAction(action: MaybeAction): boolean {
    return isInviteOrRemovedAction(action) || isActionOfType(action, ROOM_CHANGE_LOG.LEAVE_ROOM) || isLeavePolicyAction(action);
}

export type MemberChangeElement =
    | {kind: 'text'; content: string}
    | {kind: 'userMention'; content: string; accountID: number}
    | {kind: 'roomReference'; content: string; roomName: string; roomID: string};

type GetReportName = (report: Report | undefined) => string;

/** Who was invited to a room or left it, in pieces. */
export function getMemberChangeMessageElements(action: MaybeAction, getReportName: GetReportName): MemberChangeElement[] {
    if (!action || !isMemberChangeAction(action)) {
        return [];
    }
    const payload = isInviteOrRemovedAction(action) ? getOriginalMessage(action) : undefined;
    const actorName = action.actorAccountID ? getName(action.actorAccountID) : '';
    const verb = isLeavePolicyAction(action)
        ? translateLocal('report.actions.type.leftWorkspace', {nameOrEmail: actorName})
        : translateLocal(isInvite(action) ? 'workspace.invite.invited' : 'workspace.invite.removed');
    const accountIDs = payload?.targetAccountIDs ?? [];
    const mentions = accountIDs.map((accountID) => ({kind: 'userMention' as const, content: `@${getName(accountID)}`, accountID}));
    const elements: MemberChangeElement[] = [{kind: 'text', content: `${verb} `}, ...formatMessageElementList(mentions)];
    const roomID = payload?.reportID ? String(payload.reportID) : '';
    const roomName = getReportName(getReport(roomID)) || payload?.roomName;
    if (roomName && roomID) {
        const preposition = translateLocal(isInvite(action) ? 'workspace.invite.to' : 'workspace.invite.from');
        elements.push({kind: 'text', content: ` ${preposition} `}, {kind: 'roomReference', content: roomName, roomName, roomID});
    }
    return elements;
}

export function getMemberChangeMessageFragment(action: ReportAction, getReportName: GetReportName): ReportActionMessage {
    const html = getMemberChangeMessageElements(action, getReportName)
        .map((element) => {
            const content = escapeContent(element.content);
            if (element.kind === 'userMention') {
                return `<mention-user accountID=${element.accountID}>${content}</mention-user>`;
            }
            return element.kind === 'roomReference'
                ? `<a href="${ownAddress}/r/${escapeText(element.roomID)}" target="_blank">${content}</a>`
                : content;
        })
        .join('');
    return buildFragment(muted(html), getReportActionMessageText(action));
}

/** "invited 3 members" */
export function getRoomChangeLogMessage(action: MaybeAction): string {
    if (!isInviteOrRemovedAction(action)) {
        return '';
    }
    const count = getOriginalMessage(action)?.targetAccountIDs?.length ?? 0;
    const verb = translateLocal(isInvite(action) ? 'workspace.invite.invited' : 'workspace.invite.removed');
    return `${verb} ${count} ${translateLocal(count === 1 ? 'common.member' : 'common.members').toLocaleLowerCase()}`;
}

export function getJoinRequestMessage(action: ReportAction<'ACTIONABLEJOINREQUEST'>): string {
    const {policyID, email = ''} = getOriginalMessage(action) ?? {};
    const details = personalDetailsForLogin(email);
    const login = details?.login ?? email;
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
    const list = names.length > 1 ? `${names.slice(0, -1).join(', ')} and ${names.at(-1)}` : names.join('');
    return `Heads up, ${list} ${accountIDs.length > 1 ? "aren't members" : "isn't a member"} of this room.`;
}

export interface ExportFragment {
    text: string;
    /** Empty when the text is no link. */
    url: string;
}

const plain = (text: string): ExportFragment => ({text, url: ''});

/** What was exported where, with links to what came of it there. */
export function getExportIntegrationActionFragments(action: ReportAction): ExportFragment[] {
    if (!isActionOfType(action, TYPE.EXPORTED_TO_INTEGRATION)) {
        throw new Error(`received wrong action type. actionName: ${action.actionName}`);
    }
    const payload = getOriginalMessage(action) ?? {};
    const {label = '', reimbursableUrls = [], nonReimbursableUrls = []} = payload;
    const fragments: ExportFragment[] = [];
    if (action.pendingAction === 'add') {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.pending', {label})));
    } else if (payload.markedManually) {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.manual', {label})));
    } else if (payload.automaticAction) {
        fragments.push(
            plain(translateLocal('report.actions.type.exportedToIntegration.automaticActionOne', {label})),
            plain(translateLocal('report.actions.type.exportedToIntegration.automaticActionTwo')),
        );
    } else {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.automatic', {label})));
    }
    const [reimbursable, ...furtherReimbursable] = reimbursableUrls;
    const [nonReimbursable] = nonReimbursableUrls;
    if (reimbursable || nonReimbursable) {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.automaticActionThree')));
    }
    if (reimbursable && furtherReimbursable.length === 0) {
        const text = translateLocal('report.actions.type.exportedToIntegration.reimburseableLink');
        fragments.push({text: nonReimbursable ? text : `${text}.`, url: httpsOnly(reimbursable)});
        if (nonReimbursable) {
            fragments.push(plain(translateLocal('common.and')));
        }
    }
    if (nonReimbursable) {
        fragments.push({
            text: translateLocal('report.actions.type.exportedToIntegration.nonReimbursableLink'),
            url: nonReimbursableUrls.length === 1 ? httpsOnly(nonReimbursable) : '',
        });
    }
    return fragments;
}

export function getIntegrationSyncFailedMessage(
    action: ReportAction<'INTEGRATIONSYNCFAILED'>,
    policyID: string | undefined,
    shouldLinkToOldDeck = false,
): string {
    const {label = '', errorMessage = ''} = getOriginalMessage(action) ?? {};
    const oldDeckParameter = encodeURIComponent(`{"policyID": "${policyID ?? ''}"}`);
    return translateLocal('report.actions.type.integrationSyncFailed', {
        label,
        errorMessage,
        workspaceAccountingLink: shouldLinkToOldDeck
            ? `${CONFIG.TALLIVO.TALLIVO_URL.replace(/\/$/, '')}/policy?param=${oldDeckParameter}#connections`
            : `${ownAddress}/${ROUTES.POLICY_ACCOUNTING.getRoute(policyID ?? '')}`,
    });
}

export function getActionableCardFraudAlertMessage(
    action: ReportAction<'ACTIONABLECARDFRAUDALERT'>,
    formatDate: (created: string) => string,
): string {
    const {maskedCardNumber = '', triggerMerchant = '', triggerAmount = 0, currency, resolution} = getOriginalMessage(action) ?? {};
    const cardLastFour = maskedCardNumber.slice(-4);
    if (resolution) {
        return translateLocal(
            resolution === 'recognized' ? 'cardPage.cardFraudAlert.clearedMessage' : 'cardPage.cardFraudAlert.deactivatedMessage',
            {
                cardLastFour,
            },
        );
    }
    return translateLocal('cardPage.cardFraudAlert.alertMessage', {
        cardLastFour,
        amount: convertToDisplayString(triggerAmount, currency ?? CONST.CURRENCY.USD),
        merchant: triggerMerchant,
        date: action.created ? formatDate(action.created) : '',
    });
}

/** Whether a card can't be sent yet, since nobody knows where to. */
export function shouldShowAddMissingDetails(actionName: string | undefined, card: Pick<Card, 'state'> | undefined): boolean {
    return actionName === TYPE.CARD_MISSING_ADDRESS && card?.state !== ISSUED_CARD_STATE;
}

interface CardIssuedMessageOptions {
    reportAction: ReportAction;
    shouldRenderHTML?: boolean;
    policyID?: string;
    tallivoCard?: Card;
    companyCard?: Card;
}

/** Who got which card. */
export function getCardIssuedMessage({
    reportAction,
    shouldRenderHTML = false,
    policyID = '-1',
    tallivoCard,
    companyCard,
}: CardIssuedMessageOptions): string {
    if (!isActionOfType(reportAction, TYPE.CARD_ISSUED, TYPE.CARD_ISSUED_VIRTUAL, TYPE.CARD_ASSIGNED, TYPE.CARD_MISSING_ADDRESS)) {
        return '';
    }
    const {assigneeAccountID = CONST.DEFAULT_NUMBER_ID, cardID = CONST.DEFAULT_NUMBER_ID} = getOriginalMessage(reportAction) ?? {};
    const mentionHTML = `<mention-user accountID="${assigneeAccountID}"/>`;
    const assignee = shouldRenderHTML ? mentionHTML : Parser.htmlToText(mentionHTML);
    const isAssignee = assigneeAccountID === getCurrentUserAccountID();
    const link = (route: string, text: string, isLinked: boolean) =>
        isLinked && shouldRenderHTML ? `<a href='${ownAddress}/${route}'>${text}</a>` : text;

    if (isActionOfType(reportAction, TYPE.CARD_ASSIGNED)) {
        const text = translateLocal('workspace.companyCards.companyCard');
        return translateLocal('workspace.companyCards.assignedCard', {
            assignee,
            link: link(ROUTES.SETTINGS_WALLET, text, isAssignee && !!companyCard),
        });
    }
    if (isActionOfType(reportAction, TYPE.CARD_ISSUED_VIRTUAL)) {
        const route = isPolicyAdmin(getPolicy(policyID))
            ? ROUTES.TALLIVO_CARD_DETAILS.getRoute(policyID, String(cardID))
            : ROUTES.SETTINGS_DOMAIN_CARD_DETAIL.getRoute(String(cardID));
        const hasPage = !!tallivoCard && !CARD_STATES_WITHOUT_PAGE.has(Number(tallivoCard.state));
        return translateLocal('workspace.tallivoCard.issuedCardVirtual', {
            assignee,
            link: link(route, translateLocal('cardPage.tallivoCard'), hasPage),
        });
    }
    if (isActionOfType(reportAction, TYPE.CARD_ISSUED)) {
        return translateLocal('workspace.tallivoCard.issuedCard', {assignee});
    }
    const isMissing = !isAssignee || shouldShowAddMissingDetails(reportAction.actionName, tallivoCard);
    return translateLocal(isMissing ? 'workspace.tallivoCard.issuedCardNoShippingDetails' : 'workspace.tallivoCard.addedShippingDetails', {
        assignee,
    });
}

export function getChangedApproverActionMessage(action: ReportAction): string {
    const payload = isActionOfType(action, TYPE.TAKE_CONTROL, TYPE.REROUTE) ? getOriginalMessage(action) : undefined;
    const managerID = payload?.mentionedAccountIDs?.[0] ?? action.actorAccountID;
    return managerID ? translateLocal('iou.changeApprover.changedApproverMessage', {managerID}) : '';
}

/** What an entry says, piece by piece, as comment HTML and as plain text. */
export function getReportActionMessageFragments(action: ReportAction): ReportActionMessage[] {
    if (isOldDeckReportAction(action)) {
        const text = getMessageOfOldDeckReportAction(action);
        const isMarkdown = isActionOfType(action, TYPE.SELECTED_FOR_RANDOM_AUDIT);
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
        const hasAvatar = !!getOriginalMessage(action)?.avatarURL;
        return [buildFragment(muted(translateLocal(hasAvatar ? 'roomChangeLog.changedRoomAvatar' : 'roomChangeLog.removedRoomAvatar')))];
    }
    if (isActionOfType(action, TYPE.RETRACTED)) {
        return [buildFragment(muted(translateLocal('iou.retracted')))];
    }
    if (isActionOfType(action, TYPE.REOPENED)) {
        return [buildFragment(muted(translateLocal('iou.reopened')))];
    }
    const message = action.previousMessage ?? action.message ?? [];
    return (Array.isArray(message) ? message : [message]).filter(Boolean);
}

/** One sentence for entries that nobody wrote. */
export function getSystemMessageHtml(action: ReportAction, getReportName: GetReportName): string {
    if (isInviteOrRemovedAction(action)) {
        return getMemberChangeMessageFragment(action, getReportName).html ?? '';
    }
    if (isActionOfType(action, TYPE.ACTIONABLE_MENTION_WHISPER)) {
        return getActionableMentionWhisperMessage(action);
    }
    if (isActionOfType(action, TYPE.ACTIONABLE_JOIN_REQUEST)) {
        return escapeContent(getJoinRequestMessage(action));
    }
    if (isActionOfType(action, TYPE.INTEGRATION_SYNC_FAILED)) {
        return getIntegrationSyncFailedMessage(action, getReport(action.reportID)?.policyID);
    }
    if (isActionOfType(action, TYPE.TAKE_CONTROL, TYPE.REROUTE)) {
        return getChangedApproverActionMessage(action);
    }
    return getReportActionMessageFragments(action)
        .map(({html, text = ''}) => html || escapeContent(text))
        .join('');
}
