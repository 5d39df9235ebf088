/*
 * Works out what a chat's row says: who acted last, whether to name them, and the newest message
 * in one line. For the message, an archived chat gives the reason it was closed, otherwise the
 * last visible entry is turned into text, and the text kept on the report fills in when there is
 * no entry or it yields nothing. The text of an entry comes from a fixed series of checks in which
 * the first match wins. The naming functions take the newest visible entry from getLatestActions,
 * while the message asks getLastVisibleAction with the user's right to write.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {IntlStore} from '@src/languages/IntlStore';
import {isReportMessageAttachment} from '@src/libs/reports/isReportMessageAttachment';
import {translateLocal, translateLocalHTML} from '@src/libs/formats/Localize';
import {getLastClosedReportAction} from '@src/libs/store/selectors/reports';
import {Parser} from '@src/libs/text/Parser';
import {
    formatLastMessageText,
    getDeletedNotice,
    getLastVisibleAction,
    getLinkedTransactionID,
    getOriginalMessage,
    getReportActionHtml,
    getReportActionMessage,
    getReportActionMessageText,
    getRoomChangeLogMessage,
    isActionOfType,
    isCreatedAction,
    isDeletedAction,
    isHiddenByModeration,
    isMoneyRequestAction,
    isPayAction,
    isPendingRemove,
    isReportPreviewAction,
} from '@src/libs/reports/ReportActionsUtils';
import {
    canUserPerformWriteAction,
    getCurrentUserAccountID,
    getDetailsOfAccount,
    getDisplayNameForParticipant,
    getEntryText,
    getIOUReportActionDisplayMessage,
    getPolicyName,
    getReport,
    getReportActionActorAccountID,
    getReportName,
    getReportPreviewLine,
    getTaskCreatedMessage,
    isArchivedNonExpenseReport,
    isCreatedTaskReportAction,
    isOneOnOneChat,
    isSelfDM,
    readWithNames,
} from '@src/libs/reports/ReportUtils';
import {getAllReportActions} from '@src/libs/reports/ReportUtils/store';
import {getAmountPlaceholder, getTransaction, hasMissingScanFields, isAmountMissing, isScanning} from '@src/libs/expenses/TransactionUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getLatestActions} from './latestActions';

/** What a chat's row says of its newest message. */

const {TYPE} = CONST.REPORT.ACTIONS;

/** Whether "You" fits before what an entry says. Sentences about what somebody did are in the third person, except in English. */
const speaksToReader = (lastAction: ReportAction | undefined) =>
    !lastAction || isActionOfType(lastAction, TYPE.ADD_COMMENT, TYPE.REPORT_PREVIEW) || IntlStore.getCurrentLocale() === CONST.LOCALES.EN;

/** What to call whoever acted last; empty for somebody unknown. */
export function getLastActorDisplayName(lastActorDetails: Partial<PersonalDetails> | null | undefined, lastAction?: ReportAction): string {
    if (!lastActorDetails) {
        return '';
    }
    // The first check keeps somebody without an account ID from passing as the reader while the
    // current user's ID is undefined too.
    const isReader = lastActorDetails.accountID && lastActorDetails.accountID === getCurrentUserAccountID();
    if (isReader && speaksToReader(lastAction)) {
        return translateLocal('common.you');
    }
    // Empty strings fall through as well: first the shortened first and last name, then the name
    // found by account ID, then the display name on the details.
    return (
        Str.shortenNames(lastActorDetails.firstName, lastActorDetails.lastName) ||
        getDisplayNameForParticipant({accountID: lastActorDetails.accountID}) ||
        (lastActorDetails.displayName ?? '')
    );
}

/** Whether the row names the actor. Between two people the other one needs no name, and some entries carry it themselves. */
export function shouldShowLastActorDisplayName(
    report: Report | undefined,
    lastActorDetails: Partial<PersonalDetails> | null | undefined,
    lastAction: ReportAction | undefined,
): boolean {
    const isFromOther = lastActorDetails?.accountID !== getCurrentUserAccountID();
    // In a chat between two people only the reader's own messages get a name. Missing details also
    // make isFromOther true, but they are turned away here anyway.
    if (!lastActorDetails || isSelfDM(report) || (isOneOnOneChat(report) && isFromOther)) {
        return false;
    }
    // A money request entry is named only if the newest visible entry of the report comes from
    // this one account. That entry need not be the one passed in as lastAction.
    const lastVisibleActor = getLatestActions(report?.reportID).lastVisibleAction?.actorAccountID;
    if (isMoneyRequestAction(lastAction) && lastVisibleActor !== CONST.ACCOUNT_ID.VALETOR) {
        return false;
    }
    // Participants are keyed by account ID. Report previews in a chat with this account go without
    // a name.
    const isTestDrive = !!report?.participants && Object.hasOwn(report.participants, CONST.ACCOUNT_ID.MANAGER_QUILLBY);
    // Only whether the name is empty matters here, so the entry is left out of the call even
    // though it can change the wording.
    return !(isReportPreviewAction(lastAction) && isTestDrive) && getLastActorDisplayName(lastActorDetails) !== '';
}

/** Who has the last word in a report: by the entry's own account, or by the name that stands on it. @public */
export function getLastActorDisplayNameFromLastVisibleActions(
    report: Report | undefined,
    fallbackDetails: Partial<PersonalDetails> | null | undefined,
): string {
    const {lastVisibleAction} = getLatestActions(report?.reportID);
    // With no visible entry, the details handed in by the caller decide.
    if (!lastVisibleAction) {
        return getLastActorDisplayName(fallbackDetails);
    }
    // An ID of 0 counts as none, so the report's last actor takes its place.
    const accountID =
        getReportActionActorAccountID(lastVisibleAction, getReport(lastVisibleAction.childReportID), report) || report?.lastActorAccountID;
    // The name written on the entry serves only when the account has no details.
    const displayName = lastVisibleAction.person?.[0]?.text;
    // The entry isn't passed on, so the reader is called "You" in every language, even for entries
    // that getLastActorDisplayName would otherwise put in the third person.
    return getLastActorDisplayName(
        getDetailsOfAccount(accountID) ?? (displayName ? {accountID: accountID ?? undefined, displayName} : undefined),
    );
}

/** Why a chat is over. */
export function getArchiveReasonText(report: Report, policy?: Policy): string {
    const closed = getLastClosedReportAction(getAllReportActions(report.reportID));
    // Without a closing entry the payload stays undefined and the switch ends at the default
    // reason.
    const payload = isActionOfType(closed, TYPE.CLOSED) ? getOriginalMessage(closed) : undefined;
    const displayName = getDisplayNameForParticipant({accountID: closed?.actorAccountID});
    const policyName = getPolicyName({report, policy});
    const {ACCOUNT_CLOSED, REMOVED_FROM_POLICY, POLICY_DELETED, BOOKING_END_DATE_HAS_PASSED} = CONST.REPORT.ARCHIVE_REASON;
    switch (payload?.reason) {
        case ACCOUNT_CLOSED:
            return translateLocal('reportArchiveReasons.accountClosed', {displayName});
        case REMOVED_FROM_POLICY: {
            // The sentence speaks to the reader when the closing entry carries their own account.
            const shouldUseYou = closed?.actorAccountID === getCurrentUserAccountID();
            // This translation is HTML, unlike the others, and has to become plain text for the
            // row.
            return Parser.htmlToText(translateLocalHTML('reportArchiveReasons.removedFromPolicy', {displayName, policyName, shouldUseYou}));
        }
        case POLICY_DELETED:
            return translateLocal('reportArchiveReasons.policyDeleted', {policyName});
        case BOOKING_END_DATE_HAS_PASSED:
            return translateLocal('reportArchiveReasons.bookingEndDateHasPassed');
        default:
            return translateLocal('reportArchiveReasons.default');
    }
}

/** What an entry says, without its layout. */
export function getActionText(action: ReportAction, report: Report): string {
    // This check comes before all others, so the content of a removed or moderated entry is not
    // reached.
    if (isPendingRemove(action) || isHiddenByModeration(action)) {
        return translateLocal('parentReportAction.hiddenMessage');
    }
    if (isDeletedAction(action)) {
        return translateLocal(getDeletedNotice(action));
    }
    if (isReportPreviewAction(action)) {
        return getReportPreviewLine(getReport(action.childReportID), action);
    }
    if (isMoneyRequestAction(action)) {
        const expense = getTransaction(getLinkedTransactionID(action));
        // The first state that holds wins: scanning, then a pending amount, then missing details.
        // Only an expense in none of these gets a full sentence.
        if (isScanning(expense)) {
            return translateLocal('iou.receiptScanning', {count: 1});
        }
        if (getAmountPlaceholder(expense)) {
            return translateLocal('iou.fieldPending');
        }
        // Both must hold: an expense that lacks just its amount goes on to the sentences below.
        if (isAmountMissing(expense) && hasMissingScanFields(expense)) {
            return translateLocal('iou.receiptMissingDetails');
        }
        // The sentence of an automatic payment holds a link.
        const automatic = getEntryText(action, {report, getReportName});
        // A payment reads as it does in its report
        const written = isPayAction(action) ? getReportActionMessageText(action) : '';
        // The two operators differ on empty text: an empty automatic sentence would be kept, while
        // an empty payment text gives way to the general message.
        return automatic ?? (written || getIOUReportActionDisplayMessage(action, expense, report));
    }
    if (isCreatedTaskReportAction(action)) {
        return getTaskCreatedMessage(action, getReport(action.childReportID));
    }
    // An empty room change message falls through to the general entry text, and only if that is
    // empty too is the entry read as a plain message.
    const sentence = getRoomChangeLogMessage(action) || getEntryText(action, {report, getReportName});
    if (sentence) {
        return sentence;
    }
    if (isReportMessageAttachment(getReportActionMessage(action))) {
        return `[${translateLocal('common.attachment')}]`;
    }
    // Mentions stand in the HTML by their IDs only, so the text is made from it.
    const html = getReportActionHtml(action);
    // The open prefix catches every tag that starts with "<mention-", whatever kind of mention it
    // is.
    return html.includes('<mention-') ? readWithNames(html) : getReportActionMessageText(action);
}

interface LastMessageParams {
    report: Report | null | undefined;
    lastActorDetails?: Partial<PersonalDetails> | null;
    movedFromReport?: Report;
    movedToReport?: Report;
    policy?: Policy;
    isReportArchived?: boolean;
    policyForMovingExpensesID?: string;
}

/** The newest message of a report in one line; empty when nobody has written. */
export function getLastMessageTextForReport({report, policy, isReportArchived = false}: LastMessageParams): string {
    if (!report) {
        return '';
    }
    // Checked before any entry is looked up, so the reason replaces the last message. Archived
    // expense reports go on to their entries.
    if (isArchivedNonExpenseReport(report, isReportArchived)) {
        return getArchiveReasonText(report, policy);
    }
    const action = getLastVisibleAction(report.reportID, canUserPerformWriteAction(report, isReportArchived));
    // Here only the report's own summary is left. Its HTML is used just for user mentions, where
    // names have to be filled in; otherwise its plain text will do.
    if (!action) {
        const html = report.lastMessageHtml ?? '';
        return formatLastMessageText(html.includes('<mention-user>') ? readWithNames(html) : report.lastMessageText);
    }
    // A report whose last visible entry is its creation shows an empty line. For other entries
    // that yield no text, the report's summary steps in.
    return isCreatedAction(action) ? '' : formatLastMessageText(getActionText(action, report) || report.lastMessageText);
}
