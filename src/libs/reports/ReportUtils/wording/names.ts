/*
 * Works out the title of a report from its kind, its parent entry and its expenses. getReportName
 * is the way in: it takes a known derived name first, then sends tasks, money reports, threads and
 * chats each to a helper of their own. Thread titles may mention other reports and so call
 * getReportName again; a module-level set of reports being named stops that from running in
 * circles. A second cache keeps the titles of messages without mentions, and a collator is kept
 * for the current locale. Records that a caller leaves out are read from the store.
 */
import CONST from '@src/constants/CONST';
import {IntlStore} from '@src/languages/IntlStore';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {
    getLinkedTransactionID,
    getReportActionMessage,
    getReportActionMessageText,
    isActionOfType,
    isDeletedAction,
    isExpenseThreadParentAction,
    isHiddenByModeration,
    isMoneyRequestAction,
    isPendingRemove,
    isReversedTransaction,
    isSentMoneyReportAction,
    isTrackExpenseAction,
} from '@src/libs/reports/ReportActionsUtils';
import {
    getDescription,
    getReportTransactions,
    getTransaction,
    hasMissingScanFields,
    isFetchingRoute,
    isReceiptBeingScanned,
} from '@src/libs/expenses/TransactionUtils';
import type {Transactions} from '@src/libs/expenses/TransactionUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import {getEntryText} from './entryWording';
import {
    getParticipantAccountIDs,
    isArchivedNonExpenseReport,
    isChatRoom,
    isChatThread,
    isClosedReport,
    isExpenseReport,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isOpenExpenseReport,
    isOpenInvoiceReport,
    isPolicyExpenseChat,
    isProcessingReport,
    isReportApproved,
    isSelfDM,
    isSettled,
    isTaskReport,
} from '../kinds';
import {getFormattedAmount, getIOUReportActionDisplayMessage, getMoneyRequestSpendBreakdown} from '../money/totals';
import {getDisplayNameForParticipant, getParticipantsAccountIDsForDisplay, writeOutMentions} from './participants';
import {getPolicyName} from './policyName';
import {hasNonReimbursableTransactions, isInvoiceReceiver, isReportArchived as isArchivedInStore} from '../predicates';
import {
    getCurrentUserAccountID,
    getParentReport,
    getParentReportAction,
    getReport,
    getReportMetadata,
    getReportOrDraftReport,
} from '../store';
import type {Reports} from '../store';

/** What reports are called. */

const {TYPE} = CONST.REPORT.ACTIONS;
const {DISPLAY_PARTICIPANTS_LIMIT, REPORT_NAME_LIMIT} = CONST;

/**
 * Kept between calls because building an Intl.Collator costs far more than a comparison, and
 * sorting calls this once per pair.
 */
let collator: {locale: string; compare: (a: string, b: string) => number} | undefined;

/** Compares names the way the language in use orders them, for rules outside screens. */
export function compareNames(a: string, b: string): number {
    const locale = IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT;
    if (collator?.locale !== locale) {
        // With numeric ordering 'Room 2' comes before 'Room 10', where plain text order would put
        // it after.
        collator = {locale, compare: new Intl.Collator(locale, {usage: 'sort', numeric: true, caseFirst: 'upper'}).compare};
    }
    return collator.compare(a, b);
}

/** Whoever an invoice goes to. */
export function getInvoicePayerName(report: Report | null | undefined, invoiceReceiverPolicy?: Policy): string {
    // An individual is named from the personal details. For a workspace the given policy comes
    // first, then the stored one, then the room's name, which counts only if a receiver is set.
    const receiver = report?.invoiceReceiver;
    if (receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL) {
        return getDisplayNameForParticipant({accountID: receiver.accountID});
    }
    // The sending side seldom belongs to the paying workspace, and knows it only by the room's name.
    return (invoiceReceiverPolicy ?? getPolicy(receiver?.policyID))?.name ?? (receiver ? report?.reportName : '') ?? '';
}

/** Each side of an invoice room sees the other one's name. */
function getInvoicesChatName(report: Report, invoiceReceiverPolicy?: Policy): string {
    return isInvoiceReceiver(report, invoiceReceiverPolicy) ? getPolicyName({report}) : getInvoicePayerName(report, invoiceReceiverPolicy);
}

interface MoneyRequestReportNameOptions {
    report: Report;
    policy?: Policy;
    invoiceReceiverPolicy?: Policy;
}

/**
 * The order of the checks decides the wording, since several can hold at once: an approved report
 * that also waits on a bank account reads as approved.
 */
export function getMoneyRequestReportName({report, policy, invoiceReceiverPolicy}: MoneyRequestReportNameOptions): string {
    // Only an expense report uses its stored name here; for other kinds the title is composed from
    // payer and amount even if reportName is filled.
    if (isExpenseReport(report) && report.reportName) {
        return report.reportName;
    }
    const {totalDisplaySpend} = getMoneyRequestSpendBreakdown(report);
    const amount = convertToDisplayString(totalDisplaySpend, report.currency);
    // The manager is the payer by default, which the next checks replace with the workspace for
    // expense reports and with the invoice's receiver for invoices.
    let payer = getDisplayNameForParticipant({accountID: report.managerID});
    if (isExpenseReport(report)) {
        // The parent chat is asked for the workspace name first; the expense report itself serves
        // when the parent is not in the store.
        payer = getPolicyName({report: getParentReport(report) ?? report, policy});
    } else if (isInvoiceReport(report)) {
        payer = getInvoicePayerName(getReport(report.chatReportID), invoiceReceiverPolicy);
    }

    if (isReportApproved(report)) {
        return translateLocal('iou.managerApprovedAmount', {manager: payer, amount});
    }
    if (report.isWaitingOnBankAccount) {
        return `${translateLocal('iou.payerPaidAmount', {payer, amount})} ${CONST.DOT_SEPARATOR} ${translateLocal('iou.pending')}`;
    }
    // This sentence names the owner, who spent the money, instead of the payer used in the others.
    if (!isSettled(report) && hasNonReimbursableTransactions(report.reportID)) {
        return translateLocal('iou.payerSpentAmount', {payer: getDisplayNameForParticipant({accountID: report.ownerAccountID}), amount});
    }
    // A total of zero that gets this far reads as owed whatever the report's state, so that no
    // title says that nothing was paid.
    if (isProcessingReport(report) || isOpenExpenseReport(report) || isOpenInvoiceReport(report) || totalDisplaySpend === 0) {
        return translateLocal('iou.payerOwesAmount', {payer, amount});
    }
    return translateLocal('iou.payerPaidAmount', {payer, amount});
}

interface TransactionReportNameOptions {
    reportAction: ReportAction | undefined;
    transactions?: Transactions;
    reports?: Reports;
}

/** The thread of one expense. */
export function getTransactionReportName({reportAction, transactions, reports}: TransactionReportNameOptions): string {
    // Reversed and deleted entries are settled before the lookup, so their titles do not depend on
    // the transaction still being there.
    if (isReversedTransaction(reportAction)) {
        return translateLocal('parentReportAction.reversedTransaction');
    }
    if (isDeletedAction(reportAction)) {
        return translateLocal('parentReportAction.deletedExpense');
    }
    const transaction = getTransaction(getLinkedTransactionID(reportAction), transactions);
    // Without the transaction only the entry is left to go by, so the title is a general word with
    // no amount.
    if (!transaction) {
        return translateLocal(isTrackExpenseAction(reportAction) ? 'iou.createExpense' : 'iou.expense');
    }
    // Scanning is tested before missing fields, so a receipt still being read is not reported as
    // lacking details when both hold.
    if (isReceiptBeingScanned(transaction)) {
        return translateLocal('iou.receiptScanning', {count: 1});
    }
    if (hasMissingScanFields(transaction)) {
        return translateLocal('iou.receiptMissingDetails');
    }
    // An empty modifiedMerchant counts as no change and lets the original merchant through.
    const merchant = transaction.modifiedMerchant || transaction.merchant;
    // While the route is being fetched, a merchant that equals the pending text in the current
    // language is the whole title, without an amount.
    if (isFetchingRoute(transaction) && merchant === translateLocal('iou.fieldPending')) {
        return merchant;
    }
    if (isSentMoneyReportAction(reportAction)) {
        return getIOUReportActionDisplayMessage(reportAction, transaction);
    }
    return translateLocal('iou.threadExpenseReportName', {
        formattedAmount: getFormattedAmount(transaction, reports),
        comment: Parser.htmlToText(writeOutMentions(getDescription(transaction))),
    });
}

/**
 * Captures the digits of the report ID, quoted or not, from self-closing and from empty paired
 * mentions. The global flag is needed by matchAll, which works on a copy of the expression, so
 * nested calls do not disturb each other's position.
 */
const REPORT_MENTION = /<mention-report\s+reportID="?(\d+)"?\s*(?:\/>|><\/mention-report>)/gi;

/** Titles of threads by the message that they grow out of, where that mentions nothing whose name may change. An edited one has another time. */
const threadTitles = new Map<string, string>();
/** Threads may mention each other; a name that is being worked out is not asked for again. */
const reportsBeingNamed = new Set<string>();

function getMessageAsTitle(reportAction: ReportAction, reportID: string): string {
    const message = getReportActionMessage(reportAction);
    // Without HTML there are no mentions to resolve, so the plain text is the title and the cache
    // is not touched.
    if (!message?.html) {
        return message?.text ?? '';
    }
    const key = `${reportID}_${reportAction.reportActionID}_${reportAction.lastModified}`;
    const known = threadTitles.get(key);
    if (known !== undefined) {
        return known;
    }
    // Must be set before the loop below. If thread 1 mentions thread 2 and that one mentions 1,
    // naming 1 asks for 2, which finds 1 in the set and leaves it out, and both calls end.
    reportsBeingNamed.add(reportID);
    const reportIDToName: Record<string, string> = {};
    for (const [, mentionedID = ''] of message.html.matchAll(REPORT_MENTION)) {
        if (!reportsBeingNamed.has(mentionedID)) {
            reportIDToName[mentionedID] = getReportName(getReportOrDraftReport(mentionedID));
        }
    }
    // Released once the nested names are done, otherwise later titles would leave this report's
    // name out.
    reportsBeingNamed.delete(reportID);
    const title = Parser.htmlToText(writeOutMentions(message.html), {reportIDToName});
    // A title with a mention of a person or report depends on names that can change, so it is
    // worked out anew on each call.
    if (!message.html.includes('<mention-')) {
        threadTitles.set(key, title);
    }
    return title;
}

/** Their text is the whole sentence already. */
const TYPES_WITH_TEXT = [TYPE.REIMBURSED, TYPE.SUBMITTED, TYPE.APPROVED, TYPE.UNAPPROVED, TYPE.FORWARDED, TYPE.CREATED] as const;

function getThreadTitle(reportAction: ReportAction, report: Report): string {
    // The place is the parent report, where the message was written, and not the thread that is
    // being named.
    const place = {report: getReportOrDraftReport(report.parentReportID), getReportName, shouldUseShortNames: false};
    return (
        getEntryText(reportAction, place) ??
        (isActionOfType(reportAction, ...TYPES_WITH_TEXT)
            ? getReportActionMessageText(reportAction)
            : getMessageAsTitle(reportAction, report.reportID))
    );
}

function getChatThreadName(
    report: Report,
    parentReportAction: ReportAction | undefined,
    records: Pick<TransactionReportNameOptions, 'transactions' | 'reports'>,
): string {
    // Expense threads leave before the general checks, so a deleted expense gets its own wording
    // and not that of a deleted message.
    if (isMoneyRequestAction(parentReportAction) && isExpenseThreadParentAction(parentReportAction)) {
        return getTransactionReportName({reportAction: parentReportAction, ...records});
    }
    if (!parentReportAction) {
        return getGivenName(report);
    }
    // Tested before deletion, so an entry that is both hidden and deleted reads as hidden.
    if (isPendingRemove(parentReportAction) || isHiddenByModeration(parentReportAction)) {
        return translateLocal('parentReportAction.hiddenMessage');
    }
    if (isDeletedAction(parentReportAction)) {
        return translateLocal('parentReportAction.deletedMessage');
    }
    // A title is a single line: every run of whitespace, line breaks included, becomes one space,
    // and the ends are trimmed.
    return getThreadTitle(parentReportAction, report).replace(/\s+/g, ' ').trim();
}

/** A name that somebody chose, and not the one that stands in until somebody does. */
function getGivenName(report: Report | undefined): string {
    return report?.reportName === CONST.REPORT.DEFAULT_REPORT_NAME ? '' : (report?.reportName ?? '');
}

interface GroupChatParticipant {
    accountID: number;
    login?: string;
}

/**
 * A chosen name wins over everything else. Otherwise the title lists the members, either those
 * passed in or the report's participants without those whose removal is pending.
 */
export function getGroupChatName(
    participants?: readonly GroupChatParticipant[],
    shouldApplyLimit = false,
    report?: Report,
    reportMetadata: ReportMetadata | undefined = getReportMetadata(report?.reportID),
): string {
    const givenName = getGivenName(report);
    if (givenName) {
        return givenName;
    }
    // Holds account IDs as the metadata gives them, and the lookup below converts to strings to
    // match. A list passed in by the caller is not checked against it.
    const leaving = new Set(
        reportMetadata?.pendingChatMembers?.flatMap((member) => (member.pendingAction === 'delete' ? member.accountID : [])),
    );
    const members: readonly GroupChatParticipant[] =
        participants ?? getParticipantAccountIDs(report).flatMap((accountID) => (leaving.has(String(accountID)) ? [] : [{accountID}]));
    // The cut comes before the sorting, so the order of the members, not the alphabet, decides who
    // is named.
    const named = shouldApplyLimit ? members.slice(0, DISPLAY_PARTICIPANTS_LIMIT) : members;
    // With one member, or none, a sentence made for a single name replaces the list.
    if (named.length <= 1) {
        return translateLocal('groupChat.defaultReportName', {displayName: getDisplayNameForParticipant({accountID: named[0]?.accountID})});
    }
    // A member without a display name goes by the formatted login, and is dropped if that is empty
    // too.
    const names = named
        .map(({accountID, login}) => getDisplayNameForParticipant({accountID, shouldUseShortForm: true}) || formatPhoneNumber(login))
        .filter(Boolean)
        .sort(compareNames);
    // The dots tell of members left out, not of text cut at REPORT_NAME_LIMIT. They are added
    // after that cut, so the result can be three characters longer than the limit.
    return `${names.join(', ').slice(0, REPORT_NAME_LIMIT)}${named.length < members.length ? '...' : ''}`;
}

/** A chat between people goes by the names of the others. */
function getNamesOfOthers(report: Report): string {
    const accountIDs = getParticipantsAccountIDsForDisplay(report, false, false, true);
    const shown = accountIDs.slice(0, DISPLAY_PARTICIPANTS_LIMIT);
    // The short form depends on how many others there are in all: one other person is given the
    // full name, two or more the short ones.
    const names = shown
        .map((accountID) => getDisplayNameForParticipant({accountID, shouldUseShortForm: accountIDs.length > 1}))
        .filter(Boolean);
    return `${names.join(', ')}${shown.length < accountIDs.length ? '...' : ''}`;
}

/** The user's own chat with a workspace goes by the workspace, those of others by the person. */
function getPolicyExpenseChatName(report: Report, policy?: Policy): string {
    // An owner whose name comes out empty also leads to the workspace name, so the title does not
    // stay blank for want of a person.
    const owner = report.isOwnPolicyExpenseChat ? '' : getDisplayNameForParticipant({accountID: report.ownerAccountID});
    return owner || getPolicyName({report, policy});
}

function getTaskName(report: Report, parentReportAction: ReportAction | undefined): string {
    if (parentReportAction && isDeletedAction(parentReportAction)) {
        return translateLocal('parentReportAction.deletedTask');
    }
    // Task titles can hold HTML and mentions, so names are written in before the markup is turned
    // into text.
    return Parser.htmlToText(writeOutMentions(report.reportName ?? '')).trim();
}

/** The kinds of report whose name says when they are archived. */
function getChatName(report: Report, policy: Policy | undefined, invoiceReceiverPolicy: Policy | undefined): string {
    // The first kind that matches decides. Chats that match none of them are named after the other
    // people, and after their stored name only if that gives nothing.
    if (isInvoiceRoom(report)) {
        return getInvoicesChatName(report, invoiceReceiverPolicy);
    }
    if (isChatRoom(report)) {
        return report.reportName ?? '';
    }
    if (isPolicyExpenseChat(report)) {
        return getPolicyExpenseChatName(report, policy);
    }
    if (isGroupChat(report)) {
        return getGroupChatName(undefined, true, report);
    }
    if (isSelfDM(report)) {
        return getDisplayNameForParticipant({accountID: getCurrentUserAccountID(), shouldAddCurrentUserPostfix: true});
    }
    return getNamesOfOthers(report) || getGivenName(report);
}

/**
 * The name of any report. Whoever has the records at hand gives them; the rest comes from the store. With the derived attributes of
 * the reports, a name that is known there is taken as it is.
 */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getReportName(
    report: Report | null | undefined,
    policy?: Policy,
    parentReportAction: ReportAction | undefined = getParentReportAction(report),
    invoiceReceiverPolicy?: Policy,
    reports?: Reports,
    reportAttributes?: AttributesByID,
    transactions?: Transactions,
    isReportArchived: boolean = isArchivedInStore(report?.reportID),
): string {
    if (!report) {
        return '';
    }
    // Comes before all other work, and nothing is added to it, the archived note included. An
    // empty name counts as unknown and is worked out below.
    const known = reportAttributes?.[report.reportID]?.reportName;
    if (known) {
        return known;
    }
    // Tasks, money reports and invoices return before the last line, so the names worked out for
    // them get no archived note.
    if (isTaskReport(report)) {
        return getTaskName(report, parentReportAction);
    }
    if (isMoneyRequestReport(report) || isInvoiceReport(report)) {
        // Tested first because a closed report without expenses has a total of zero and would
        // otherwise get a title made for money.
        const isClosedAndEmpty = isClosedExpenseReportWithNoExpenses(report);
        return isClosedAndEmpty
            ? translateLocal('parentReportAction.deletedReport')
            : getMoneyRequestReportName({report, policy, invoiceReceiverPolicy});
    }
    // A thread is named by its parent entry even if it is also one of the kinds that getChatName
    // knows.
    const name = isChatThread(report)
        ? getChatThreadName(report, parentReportAction, {transactions, reports})
        : getChatName(report, policy, invoiceReceiverPolicy);
    return isArchivedNonExpenseReport(report, isReportArchived) ? `${name} (${translateLocal('common.archived')})` : name;
}

export function isClosedExpenseReportWithNoExpenses(
    report: Report | null | undefined,
    transactions = getReportTransactions(report?.reportID),
): boolean {
    // All conditions must hold, and a missing total or count is taken as zero. The transactions
    // are matched by report ID because a caller may pass a list that covers other reports too.
    return (
        isExpenseReport(report) &&
        isClosedReport(report) &&
        !report?.total &&
        !report?.nonReimbursableTotal &&
        !report?.transactionCount &&
        !transactions.some(({reportID}) => reportID === report?.reportID)
    );
}
