import Lodex, {setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import {getChangedTotals} from '@src/libs/expenses/getChangedTotals';
import {getReportTransactions, getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getViolationsLodexData} from '@src/libs/expenses/TransactionViolationUtils';
import {isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticMoneyRequestEntities,
    buildOptimisticReportPreview,
    canSubmitReport,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getParentReportAction,
    getReport,
    isExpenseReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isSelectedManagerQuillby,
    updateReportPreview,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import {Parser} from '@src/libs/text/Parser';
import {describeTagLists, getPolicy, hasDependentTags, isPaidGroupPolicy, isSubmittedOnSchedule} from '@src/libs/workspaces/PolicyUtils';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {getNextStepUpdates} from '../getNextStepUpdates';
import {getExpensesAfter} from '../updates';
import {buildExpense, getExpenseParameters} from './buildExpense';
import {beginChatWith, findExpenseChat, getPerson} from './expenseChat';
import type {ExpenseChat} from './expenseChat';
import {buildReportForExpense, findReportForExpense, getManagerWith, nameByFormula} from './expenseReport';
import {getSearchLodexUpdate} from './getSearchLodexUpdate';
import {addEntry, addExpense, addReport, addThread, changeReport, getNewestEntryFields, within} from './newRecords';
import type {ExpenseFields, ParticipantParams, PolicyParams} from './types';

const {POLICY_CATEGORIES, POLICY_TAGS, REPORT_ACTIONS, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

export interface MoneyRequestParams {
    /** Where the flow began: a chat, or the report that should take the expense. */
    parentChatReport?: Report;
    /** A chat that the caller has found or begun itself. */
    chat?: ExpenseChat;
    participantParams: ParticipantParams;
    policyParams?: PolicyParams;
    /** With the description as HTML. */
    transactionParams: ExpenseFields;
    moneyRequestReportID?: string;
    /** What the last call of the same turn gave back: the store does not show it yet. */
    existingIOUReport?: Report;
    /** The draft, or with `existingTransactionID` the saved expense that moves. */
    existingTransaction?: Transaction;
    existingTransactionID?: string;
    optimisticChatReportID?: string;
    optimisticCreatedReportActionID?: string;
    optimisticReportPreviewActionID?: string;
    shouldGenerateTransactionThreadReport?: boolean;
    /** What a refused expense stays with. With null nothing of it stays, for a caller that shows the error elsewhere. */
    errors?: Errors | null;
}

function addToReport(
    before: Report,
    expense: Transaction,
    entry: ReportAction,
    policy: Policy | undefined,
    isNew: boolean,
): {report: Report; lodexData: LodexData} {
    const totals = getChangedTotals(before, [{after: expense}]);
    // Until somebody gives it another name
    const isNamedByFormula = isNew || before.reportName === nameByFormula(before, policy);
    const expenses = getExpensesAfter(before.reportID, [{before: expense, after: expense}]);
    const changes = {
        ...totals,
        ...getNewestEntryFields(isNew ? undefined : before, entry),
        ...(isExpenseReport(before) && {managerID: getManagerWith(expense, before, policy)}),
        ...(isExpenseReport(before) && isNamedByFormula && {reportName: nameByFormula({...before, ...totals}, policy, expenses)}),
    };
    return {report: {...before, ...changes}, lodexData: changeReport(before, changes)};
}

/** The preview of a report that had one moves to the end of its chat. */
function updatePreview(chatID: string, known: ReportAction<'REPORTPREVIEW'>, preview: ReportAction<'REPORTPREVIEW'>): LodexData {
    const {message, created, childMoneyRequestCount, childLastMoneyRequestComment, childRecentReceiptTransactionIDs} = preview;
    const key = `${REPORT_ACTIONS}${chatID}` as const;
    const changes = {
        message,
        created,
        childLastActorAccountID: getCurrentUserAccountID(),
        childMoneyRequestCount,
        childLastMoneyRequestComment,
        childRecentReceiptTransactionIDs,
    };
    // Should the expense that began the report be refused, this one begins it at the service.
    const confirmed = known.isOptimisticAction ? addEntry(chatID, known).successData : [];
    return joinUpdates(optimisticMerge(key, {[known.reportActionID]: changes}), {successData: confirmed});
}

function findViolations(transaction: Transaction, {policy, policyTagList, policyCategories}: PolicyParams): TransactionViolations {
    if (!policy || !isPaidGroupPolicy(policy)) {
        return [];
    }
    const tagLists = policyTagList ?? Lodex.getCached(`${POLICY_TAGS}${policy.id}`);
    const categories = policyCategories ?? Lodex.getCached(`${POLICY_CATEGORIES}${policy.id}`);
    return getViolationsLodexData(transaction, [], policy, tagLists, categories, hasDependentTags(policy, tagLists)).value;
}

function addViolations({transactionID}: Transaction, violations: TransactionViolations): LodexData {
    const key = `${TRANSACTION_VIOLATIONS}${transactionID}` as const;
    return {optimisticData: [setUpdate(key, violations)], failureData: [setUpdate(key, Lodex.getCached(key) ?? null)]};
}

function getChat(params: MoneyRequestParams): ExpenseChat {
    const {participant} = params.participantParams;
    const chatReport = findExpenseChat(params.parentChatReport, participant);
    return chatReport
        ? {chatReport}
        : beginChatWith(
              getPerson(participant),
              params.optimisticChatReportID,
              params.optimisticCreatedReportActionID,
              params.errors !== null,
          );
}

/** Each invoice is a report of its own, and so is an expense of the test drive, which is paid at once. */
function findReport(params: MoneyRequestParams, chat: Report): Report | undefined {
    const {existingIOUReport, moneyRequestReportID, parentChatReport, participantParams, transactionParams} = params;
    if (isInvoiceRoom(chat) || transactionParams.isTestDrive || isSelectedManagerQuillby(getPerson(participantParams.participant).login)) {
        return undefined;
    }
    const chosen =
        getReport(moneyRequestReportID) ?? (isMoneyRequestReport(parentChatReport) ? getReport(parentChatReport?.reportID) : undefined);
    return existingIOUReport ?? findReportForExpense(chat, chosen);
}

interface PreviewParams {
    chatReport: Report;
    /** The expense's report, unless it begins with this expense. */
    found: Report | undefined;
    iouReport: Report;
    transaction: Transaction;
    description: string;
    previewID: string;
    errors: Errors | undefined;
    created: string;
}

/** The entry in the chat that stands for the report, with the new expense counted in. */
function showInPreview({chatReport, found, iouReport, transaction, description, previewID, errors, created}: PreviewParams) {
    const storedPreview = found && getParentReportAction(found);
    const knownPreview = isReportPreviewAction(storedPreview) ? storedPreview : undefined;
    const reportPreviewAction = {
        ...(knownPreview
            ? updateReportPreview(iouReport, knownPreview, false, description, transaction)
            : buildOptimisticReportPreview(chatReport, iouReport, description, transaction, undefined, previewID)),
        accountID: undefined,
        created,
        childMoneyRequestCount: iouReport.transactionCount,
    };
    const {reportID: chatID} = chatReport;
    if (knownPreview) {
        return {reportPreviewAction, lodexData: updatePreview(chatID, knownPreview, reportPreviewAction)};
    }
    const added = addEntry(chatID, reportPreviewAction, errors);
    // The preview of a report that exists is only out of sight, and stays whatever becomes of this expense.
    return {
        reportPreviewAction,
        lodexData: found ? {...added, failureData: addEntry(chatID, reportPreviewAction).successData} : added,
    };
}

/**
 * Everything that a new expense needs: its chat and report, found or made, the expense with its entry and thread, the preview, the
 * violations and the next step. Gives the records, their IDs, the command's parameters, and the three lists.
 */
export function getMoneyRequestInformation(params: MoneyRequestParams) {
    const {participantParams, policyParams, transactionParams: fields, existingTransaction, existingTransactionID} = params;
    const {
        participant,
        payeeAccountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID,
        payeeEmail = getCurrentUserEmail(),
    } = participantParams;
    const errors = params.errors === null ? undefined : (params.errors ?? errorWithTranslationKey('iou.error.genericCreateFailureMessage'));
    const {chatReport, createdActionID, lodexData: chatData = {}} = params.chat ?? getChat(params);
    const chatID = chatReport.reportID;
    const isInWorkspace = isPolicyExpenseChat(chatReport) || isInvoiceRoom(chatReport);
    const policy = isInWorkspace ? (getPolicy(chatReport.policyID) ?? policyParams?.policy) : undefined;
    const payer = getPerson(participant);

    const found = findReport(params, chatReport);
    const previewID = found?.parentReportActionID ?? params.optimisticReportPreviewActionID ?? rand64();
    const currency = (isPolicyExpenseChat(chatReport) && policy?.outputCurrency) || fields.currency;
    const worth = currency === fields.currency ? fields.amount : 0;
    const before = found ?? buildReportForExpense({chat: chatReport, payer, payeeAccountID, previewID, currency, amount: worth});
    const {reportID} = before;

    const transaction = buildExpense(fields, {reportID, report: before, policy, existingTransaction, existingTransactionID});
    const description = Parser.htmlToText(fields.comment ?? '');
    const [, createdEntry, iouAction, thread, threadCreatedEntry] = buildOptimisticMoneyRequestEntities({
        iouReport: before,
        type: CONST.IOU.REPORT_ACTION_TYPE.CREATE,
        amount: fields.amount,
        currency: fields.currency,
        comment: description,
        payeeEmail,
        participants: payer.accountID ? [payer] : [],
        transactionID: transaction.transactionID,
        existingTransactionThreadReportID: fields.linkedTrackedExpenseReportAction?.childReportID,
        linkedTrackedExpenseReportAction: fields.linkedTrackedExpenseReportAction,
        shouldGenerateTransactionThreadReport:
            params.shouldGenerateTransactionThreadReport !== false || !!fields.linkedTrackedExpenseReportAction?.childReportID,
    });
    const {report: iouReport, lodexData: totalsData} = addToReport(before, transaction, iouAction, policy, !found);

    const preview = showInPreview({chatReport, found, iouReport, transaction, description, previewID, errors, created: iouAction.created});
    const {reportPreviewAction} = preview;
    const search = getSearchLodexUpdate({
        participant: {...participant, ...payer},
        transaction,
        iouReport,
        iouAction,
        policy,
        transactionThreadReportID: thread?.reportID,
        isFromOneTransactionReport: iouReport.transactionCount === 1,
        isInvoice: isInvoiceRoom(chatReport),
    });

    const transactions = [...getReportTransactions(reportID), transaction];
    const awaitsSubmit = !isSubmittedOnSchedule(policy) && canSubmitReport(iouReport, policy, transactions);
    const violations = isExpenseReport(iouReport) ? findViolations(transaction, {...policyParams, policy}) : undefined;
    // The others' are in the store already.
    const breaksRule = violations?.some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION);
    const records = [
        // A report that is refused with its first expense stays with it, and so does what it comes to.
        found || !errors ? totalsData : {...totalsData, failureData: []},
        changeReport(chatReport, {
            ...getNewestEntryFields(chatReport, reportPreviewAction),
            iouReportID: reportID,
            ...(awaitsSubmit && {hasOutstandingChildRequest: true}),
        }),
        preview.lodexData,
        addExpense(transaction, errors, getTransaction(existingTransactionID)),
        addEntry(reportID, iouAction, errors),
        addThread(thread, threadCreatedEntry, errors),
        violations ? addViolations(transaction, violations) : {},
        getNextStepUpdates({report: iouReport, policy, transactions, hasViolations: breaksRule || undefined}),
        search ?? {},
    ];
    const ids = {
        payerAccountID: payer.accountID,
        payerEmail: payer.login,
        policyID: policy?.id,
        chatReportID: chatID,
        createdChatReportActionID: createdActionID,
        moneyRequestReportID: reportID,
        moneyRequestCreatedReportActionID: found ? undefined : createdEntry.reportActionID,
        reportPreviewReportActionID: previewID,
        transactionID: transaction.transactionID,
        moneyRequestPreviewReportActionID: iouAction.reportActionID,
        transactionThreadReportID: thread?.reportID,
        createdReportActionIDForThread: threadCreatedEntry?.reportActionID,
    };
    return {
        chatReport,
        iouReport,
        transaction,
        iouAction,
        reportPreviewAction,
        /** Only for a report that begins with this expense. */
        createdIOUReportAction: found ? undefined : createdEntry,
        ids,
        parameters: {
            ...getExpenseParameters(fields, transaction),
            ...(policy && transaction.tag && {tagLists: describeTagLists(policy.id)}),
            ...ids,
        },
        lodexData: within(chatData, within(found ? {} : addReport(before, createdEntry, errors), joinUpdates(...records))),
    };
}

export type MoneyRequestInformation = ReturnType<typeof getMoneyRequestInformation>;
