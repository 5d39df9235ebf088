/*
 * Decides from stored reports, report actions, policies and transactions whether a report belongs
 * in the chat list, whether something in it waits for the current user, and which violations and
 * errors it carries. The attention check tests its reasons in a fixed order and returns the first
 * that holds; the list decision is built the same way and uses the attention check as one of its
 * steps. Errors of actions and of report fields are gathered separately and then flattened into
 * one map. generateReportAttributes combines violations, errors and attention for one report.
 * Stored data is only read here.
 */
import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/ErrorUtils';
import {translateLocal} from '@src/libs/Localize';
import {Permissions} from '@src/libs/Permissions';
import {getPolicy} from '@src/libs/PolicyUtils';
import {
    findOneTransactionThreadReportID,
    getLinkedTransactionID,
    getOriginalMessage,
    isActionableCardFraudAlert,
    isActionableJoinRequestPendingReportAction,
    isCreatedAction,
    isDeletedAction,
    isMoneyRequestAction,
    isPendingRemove,
    isReportPreviewAction,
    isSplitBillAction,
    isTrackExpenseAction,
    shouldReportActionBeVisible,
    wasActionTakenByCurrentUser,
} from '@src/libs/ReportActionsUtils';
import {
    getReportTransactions,
    getTransaction,
    hasMissingScanFields,
    hasViolationOfType,
    hasVisibleViolationsForUser,
    isPendingCardTransaction,
} from '@src/libs/TransactionUtils';
import type {AllTransactionViolations} from '@src/libs/TransactionUtils';
import type {ReportAttributes} from '@src/types/lodex/Derived';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/ReportAction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {
    getParticipantAccountIDs,
    isAdminRoom,
    isAnnounceRoom,
    isArchivedNonExpenseReport,
    isChatReport,
    isChatThread,
    isDefaultRoom,
    isExpenseReport,
    isInvoiceReport,
    isInvoiceRoom,
    isOpenTaskReport,
    isPolicyExpenseChat,
    isProcessingReport,
    isReportManager,
    isSelfDM,
    isSettled,
    isThread,
} from './kinds';
import {hasMissingInvoiceBankAccount} from './money';
import {getIOUReportActionToApproveOrPay} from './payment';
import {
    canUserPerformWriteAction,
    getReportNotificationPreference,
    hasTallivoGuidesEmails,
    isCurrentUserSubmitter,
    isEmptyReport,
    isExpenseRequest,
    isListedWhenEmpty,
    isOneTransactionThread,
    isUnread,
    isUnreadWithMention,
    isUsableReportRecord,
} from './predicates';
import {getAllReportActions, getCurrentUserEmail, getParentReportAction, getReport, getReportsOfPolicy} from './store';
import type {AllReportActions} from './store';

/** Why a report is listed, what in it waits for the user, and what went wrong. */

const {REPORT_IN_LHN_REASONS, REQUIRES_ATTENTION_REASONS} = CONST;

/**
 * An alert without a readable original message counts as unresolved too, because the optional
 * chain then gives undefined.
 */
export function getUnresolvedCardFraudAlertAction(reportID: string | undefined): ReportAction | undefined {
    return Object.values(getAllReportActions(reportID)).find(
        (action) => isActionableCardFraudAlert(action) && !getOriginalMessage(action)?.resolution,
    );
}

const findJoinRequest = (reportID: string) => Object.values(getAllReportActions(reportID)).find(isActionableJoinRequestPendingReportAction);

/**
 * reportAction is the entry that the reason points at. It stays empty when the reason concerns the
 * report as a whole, as with an unread mention, or when no matching entry was found.
 */
interface AttentionResult {
    reason: ValueOf<typeof REQUIRES_ATTENTION_REASONS>;
    reportAction?: ReportAction;
}

/** Whether a workspace pays nothing back, and the report is made of card charges that the bank has yet to post. */
function isOnlyWaitingForCards(report: Report, preview: ReportAction | undefined): boolean {
    // The transactions belong to the report behind the preview, not to the chat that shows it.
    const transactions = getReportTransactions(preview?.childReportID);
    const isNobodyToPay = getPolicy(report.policyID)?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
    // The length check matters because every() is true for an empty list: without it, a workspace
    // that doesn't reimburse would seem to wait for cards when there are no charges at all, and
    // its outstanding requests would be passed over. One posted charge among three also gives
    // false.
    return isNobodyToPay && transactions.length > 0 && transactions.every(isPendingCardTransaction);
}

/**
 * The first check that holds wins, so the order of the checks is the priority of the reasons: an
 * admin room with both a join request and an unread mention gives HAS_JOIN_REQUEST. The result is
 * null when nothing waits for the user.
 */
export function getReasonAndReportActionThatRequiresAttention(
    report: Report | null | undefined,
    parentReportAction?: ReportAction,
    isReportArchived = false,
): AttentionResult | null {
    if (!report) {
        return null;
    }
    // This stands above the archive check, so an unresolved fraud alert still asks for attention
    // in an archived report. The reasons further down don't apply there.
    const fraudAlert = getUnresolvedCardFraudAlertAction(report.reportID);
    if (fraudAlert) {
        return {reason: REQUIRES_ATTENTION_REASONS.HAS_UNRESOLVED_CARD_FRAUD_ALERT, reportAction: fraudAlert};
    }
    if (isReportArchived) {
        return null;
    }
    const joinRequest = isAdminRoom(report) ? findJoinRequest(report.reportID) : undefined;
    if (joinRequest) {
        return {reason: REQUIRES_ATTENTION_REASONS.HAS_JOIN_REQUEST, reportAction: joinRequest};
    }
    if (isUnreadWithMention(report)) {
        return {reason: REQUIRES_ATTENTION_REASONS.IS_UNREAD_WITH_MENTION};
    }
    const isOpenTask = isOpenTaskReport(report) && !isDeletedParent(parentReportAction);
    // Access must be exactly false; an undefined hasParentAccess does not make it the user's turn.
    // The user must also manage the report, which has to be an open task or an expense report in
    // processing.
    const isOwnTurn =
        report.hasParentAccess === false &&
        isReportManager(report) &&
        (isOpenTask || (isExpenseReport(report) && isProcessingReport(report)));
    if (report.hasOutstandingChildTask || isOwnTurn) {
        // The action only tells where to look. If none has a task as its child, reportAction is
        // undefined and the reason is returned all the same.
        const reportAction = Object.values(getAllReportActions(report.reportID)).find(
            ({childType}) => childType === CONST.REPORT.TYPE.TASK,
        );
        return {reason: REQUIRES_ATTENTION_REASONS.IS_WAITING_FOR_ASSIGNEE_TO_COMPLETE_ACTION, reportAction};
    }
    const preview = getIOUReportActionToApproveOrPay(report);
    // Either the flag or a preview is enough, so reportAction may be undefined here. When only
    // unposted card charges are left, control goes on to the invoice checks instead of ending with
    // null.
    if ((report.hasOutstandingChildRequest || preview) && !isOnlyWaitingForCards(report, preview)) {
        return {reason: REQUIRES_ATTENTION_REASONS.HAS_CHILD_REPORT_AWAITING_ACTION, reportAction: preview};
    }
    const {HAS_MISSING_INVOICE_BANK_ACCOUNT} = REQUIRES_ATTENTION_REASONS;
    if (hasMissingInvoiceBankAccount(report.reportID) && !isSettled(report)) {
        return {reason: HAS_MISSING_INVOICE_BANK_ACCOUNT};
    }
    // In an invoice room the missing account may also concern an invoice shown by a preview, so
    // each child report gets the test that the room itself got above. Settled invoices are passed
    // over.
    if (isInvoiceRoom(report)) {
        const reportAction = Object.values(getAllReportActions(report.reportID)).find(
            (action) =>
                isReportPreviewAction(action) &&
                hasMissingInvoiceBankAccount(action.childReportID) &&
                !isSettled(getReport(action.childReportID)),
        );
        return reportAction ? {reason: HAS_MISSING_INVOICE_BANK_ACCOUNT, reportAction} : null;
    }
    return null;
}

/**
 * Without a parent action the answer is false, so a task whose parent was not handed in still
 * counts as open.
 */
const isDeletedParent = (action: ReportAction | undefined) => !!action && isDeletedAction(action);

/**
 * Gives the answer of the check above as yes or no, so the two agree for the same arguments.
 */
export function requiresAttentionFromCurrentUser(
    report: Report | null | undefined,
    parentReportAction?: ReportAction,
    isReportArchived = false,
): boolean {
    return !!getReasonAndReportActionThatRequiresAttention(report, parentReportAction, isReportArchived);
}

/**
 * A notFound error shuts out any kind of report. Passing undefined as betas falls back to the
 * cached ones, because a default parameter applies to undefined as well.
 */
export function canAccessReport(
    report: Report | null | undefined,
    betas: readonly string[] | undefined = Lodex.getCached(LODEXKEYS.BETAS),
    isReportArchived = false,
): boolean {
    if (report?.errorFields?.notFound) {
        return false;
    }
    // A report that is no default room passes at the first test. A default room needs one of the
    // exceptions below it, and the beta is asked last.
    return (
        !isDefaultRoom(report) ||
        isArchivedNonExpenseReport(report, isReportArchived) ||
        isAdminRoom(report) ||
        isAnnounceRoom(report) ||
        hasTallivoGuidesEmails(getParticipantAccountIDs(report ?? undefined)) ||
        Permissions.isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS, betas, Lodex.getCached(LODEXKEYS.BETA_CONFIGURATION))
    );
}

/** Whether a report keeps an empty chat in the list: the one that is open grew out of it, or people answered below one of its messages. */
function hasLivelyThread(report: Report, currentReportID: string | undefined, isReportArchived: boolean): boolean {
    if (getReport(currentReportID)?.parentReportID === report.reportID) {
        return true;
    }
    const canWrite = canUserPerformWriteAction(report, isReportArchived);
    // Both conditions must hold for the same action: answers below a message that is not visible
    // don't keep the chat in the list. A missing count is taken as 0.
    return Object.entries(getAllReportActions(report.reportID)).some(
        ([key, action]) => (action.childVisibleActionCount ?? 0) > 0 && shouldReportActionBeVisible(action, key, canWrite),
    );
}

/** Submitted without an expense, as an approver sometimes sees it for a moment. */
function isEmptySubmission(report: Report): boolean {
    // The total has to be exactly 0, so a report whose total is undefined is not taken for an
    // empty one.
    if (report.total !== 0 || !isProcessingReport(report)) {
        return false;
    }
    const actions = Object.values(getAllReportActions(report.reportID));
    // A second action of any kind makes this false, even while the total is still 0.
    return actions.length === 1 && isCreatedAction(actions[0]);
}

/**
 * chatReport is used in focus mode only, to find the thread of a single transaction. login and
 * includeDomainEmail work together: without a login the domain test is skipped.
 */
interface ListingParams {
    report: Report | null | undefined;
    chatReport?: Report;
    currentReportId: string | undefined;
    isInFocusMode: boolean;
    betas: readonly string[] | undefined;
    excludeEmptyChats: boolean;
    doesReportHaveViolations: boolean;
    draftComment?: string;
    includeSelfDM?: boolean;
    login?: string;
    includeDomainEmail?: boolean;
    isReportArchived?: boolean;
}

/** Why a report belongs in a list of chats; null when it does not. */
export function reasonForReportToBeInOptionList({
    report,
    chatReport,
    currentReportId,
    isInFocusMode,
    betas,
    excludeEmptyChats,
    doesReportHaveViolations,
    draftComment,
    includeSelfDM = false,
    login,
    includeDomainEmail = false,
    isReportArchived = false,
}: ListingParams): ValueOf<typeof REPORT_IN_LHN_REASONS> | null {
    if (!isUsableReportRecord(report)) {
        return null;
    }
    const isNotificationsChat = !!report.participants && Object.hasOwn(report.participants, CONST.ACCOUNT_ID.NOTIFICATIONS);
    const isUnsupported = Object.values<string | undefined>(CONST.REPORT.UNSUPPORTED_TYPE).includes(report.type);
    // These exclusions stand above the test for the open report, so such a report is left out even
    // while the user is looking at it.
    if (
        (isNotificationsChat && isEmptyReport(report, isReportArchived)) ||
        !canAccessReport(report, betas, isReportArchived) ||
        isOneTransactionThread(report) ||
        isUnsupported
    ) {
        return null;
    }
    // From here on the open report is listed even if it is empty, archived or muted, since all
    // later tests are skipped for it.
    if (report.reportID === currentReportId) {
        return REPORT_IN_LHN_REASONS.IS_FOCUSED;
    }
    // An empty submission is hidden even if it has a draft or a pin, because those are tested
    // later. It stays while it is open, because that was tested before.
    if (isEmptySubmission(report)) {
        return null;
    }
    if (draftComment) {
        return REPORT_IN_LHN_REASONS.HAS_DRAFT_COMMENT;
    }
    // Attention outranks a pin: a pinned report that waits for the user gives HAS_GBR, not
    // PINNED_BY_USER.
    if (requiresAttentionFromCurrentUser(report, undefined, isReportArchived)) {
        return REPORT_IN_LHN_REASONS.HAS_GBR;
    }
    if (report.isPinned) {
        return REPORT_IN_LHN_REASONS.PINNED_BY_USER;
    }
    // The caller has worked out the violations already. Once the request is reimbursed they no
    // longer count, but the report may still be listed for a reason further down.
    if (doesReportHaveViolations && isExpenseRequest(report) && report.statusNum !== CONST.REPORT.STATUS_NUM.REIMBURSED) {
        return REPORT_IN_LHN_REASONS.HAS_IOU_VIOLATIONS;
    }
    const isEmpty = isEmptyReport(report, isReportArchived);
    // The walk through the actions in hasLivelyThread happens for empty chats only, as && stops
    // before it otherwise.
    const isQuiet = isEmpty && !hasLivelyThread(report, currentReportId, isReportArchived);
    // A quiet chat thread goes whatever excludeEmptyChats says; that option is asked only further
    // down.
    if (isChatThread(report) && isQuiet) {
        return null;
    }
    // This has to come before focus mode, which ends with a return in every case and would hide a
    // read room that has this error.
    if (report.errorFields?.addWorkspaceRoom) {
        return REPORT_IN_LHN_REASONS.HAS_ADD_WORKSPACE_ROOM_ERRORS;
    }
    // Drafts, pins, attention and violations have returned above, so in focus mode the remaining
    // reports are listed only when they are unread and not muted.
    if (isInFocusMode) {
        const threadID = findOneTransactionThreadReportID(report, chatReport, getAllReportActions(report.reportID));
        const isMuted = getReportNotificationPreference(report) === CONST.REPORT.NOTIFICATION_PREFERENCE.MUTE;
        return isUnread(report, getReport(threadID)) && !isMuted ? REPORT_IN_LHN_REASONS.IS_UNREAD : null;
    }
    // Archived reports return before empty chats are excluded, so excludeEmptyChats does not
    // remove them.
    if (isArchivedNonExpenseReport(report, isReportArchived)) {
        return REPORT_IN_LHN_REASONS.IS_ARCHIVED;
    }
    if (excludeEmptyChats && isQuiet && isChatReport(report) && !isListedWhenEmpty(report)) {
        return null;
    }
    // includeSelfDM decides only about a chat that got this far; one that is open, pinned or holds
    // a draft was listed above.
    if (isSelfDM(report)) {
        return includeSelfDM ? REPORT_IN_LHN_REASONS.IS_SELF_DM : null;
    }
    if (login && Str.isDomainEmail(login) && !includeDomainEmail) {
        return null;
    }
    const parentReportAction = isThread(report) ? getParentReportAction(report) : undefined;
    // A thread goes together with the message it hangs from. Comparing childReportID makes sure
    // that the message being removed is the one that leads to this report.
    if (isPendingRemove(parentReportAction) && parentReportAction?.childReportID === report.reportID) {
        return null;
    }
    return REPORT_IN_LHN_REASONS.DEFAULT;
}

/** Whether a member's own chat with a workspace has to show that expenses there break a rule. */
export function shouldDisplayViolationsRBRInLHN(report: Report | undefined, allViolations: AllTransactionViolations | undefined): boolean {
    if (!report?.policyID || !allViolations || !isPolicyExpenseChat(report) || isThread(report) || !isCurrentUserSubmitter(report)) {
        return false;
    }
    const policy = getPolicy(report.policyID);
    const {VIOLATION, WARNING, NOTICE} = CONST.VIOLATION_TYPES;
    // All reports of the workspace are searched, not just this chat, and the first hit ends the
    // search. One and the same report must have violations that are visible to the user and at
    // least one of the three types; invoices and reports without transactions are passed over.
    return getReportsOfPolicy(report.policyID).some((other) => {
        const transactions = getReportTransactions(other.reportID);
        return (
            transactions.length > 0 &&
            !isInvoiceReport(other) &&
            hasVisibleViolationsForUser(other, allViolations, getCurrentUserEmail(), policy, transactions) &&
            hasViolationOfType(transactions, allViolations, VIOLATION, WARNING, NOTICE)
        );
    });
}

/** Whether the fields of a report itself break a rule. */
export function hasReportViolations(reportID: string | undefined): boolean {
    const violations = reportID ? Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_VIOLATIONS}${reportID}`) : undefined;
    // Each value is a map of its own, and an empty one does not count: {a: {}} gives false, {a:
    // {b: 1}} gives true.
    return Object.values(violations ?? {}).some((fields) => !isEmptyObject(fields));
}

/** Whether the scan of a receipt left out what the user now has to type. */
function hasScanwiseError(action: ReportAction): boolean {
    // A preview stands for its child report, so that report's actions are searched. Only money
    // requests made by the current user count, and none do once the report is settled.
    if (isReportPreviewAction(action)) {
        const report = getReport(action.childReportID);
        return (
            !isSettled(report) &&
            Object.values(getAllReportActions(action.childReportID)).some(
                (child) =>
                    isMoneyRequestAction(child) &&
                    wasActionTakenByCurrentUser(child) &&
                    hasMissingScanFields(getTransaction(getLinkedTransactionID(child))),
            )
        );
    }
    // Other actions are judged by their own linked transaction, and only if they are a split bill
    // or a tracked expense. Neither settlement nor the person who acted plays a part here.
    return (
        (isSplitBillAction(action) || isTrackExpenseAction(action)) && hasMissingScanFields(getTransaction(getLinkedTransactionID(action)))
    );
}

export function getReportActionWithScanwiseError(reportActions: readonly ReportAction[]): ReportAction | undefined {
    return reportActions.find(hasScanwiseError);
}

/**
 * A value is either a message or a map of messages, which is why getReportErrors has to flatten
 * them.
 */
interface ReportActionErrors {
    errors: Record<string, string | Errors>;
    reportAction?: ReportAction;
}

export function getAllReportActionsErrorsAndReportActionThatRequiresAttention(
    report: Report | undefined,
    reportActions: ReportActions | null | undefined,
    isReportArchived = false,
): ReportActionErrors {
    // Empty entries must go first, since taking errors out of them in the next step would throw.
    // Deleted actions go too, so their errors no longer show.
    const actions = Object.values(reportActions ?? {}).filter((action) => !!action && !isDeletedAction(action));
    const failed = actions.filter(({errors}) => !isEmptyObject(errors));
    // Merging into a new object leaves the stored actions unchanged. If two actions share an error
    // key, the later one wins: {a: 'x'} and {a: 'y'} give {a: 'y'}.
    const errors: ReportActionErrors['errors'] = Object.assign({}, ...failed.map((action) => action.errors));
    const scanwiseAction = isReportArchived ? undefined : getReportActionWithScanwiseError(actions);
    if (scanwiseAction) {
        errors.scanwise = errorWithTranslationKey('iou.error.genericScanwiseFailureMessage');
    }
    // An action with a scan failure is preferred to one that merely failed, even if it comes
    // later. The errors of both are still in the map.
    return {errors, reportAction: scanwiseAction ?? failed[0]};
}

/** Every failure in a report and its entries as one map. */
function getReportErrors(report: Report, reportActions: ReportActions | undefined, isReportArchived: boolean): Errors {
    // Export errors are set apart because they count only while the workspace has a connection.
    const {export: exportErrors, ...errorFields} = report.errorFields ?? {};
    const {errors} = getAllReportActionsErrorsAndReportActionThatRequiresAttention(report, reportActions, isReportArchived);
    const hasConnection = !isEmptyObject(getPolicy(report.policyID)?.connections);
    // Merging drops the names of the fields: {total: {k: 'x'}} becomes {k: 'x'}. Fields without
    // errors add nothing, as Object.assign skips null and undefined.
    const flat: Errors = Object.assign({}, ...Object.values(errorFields), hasConnection ? exportErrors : undefined);
    // Errors of actions go in last and replace field errors with the same key. A plain message
    // stays under its key, while a map is poured in with its own keys.
    for (const [key, error] of Object.entries(errors)) {
        Object.assign(flat, typeof error === 'string' ? {[key]: error} : error);
    }
    return flat;
}

export function hasReportErrorsOtherThanFailedReceipt(
    report: Report,
    chatReport: Report | undefined,
    doesReportHaveViolations: boolean,
    transactionViolations: AllTransactionViolations | undefined,
    reportAttributes?: Record<string, ReportAttributes>,
): boolean {
    if (doesReportHaveViolations) {
        return true;
    }
    // The errors come from attributes generated earlier. Without an entry for this report it
    // counts as having none, and only the thread can still give true.
    const errors = Object.values(reportAttributes?.[report.reportID]?.reportErrors ?? {});
    // A scan failure is known by its text, which may be the translated sentence or the bare key.
    // An error has to differ from both to count here.
    if (
        errors.some(
            (error) =>
                error !== translateLocal('iou.error.genericScanwiseFailureMessage') && error !== 'iou.error.genericScanwiseFailureMessage',
        )
    ) {
        return true;
    }
    const threadID = findOneTransactionThreadReportID(report, chatReport, getAllReportActions(report.reportID));
    return shouldDisplayViolationsRBRInLHN(getReport(threadID), transactionViolations);
}

interface GeneratedAttributes {
    doesReportHasViolations: boolean;
    hasViolationsToDisplayInLHN: boolean;
    hasAnyViolations: boolean;
    reportErrors: Errors;
    hasErrors: boolean;
    oneTransactionThreadReportID?: string;
    parentReportAction?: ReportAction;
    requiresAttention: boolean;
}

interface AttributesParams {
    report: Report;
    chatReport?: Report;
    reportActions?: AllReportActions;
    transactionViolations?: AllTransactionViolations;
    isReportArchived?: boolean;
}

/**
 * The errors and the thread are worked out from the reportActions handed in, whereas the attention
 * check reads the report's actions from the store. Both have to describe the same state for the
 * attributes to agree.
 */
export function generateReportAttributes({
    report,
    chatReport,
    reportActions,
    transactionViolations,
    isReportArchived = false,
}: AttributesParams): GeneratedAttributes {
    const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
    const ownActions = reportActions?.[`${REPORT_ACTIONS}${report.reportID}`];
    // The parent action is filed under the parent report and then under its own ID. If either
    // level is absent, the result is undefined.
    const parentReportAction = report.parentReportActionID
        ? reportActions?.[`${REPORT_ACTIONS}${report.parentReportID}`]?.[report.parentReportActionID]
        : undefined;
    const doesReportHasViolations = hasReportViolations(report.reportID);
    const hasViolationsToDisplayInLHN = shouldDisplayViolationsRBRInLHN(report, transactionViolations);
    const reportErrors = getReportErrors(report, ownActions, isReportArchived);
    // hasAnyViolations is narrower than its two sources joined: violations of the report's own
    // fields count only for its submitter and only until it is settled. doesReportHasViolations
    // keeps the answer without these limits.
    return {
        doesReportHasViolations,
        hasViolationsToDisplayInLHN,
        hasAnyViolations: hasViolationsToDisplayInLHN || (!isSettled(report) && isCurrentUserSubmitter(report) && doesReportHasViolations),
        reportErrors,
        hasErrors: !isEmptyObject(reportErrors),
        oneTransactionThreadReportID: findOneTransactionThreadReportID(report, chatReport, ownActions),
        parentReportAction,
        requiresAttention: requiresAttentionFromCurrentUser(report, parentReportAction, isReportArchived),
    };
}
