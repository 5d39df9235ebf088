import {escapeContent} from '@commonkit/escapeText';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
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
    isMemberChangeAction,
    isOldDeckReportAction,
    isReimbursementQueuedAction,
} from '@src/libs/reports/ReportActionsUtils';
import type {GetReportName} from '@src/libs/reports/ReportActionsUtils';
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
import {getReport} from '../store';
import type {Reports} from '../store';

/** What entries say that nobody wrote. The chat, the inbox line and the title of a thread all read this one table. */

const {TYPE} = CONST.REPORT.ACTIONS;
const {POLICY_CHANGE_LOG, ROOM_CHANGE_LOG} = TYPE;

interface ReimbursementQueuedOptions {
    reportAction: ReportAction | undefined;
    reportOrID: Report | string | undefined;
    shouldUseShortDisplayName?: boolean;
    reports?: Reports;
    personalDetails?: PersonalDetailsList;
}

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
    const paymentType = isReimbursementQueuedAction(reportAction) ? getOriginalMessage(reportAction)?.paymentType : undefined;
    return translateLocal(paymentType === CONST.IOU.PAYMENT_TYPE.TALLIVO ? 'iou.waitingOnEnabledWallet' : 'iou.waitingOnBankAccount', {
        submitterDisplayName,
    });
}

function getReimbursementDeQueuedOrCanceledActionMessage(
    reportAction: ReportAction | undefined,
    reportOrID: Report | string | undefined,
): string {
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
    shouldUseShortNames?: boolean;
}

/** Gives comment HTML; nothing for an entry that is not its own, or that lacks what the sentence needs. */
type Wording = (action: ReportAction, place: EntryPlace) => string | undefined;

const html =
    <Name extends ReportActionName>(
        names: readonly Name[],
        word: (action: ReportAction & ReportAction<Name>, place: EntryPlace) => string | undefined,
    ): Wording =>
    (action, place) =>
        isActionOfType(action, ...names) ? word(action, place) : undefined;

/** For sentences without markup, in which what others typed is still raw. */
const text: typeof html = (names, word) => html(names, (action, place) => escapeContent(word(action, place) ?? ''));

const readFragments = (action: ReportAction) =>
    getReportActionMessageFragments(action)
        .map((fragment) => fragment.html || escapeContent(fragment.text ?? ''))
        .join('');

const isInEnglish = () => IntlStore.getCurrentLocale() === CONST.LOCALES.EN;

/**
 * The total of a step in a report's way, unless the service's own sentence will do. That one is English, and until it has come,
 * the entry's message may be the bare amount.
 */
function getTotalToWord(action: ReportAction, {amount, currency}: {amount?: number; currency?: string} = {}): string | undefined {
    const hasSentence = !action.pendingAction && isInEnglish();
    return hasSentence || amount === undefined ? undefined : convertToDisplayString(Math.abs(amount), currency);
}

const WORDINGS: readonly Wording[] = [
    // People
    (action, {getReportName}) => (isMemberChangeAction(action) ? getMemberChangeMessageFragment(action, getReportName).html : undefined),
    html([TYPE.ACTIONABLE_MENTION_WHISPER], getActionableMentionWhisperMessage),
    text([TYPE.ACTIONABLE_JOIN_REQUEST], getJoinRequestMessage),

    // Expenses
    text([TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER], () => translateLocal('actionableMentionTrackExpense.question')),
    html([TYPE.MOVED_TRANSACTION], (action, {getReportName}) => {
        const target = getReport(getOriginalMessage(action)?.toReportID);
        return translateLocalHTML('iou.movedTransaction', {
            reportUrl: getReportURLForCurrentContext(target?.reportID),
            reportName: getReportName(target),
        });
    }),
    html([TYPE.UNREPORTED_TRANSACTION], () =>
        translateLocalHTML('iou.unreportedTransaction', {reportUrl: getReportURLForCurrentContext(getSelfDMReport()?.reportID)}),
    ),
    html([TYPE.MODIFIED_EXPENSE], (action, {report, getReportName}) =>
        escapeContent(getModifiedExpenseMessage(action, report, getReportName)).replaceAll('\n', '<br />'),
    ),
    text([TYPE.HOLD], () => translateLocal('iou.heldExpense')),
    text([TYPE.UNHOLD], () => translateLocal('iou.unheldExpense')),
    text([TYPE.REJECTEDTRANSACTION_THREAD], () => translateLocal('iou.reject.reportActions.rejectedExpense')),
    text([TYPE.REJECTED_TRANSACTION_MARKASRESOLVED], () => translateLocal('iou.reject.reportActions.markedAsResolved')),
    text([TYPE.RESOLVED_DUPLICATES], () => translateLocal('violations.resolvedDuplicates')),
    text([TYPE.DISMISSED_VIOLATION], (action) => getDismissedViolationText(getOriginalMessage(action) ?? {})),
    text([TYPE.RECEIPT_SCAN_FAILED], () => translateLocal('iou.receiptScanningFailed')),
    text([TYPE.DELETED_TRANSACTION], (action) => {
        const {amount, currency, merchant = ''} = getOriginalMessage(action) ?? {};
        return amount === undefined
            ? undefined
            : translateLocal('iou.deletedTransaction', {amount: convertToDisplayString(Math.abs(amount), currency), merchant});
    }),

    // The way of a report
    html([TYPE.SUBMITTED, TYPE.SUBMITTED_AND_CLOSED], (action) => {
        const payload = getOriginalMessage(action);
        if (payload?.harvesting) {
            return translateLocal('iou.automaticallySubmitted');
        }
        const amount = getTotalToWord(action, payload);
        return amount && translateLocalHTML('iou.submittedAmount', {amount});
    }),
    html([TYPE.APPROVED, TYPE.FORWARDED], (action) => {
        const payload = getOriginalMessage(action);
        if (payload?.automaticAction) {
            return translateLocal('iou.automaticallyApproved');
        }
        const amount = getTotalToWord(action, payload);
        return amount && translateLocalHTML('iou.approvedAmount', {amount});
    }),
    text([TYPE.UNAPPROVED], (action) => {
        const amount = getTotalToWord(action, getOriginalMessage(action));
        return amount && translateLocal('iou.unapproved', {amount});
    }),
    html([TYPE.IOU], (action, {report}) =>
        getOriginalMessage(action)?.automaticAction ? getIOUReportActionDisplayMessage(action, undefined, report) : undefined,
    ),
    text([TYPE.IOU], (action, {report}) => {
        const payload = getOriginalMessage(action);
        if (isInEnglish() || payload?.type !== CONST.IOU.REPORT_ACTION_TYPE.PAY) {
            return undefined;
        }
        const amount = getTotalToWord(action, payload);
        return amount && payload.paymentType !== CONST.IOU.PAYMENT_TYPE.ELSEWHERE
            ? translateLocal('iou.payerSettled', {amount})
            : getIOUReportActionDisplayMessage(action, undefined, report);
    }),
    html([TYPE.TAKE_CONTROL, TYPE.REROUTE], getChangedApproverActionMessage),
    html([TYPE.MOVED], (action, {report}) =>
        getPolicy(getOriginalMessage(action)?.toPolicyID) ? getMovedActionMessage(action, report) : undefined,
    ),
    text([TYPE.REIMBURSEMENT_QUEUED], (reportAction, {report, shouldUseShortNames}) =>
        getReimbursementQueuedActionMessage({reportAction, reportOrID: report, shouldUseShortDisplayName: shouldUseShortNames}),
    ),
    text([TYPE.REIMBURSEMENT_DEQUEUED, TYPE.REIMBURSEMENT_ACH_CANCELED], (action, {report}) =>
        getReimbursementDeQueuedOrCanceledActionMessage(action, report),
    ),
    text([TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED], (action) => {
        const {bankAccountLastFour = '', currency = ''} = getOriginalMessage(action) ?? {};
        return translateLocal('signerInfoStep.isConnecting', {bankAccountLastFour, currency});
    }),

    // Accounting and cards
    text([TYPE.EXPORTED_TO_INTEGRATION], getExportIntegrationLastMessageText),
    html([TYPE.INTEGRATION_SYNC_FAILED], (action, {report}) => getIntegrationSyncFailedMessage(action, report?.policyID)),
    text([TYPE.ACTIONABLE_CARD_FRAUD_ALERT], (action) => getActionableCardFraudAlertMessage(action)),
    html([TYPE.CARD_ISSUED, TYPE.CARD_ISSUED_VIRTUAL, TYPE.CARD_ASSIGNED, TYPE.CARD_MISSING_ADDRESS], (reportAction) =>
        getCardIssuedMessage({
            reportAction,
            shouldRenderHTML: true,
            tallivoCard: Lodex.getCached(LODEXKEYS.CARD_LIST)?.[getOriginalMessage(reportAction)?.cardID ?? ''],
        }),
    ),

    // Tasks, workspaces, rooms and trips
    html([TYPE.TASK_COMPLETED, TYPE.TASK_CANCELLED, TYPE.TASK_REOPENED, TYPE.TASK_EDITED], (action) => {
        const message = getTaskReportActionMessage(action);
        return message.html || escapeContent(message.text);
    }),
    // Whoever did it is named before the sentence already
    text([TYPE.RENAMED], (action) => getReportActionMessageText(action).replace(/^You /, '')),
    text([TYPE.REMOVED_FROM_APPROVAL_CHAIN], getRemovedFromApprovalChainMessage),
    (action, {report}) => escapeContent(getPolicyChangeLogMessage(action, getPolicy(report?.policyID)) ?? ''),
    html(
        [
            ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION,
            ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR,
            POLICY_CHANGE_LOG.UPDATE_DESCRIPTION,
            TYPE.RETRACTED,
            TYPE.REOPENED,
            TYPE.TRAVEL_UPDATE,
        ],
        readFragments,
    ),
    (action) => (isOldDeckReportAction(action) ? readFragments(action) : undefined),
];

function getEntryHtml(action: ReportAction, place: EntryPlace): string | undefined {
    if (isActionOfType(action, TYPE.ADD_COMMENT)) {
        return undefined;
    }
    for (const word of WORDINGS) {
        const sentence = word(action, place);
        if (sentence) {
            return sentence;
        }
    }
    return undefined;
}

/** Comment HTML as plain text, with the names that the chat shows. */
export const readWithNames = (messageHtml: string): string => Parser.htmlToText(writeOutMentions(messageHtml));

/** An entry's sentence as plain text; nothing when its own message is all there is to say. */
export function getEntryText(action: ReportAction, place: EntryPlace): string | undefined {
    const sentence = getEntryHtml(action, place);
    return sentence && readWithNames(sentence);
}

/** What the chat shows for an entry that nobody wrote. */
export function getSystemMessageHtml(action: ReportAction, getReportName: GetReportName, report = getReport(action.reportID)): string {
    return getEntryHtml(action, {report, getReportName}) ?? readFragments(action);
}
