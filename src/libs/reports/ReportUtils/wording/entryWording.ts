/*
 * Words system entries by looking up their action name in a table of functions, each of which
 * takes the entry and its place and gives back HTML or nothing. getEntryHtml does the lookup and
 * sends names that the table lacks to the workspace change log. Two exported functions build on
 * it: getSystemMessageHtml falls back on the entry's own fragments when there is no sentence,
 * while getEntryText turns the sentence into plain text and leaves that fallback to its caller.
 * Reports, policies, cards and the locale are read at each call, so the same entry can read
 * differently once they change.
 */
import {escapeContent} from '@commonkit/escapeText';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {getCardListKey, listCards} from '@src/libs/cards/CardUtils';
import {getModifiedExpenseMessage} from '@src/libs/expenses/ModifiedExpenseMessageBuilder/sentence';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {translateLocal, translateLocalHTML} from '@src/libs/formats/Localize';
import {
    getActionableCardFraudAlertMessage,
    getActionableMentionWhisperMessage,
    getCardIssuedMessage,
    getChangedApproverActionMessage,
    getExportIntegrationLastMessageText,
    getIntegrationSyncFailedMessage,
    getJoinRequestMessage,
    getMemberChangeMessageFragment,
    getOriginalMessage,
    getPolicyChangeLogMessage,
    getRemovedFromApprovalChainMessage,
    getReportActionMessageFragments,
    getReportActionMessageText,
    isActionOfType,
    isReimbursementQueuedAction,
} from '@src/libs/reports/ReportActionsUtils';
import type {GetReportName, LoggedChange} from '@src/libs/reports/ReportActionsUtils';
import {Parser} from '@src/libs/text/Parser';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActionName} from '@src/types/lodex/reports/ReportAction';
import {getIOUReportActionDisplayMessage} from '../money/totals';
import {getMovedActionMessage} from '../actionBuilders/moves';
import {getReportURLForCurrentContext} from '../links';
import {getDismissedViolationText} from './getDismissedViolationText';
import {getDisplayNameForParticipant, writeOutMentions} from './participants';
import {getSelfDMReport} from '../findChats';
import {getTaskReportActionMessage} from './taskMessages';
import {getCurrentUserAccountID, getReport} from '../store';
import type {Reports} from '../store';

/** What entries say that nobody wrote. The chat, the inbox line and the title of a thread all read this one table. */

const {TYPE} = CONST.REPORT.ACTIONS;
/**
 * Both groups have members of the same name, such as INVITE_TO_ROOM, so the table has to spell out
 * the group in each of these keys.
 */
const {POLICY_CHANGE_LOG, ROOM_CHANGE_LOG} = TYPE;

interface ReimbursementQueuedOptions {
    reportAction: ReportAction | undefined;
    /**
     * An ID is looked up, while a report is taken as it is, so a caller that already holds one
     * saves the lookup.
     */
    reportOrID: Report | string | undefined;
    shouldUseShortDisplayName?: boolean;
    /**
     * Once given, this collection replaces the store for the lookup by ID; a report missing from
     * it counts as missing, even if the store has it.
     */
    reports?: Reports;
    personalDetails?: PersonalDetailsList;
}

/**
 * The default of true also covers an explicit undefined, which is what the table passes on when a
 * place says nothing about names. Only false asks for the long form.
 */
function getReimbursementQueuedActionMessage({
    reportAction,
    reportOrID,
    shouldUseShortDisplayName = true,
    reports,
    personalDetails,
}: ReimbursementQueuedOptions): string {
    const report = typeof reportOrID === 'string' ? getReport(reportOrID, reports) : reportOrID;
    const submitterDisplayName = getDisplayNameForParticipant({
        accountID: report?.ownerAccountID,
        shouldUseShortForm: shouldUseShortDisplayName,
        personalDetailsData: personalDetails,
    });
    // For another kind of entry, or one without a payload, the payment type stays undefined, and
    // the sentence about the bank account is chosen.
    const paymentType = isReimbursementQueuedAction(reportAction) ? getOriginalMessage(reportAction)?.paymentType : undefined;
    return translateLocal(paymentType === CONST.IOU.PAYMENT_TYPE.TALLIVO ? 'iou.waitingOnEnabledWallet' : 'iou.waitingOnBankAccount', {
        submitterDisplayName,
    });
}

/**
 * A cancellation by an admin or a user has a fixed sentence that needs no report. With any other
 * reason, or none, the sentence names the report's owner and the amount from the payload.
 */
function getReimbursementDeQueuedOrCanceledActionMessage(
    reportAction: ReportAction | undefined,
    reportOrID: Report | string | undefined,
): string {
    // The payload is read only after the kind is checked. For other kinds it is undefined, which
    // rules out the early return below.
    const payload = isActionOfType(reportAction, TYPE.REIMBURSEMENT_DEQUEUED) ? getOriginalMessage(reportAction) : undefined;
    const {ADMIN, USER} = CONST.REPORT.CANCEL_PAYMENT_REASONS;
    if (payload?.cancellationReason === ADMIN || payload?.cancellationReason === USER) {
        return translateLocal('iou.adminCanceledRequest');
    }
    const report = typeof reportOrID === 'string' ? getReport(reportOrID) : reportOrID;
    return translateLocal('iou.canceledRequest', {
        submitterDisplayName: getDisplayNameForParticipant({accountID: report?.ownerAccountID, shouldUseShortForm: true}),
        amount: convertToDisplayString(payload?.amount, payload?.currency),
    });
}

/** Where an entry stands. */
export interface EntryPlace {
    report?: Report;
    /** Handed in, since the names of threads are themselves made of entries. */
    getReportName: GetReportName;
    /**
     * In the table only the wording of a queued reimbursement reads this, and leaving it out means
     * short names there.
     */
    shouldUseShortNames?: boolean;
}

/** Gives comment HTML; nothing where the entry's own message is all there is to say. */
type Wording<Action extends ReportAction> = (action: Action, place: EntryPlace) => string | undefined;
/**
 * The first half satisfies the bound that Wording sets on its action, and the second narrows the
 * entry to its kind, so that its payload can be read with the right fields.
 */
type Entry<Name extends ReportActionName> = ReportAction & ReportAction<Name>;

/** For sentences without markup, in which what others typed is still raw. */
const text =
    <Action extends ReportAction>(word: Wording<Action>): Wording<Action> =>
    (action, place) =>
        escapeContent(word(action, place) ?? '');

/**
 * Saying nothing differs from having no line in the table: an action name without one would be
 * tried as a workspace change, while this leads straight to the entry's own message.
 */
const asWritten = () => undefined;

/**
 * HTML goes in as it is, and text is escaped because the result is HTML too. An empty html counts
 * as none, and the pieces are joined without a space, so they must bring their own.
 */
const readFragments = (action: ReportAction) =>
    getReportActionMessageFragments(action)
        .map((fragment) => fragment.html || escapeContent(fragment.text ?? ''))
        .join('');

/**
 * A function rather than a constant, since the locale can change while the app runs and each
 * sentence must follow the current one.
 */
const isInEnglish = () => IntlStore.getCurrentLocale() === CONST.LOCALES.EN;

/**
 * The total of a step in a report's way, unless the service's own sentence will do. That one is English, and until it has come,
 * the entry's message may be the bare amount.
 */
function getTotalToWord(action: ReportAction, {amount, currency}: {amount?: number; currency?: string} = {}): string | undefined {
    // A pending action has no sentence from the service yet, so even an English reader gets one
    // made here until pendingAction is cleared.
    const hasSentence = !action.pendingAction && isInEnglish();
    // Only undefined counts as a missing amount. A total of 0 is still worded, which a plain
    // truthiness check would prevent.
    return hasSentence || amount === undefined ? undefined : convertToDisplayString(amount, currency);
}

const wordMemberChange = (action: ReportAction, {getReportName}: EntryPlace) => getMemberChangeMessageFragment(action, getReportName).html;

/**
 * Automatic submission is checked first, so it is worded in every language and even without an
 * amount. Otherwise an undefined total passes through and the entry's own message is shown.
 */
const wordSubmission: Wording<Entry<typeof TYPE.SUBMITTED | typeof TYPE.SUBMITTED_AND_CLOSED>> = (action) => {
    const payload = getOriginalMessage(action);
    if (payload?.harvesting) {
        return translateLocal('iou.automaticallySubmitted');
    }
    const amount = getTotalToWord(action, payload);
    return amount && translateLocalHTML('iou.submittedAmount', {amount});
};

/**
 * Approving and forwarding share this wording, so a change to it shows in both. As with
 * submissions, the automatic case comes before the total and doesn't depend on the language.
 */
const wordApproval: Wording<Entry<typeof TYPE.APPROVED | typeof TYPE.FORWARDED>> = (action) => {
    const payload = getOriginalMessage(action);
    if (payload?.automaticAction) {
        return translateLocal('iou.automaticallyApproved');
    }
    const amount = getTotalToWord(action, payload);
    return amount && translateLocalHTML('iou.approvedAmount', {amount});
};

/**
 * Goes from the special to the general: an automatic action has its own message in any language,
 * then English and everything that is not a payment keep what the entry says, and only payments in
 * other languages are worded from their amount.
 */
const wordPayment: Wording<Entry<typeof TYPE.IOU>> = (action, {report}) => {
    const payload = getOriginalMessage(action);
    const automatic = payload?.automaticAction ? getIOUReportActionDisplayMessage(action, undefined, report) : undefined;
    // Where this returns without an automatic message, the result is empty and the entry's
    // fragments are used. It also means that the step below never runs in English, so a missing
    // amount is all that can leave its total undefined.
    if (automatic || isInEnglish() || payload?.type !== CONST.IOU.REPORT_ACTION_TYPE.PAY) {
        return automatic;
    }
    // The sign is dropped for display, so -5000 is worded as 5000. The check in front lets
    // undefined through as undefined, where Math.abs would make NaN of it and the fallback below
    // would not be reached.
    const amount = getTotalToWord(action, {...payload, amount: payload.amount && Math.abs(payload.amount)});
    // A payment made elsewhere, or one without an amount, takes the general message instead of the
    // sentence about settling.
    return escapeContent(
        amount && payload.paymentType !== CONST.IOU.PAYMENT_TYPE.ELSEWHERE
            ? translateLocal('iou.payerSettled', {amount})
            : getIOUReportActionDisplayMessage(action, undefined, report),
    );
};

/**
 * Looks for the card among those of the report's workspace first, then in the reader's own list.
 * When neither has it, the message is still built, with an undefined card.
 */
const wordCard: Wording<Entry<(typeof TYPE)['CARD_ISSUED' | 'CARD_ISSUED_VIRTUAL' | 'CARD_ASSIGNED' | 'CARD_MISSING_ADDRESS']>> = (
    reportAction,
    {report},
) => {
    // The ID serves both lookups: it is compared with === among the workspace's cards, and used as
    // a key in the reader's own list.
    const cardID = getOriginalMessage(reportAction)?.cardID ?? '';
    const policyID = report?.policyID;
    // Admins know all cards of their workspace
    const cards = Lodex.getCached(getCardListKey(getPolicy(policyID)?.workspaceAccountID ?? '', CONST.TALLIVO_CARD.BANK));
    const tallivoCard = listCards(cards).find((card) => card.cardID === cardID) ?? Lodex.getCached(LODEXKEYS.CARD_LIST)?.[cardID];
    return getCardIssuedMessage({reportAction, shouldRenderHTML: true, policyID, tallivoCard});
};

/**
 * Prefers the HTML of the task message and escapes its text otherwise, so that both ways give HTML
 * as the table expects.
 */
function wordTask(action: ReportAction) {
    const message = getTaskReportActionMessage(action);
    return message.html || escapeContent(message.text);
}

/** Every kind of entry, but for the changes of a workspace, which have a record of their own. */
const WORDINGS: {[Name in Exclude<ReportActionName, LoggedChange>]: Wording<Entry<Name>>} = {
    // People
    [ROOM_CHANGE_LOG.INVITE_TO_ROOM]: wordMemberChange,
    [ROOM_CHANGE_LOG.REMOVE_FROM_ROOM]: wordMemberChange,
    [ROOM_CHANGE_LOG.LEAVE_ROOM]: wordMemberChange,
    [POLICY_CHANGE_LOG.INVITE_TO_ROOM]: wordMemberChange,
    [POLICY_CHANGE_LOG.REMOVE_FROM_ROOM]: wordMemberChange,
    [POLICY_CHANGE_LOG.LEAVE_ROOM]: wordMemberChange,
    [POLICY_CHANGE_LOG.LEAVE_POLICY]: wordMemberChange,
    [TYPE.ACTIONABLE_MENTION_WHISPER]: getActionableMentionWhisperMessage,
    [TYPE.ACTIONABLE_JOIN_REQUEST]: text(getJoinRequestMessage),

    // Expenses
    [TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER]: text(() => translateLocal('actionableMentionTrackExpense.question')),
    // The target is looked up anew each time, so link and name follow the report as it is now. If
    // it is not in the store, both are asked for with undefined and the sentence is still made.
    [TYPE.MOVED_TRANSACTION]: (action, {getReportName}) => {
        const target = getReport(getOriginalMessage(action)?.toReportID);
        return translateLocalHTML('iou.movedTransaction', {
            reportUrl: getReportURLForCurrentContext(target?.reportID),
            reportName: getReportName(target),
        });
    },
    // Others read it once the expense is on a report again
    [TYPE.UNREPORTED_TRANSACTION]: ({actorAccountID}) =>
        actorAccountID === getCurrentUserAccountID()
            ? translateLocalHTML('iou.unreportedTransaction', {reportUrl: getReportURLForCurrentContext(getSelfDMReport()?.reportID)})
            : escapeContent(translateLocal('iou.movedToPersonalSpace')),
    // Escaping has to come before the line breaks are replaced; the other way round, the br tags
    // would be escaped as well and show up as text.
    [TYPE.MODIFIED_EXPENSE]: (action, {report, getReportName}) =>
        escapeContent(getModifiedExpenseMessage(action, report, getReportName)).replaceAll('\n', '<br />'),
    [TYPE.HOLD]: text(() => translateLocal('iou.heldExpense')),
    [TYPE.UNHOLD]: text(() => translateLocal('iou.unheldExpense')),
    [TYPE.REJECTEDTRANSACTION_THREAD]: text(() => translateLocal('iou.reject.reportActions.rejectedExpense')),
    [TYPE.REJECTED_TRANSACTION_MARKASRESOLVED]: text(() => translateLocal('iou.reject.reportActions.markedAsResolved')),
    [TYPE.RESOLVED_DUPLICATES]: text(() => translateLocal('violations.resolvedDuplicates')),
    [TYPE.DISMISSED_VIOLATION]: text((action) => getDismissedViolationText(getOriginalMessage(action) ?? {})),
    [TYPE.RECEIPT_SCAN_FAILED]: text(() => translateLocal('iou.receiptScanningFailed')),
    [TYPE.DELETED_TRANSACTION]: text((action) => {
        // The merchant defaults to an empty string, but the amount doesn't: without one there is
        // no sentence, and the entry's own message is shown. An amount of -2500 is worded as 2500.
        const {amount, currency, merchant = ''} = getOriginalMessage(action) ?? {};
        return amount === undefined
            ? undefined
            : translateLocal('iou.deletedTransaction', {amount: convertToDisplayString(Math.abs(amount), currency), merchant});
    }),

    // The way of a report
    [TYPE.SUBMITTED]: wordSubmission,
    [TYPE.SUBMITTED_AND_CLOSED]: wordSubmission,
    [TYPE.APPROVED]: wordApproval,
    [TYPE.FORWARDED]: wordApproval,
    [TYPE.UNAPPROVED]: text((action) => {
        // Undefined for a confirmed entry in English, which then keeps the service's sentence,
        // just as with approvals and submissions.
        const amount = getTotalToWord(action, getOriginalMessage(action));
        return amount && translateLocal('iou.unapproved', {amount});
    }),
    [TYPE.IOU]: wordPayment,
    [TYPE.TAKE_CONTROL]: getChangedApproverActionMessage,
    [TYPE.REROUTE]: getChangedApproverActionMessage,
    // Worded only if the workspace that the report moved to is in the store; otherwise the entry's
    // own message has to do.
    [TYPE.MOVED]: (action, {report}) =>
        getPolicy(getOriginalMessage(action)?.toPolicyID) ? getMovedActionMessage(action, report) : undefined,
    // The English sentence names also a workspace that the reader doesn't know
    [TYPE.CHANGE_POLICY]: text((action) => {
        // The new workspace decides whether there is a sentence. The former one may be unknown, in
        // which case formerName is undefined and the sentence is made all the same.
        const {fromPolicy, toPolicy} = getOriginalMessage(action) ?? {};
        const name = isInEnglish() ? undefined : getPolicy(toPolicy)?.name;
        return name && translateLocal('iou.changedWorkspace', {name, formerName: getPolicy(fromPolicy)?.name});
    }),
    [TYPE.REIMBURSEMENT_QUEUED]: text((reportAction, {report, shouldUseShortNames}) =>
        getReimbursementQueuedActionMessage({reportAction, reportOrID: report, shouldUseShortDisplayName: shouldUseShortNames}),
    ),
    [TYPE.REIMBURSEMENT_DEQUEUED]: text((action, {report}) => getReimbursementDeQueuedOrCanceledActionMessage(action, report)),
    [TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED]: text((action) => {
        // Empty defaults keep the sentence coming when the payload is missing, with its details
        // left blank.
        const {bankAccountLastFour = '', currency = ''} = getOriginalMessage(action) ?? {};
        return translateLocal('signerInfoStep.isConnecting', {bankAccountLastFour, currency});
    }),

    // Accounting and cards
    [TYPE.EXPORTED_TO_INTEGRATION]: text(getExportIntegrationLastMessageText),
    // The workspace is that of the report in place, so a caller that gives no report has this
    // worded without a policy ID.
    [TYPE.INTEGRATION_SYNC_FAILED]: (action, {report}) => getIntegrationSyncFailedMessage(action, report?.policyID),
    [TYPE.ACTIONABLE_CARD_FRAUD_ALERT]: text((action) => getActionableCardFraudAlertMessage(action)),
    [TYPE.CARD_ISSUED]: wordCard,
    [TYPE.CARD_ISSUED_VIRTUAL]: wordCard,
    [TYPE.CARD_ASSIGNED]: wordCard,
    [TYPE.CARD_MISSING_ADDRESS]: wordCard,

    // Tasks, workspaces, rooms and trips
    [TYPE.TASK_COMPLETED]: wordTask,
    [TYPE.TASK_CANCELLED]: wordTask,
    [TYPE.TASK_REOPENED]: wordTask,
    [TYPE.TASK_EDITED]: wordTask,

    // Whoever did it is named before the sentence already
    [TYPE.RENAMED]: text((action) => {
        // Both names are needed for the translated sentence. Otherwise the entry's text is used
        // without a leading "You ", so "You renamed this room" becomes "renamed this room"; a
        // "You" further on stays.
        const {newName, oldName} = getOriginalMessage(action) ?? {};
        return newName && oldName
            ? translateLocal('roomChangeLog.renamed', {newName, oldName})
            : getReportActionMessageText(action).replace(/^You /, '');
    }),
    [TYPE.REMOVED_FROM_APPROVAL_CHAIN]: text(getRemovedFromApprovalChainMessage),
    [ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION]: readFragments,
    [ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR]: readFragments,
    [POLICY_CHANGE_LOG.UPDATE_DESCRIPTION]: readFragments,
    [TYPE.RETRACTED]: readFragments,
    [TYPE.REOPENED]: readFragments,
    [TYPE.TRAVEL_UPDATE]: readFragments,

    // The older web product
    [TYPE.CHANGE_FIELD]: readFragments,
    [TYPE.CHANGE_TYPE]: readFragments,
    [TYPE.EXPORTED_TO_CSV]: readFragments,
    [TYPE.INTEGRATIONS_MESSAGE]: readFragments,
    [TYPE.MANAGER_ATTACH_RECEIPT]: readFragments,
    [TYPE.MANAGER_DETACH_RECEIPT]: readFragments,
    [TYPE.MARKED_REIMBURSED]: readFragments,
    [TYPE.MARK_REIMBURSED_FROM_INTEGRATION]: readFragments,
    [TYPE.OUTDATED_BANK_ACCOUNT]: readFragments,
    [TYPE.REIMBURSEMENT_ACH_BOUNCE]: readFragments,
    [TYPE.REIMBURSEMENT_ACH_CANCELED]: readFragments,
    [TYPE.REIMBURSEMENT_ACCOUNT_CHANGED]: readFragments,
    [TYPE.REIMBURSEMENT_DELAYED]: readFragments,
    [TYPE.SELECTED_FOR_RANDOM_AUDIT]: readFragments,
    [TYPE.SHARE]: readFragments,
    [TYPE.STRIPE_PAID]: readFragments,
    [TYPE.UNSHARE]: readFragments,
    [TYPE.DELETED_ACCOUNT]: readFragments,
    [TYPE.DONATION]: readFragments,
    [TYPE.EXPORTED_TO_QUICK_BOOKS]: readFragments,
    [TYPE.REIMBURSEMENT_REQUESTED]: readFragments,
    [TYPE.REIMBURSEMENT_SETUP]: readFragments,

    // What other parts of the chat show, or the service says by itself
    [TYPE.ACTIONABLE_ADD_PAYMENT_CARD]: asWritten,
    [TYPE.ACTIONABLE_MENTION_INVITE_TO_SUBMIT_EXPENSE_CONFIRM_WHISPER]: asWritten,
    [TYPE.ACTIONABLE_REPORT_MENTION_WHISPER]: asWritten,
    [TYPE.POLICY_EXPENSE_CHAT_WELCOME_WHISPER]: asWritten,
    [TYPE.ADD_COMMENT]: asWritten,
    [TYPE.HOROLO_OOO_LIST]: asWritten,
    [TYPE.CLOSED]: asWritten,
    [TYPE.CREATED]: asWritten,
    [TYPE.TALLIVO_CARD_SYSTEM_MESSAGE]: asWritten,
    [TYPE.FIX_VIOLATION]: asWritten,
    [TYPE.HOLD_COMMENT]: asWritten,
    [TYPE.MERGED_WITH_CASH_TRANSACTION]: asWritten,
    [TYPE.REIMBURSED]: asWritten,
    [TYPE.REIMBURSEMENT_SETUP_REQUESTED]: asWritten,
    [TYPE.REJECTED]: asWritten,
    [TYPE.DEMOTED_FROM_WORKSPACE]: asWritten,
    [TYPE.REPORT_PREVIEW]: asWritten,
    [TYPE.TRIP_PREVIEW]: asWritten,
    [TYPE.UPDATE_GROUP_CHAT_MEMBER_ROLE]: asWritten,
    [TYPE.VALETOR_CATEGORY_OPTIONS]: asWritten,
    [TYPE.VALETOR_AUTO_MAP_MCC_GROUPS]: asWritten,
};

/**
 * The one way from an entry to its sentence, shared by the HTML and the plain text, so that both
 * agree on what an entry says.
 */
function getEntryHtml(action: ReportAction, place: EntryPlace): string | undefined {
    // The service may know kinds that this client doesn't
    const word = (WORDINGS as Partial<Record<string, Wording<never>>>)[action.actionName];
    // The casts to never are there because the type checker can't tell that the wording found
    // under an action name fits that very action. The keys of the table guarantee it, so a wording
    // must stand under its own kind.
    const sentence = word
        ? word(action as never, place)
        : escapeContent(getPolicyChangeLogMessage(action, getPolicy(place.report?.policyID)) ?? '');
    // Wordings wrapped in text give an empty string when they have nothing to say. Turning that
    // into undefined matters to getSystemMessageHtml, whose ?? would otherwise stop at the empty
    // string and show a blank entry.
    return sentence || undefined;
}

/** Comment HTML as plain text, with the names that the chat shows. */
export const readWithNames = (messageHtml: string): string => Parser.htmlToText(writeOutMentions(messageHtml));

/** An entry's sentence as plain text; nothing when its own message is all there is to say. */
export function getEntryText(action: ReportAction, place: EntryPlace): string | undefined {
    // Works on the finished HTML, so what the wordings escaped is read back here as plain
    // characters and mentions become names. Without a sentence the conversion is skipped.
    const sentence = getEntryHtml(action, place);
    return sentence && readWithNames(sentence);
}

/** What the chat shows for an entry that nobody wrote. */
export function getSystemMessageHtml(action: ReportAction, getReportName: GetReportName, report = getReport(action.reportID)): string {
    // No choice of name length is passed on, so a queued reimbursement shows the short name here.
    // The fragments are read only when there is no sentence, and the result is an empty string if
    // they are empty too.
    return getEntryHtml(action, {report, getReportName}) ?? readFragments(action);
}
