/*
 * Words and builds the entry that stands for a money report inside its chat, and the whisper about
 * a tracked expense. The report's name is the common text: the inbox line may add an amount to it
 * or give way to a scan notice, while the stored preview message uses the name alone. A preview is
 * first built with a count of one expense, then passed through updateReportPreview, which returns
 * a changed copy and leaves its input as it was. New entries go through build() in parts.ts, whose
 * defaults are partly switched off here.
 */
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {
    getRecentReceiptTransactionIDs,
    getReportTransactions,
    hasMissingScanFields,
    hasReceipt,
    isScanning,
} from '@src/libs/expenses/TransactionUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isIOUReport, isReportApproved, isSettled} from '../kinds';
import {getMoneyRequestSpendBreakdown} from '../money/totals';
import {getMoneyRequestReportName} from '../wording/names';
import {build, comment, currentAccountID} from './parts';

const {TYPE} = CONST.REPORT.ACTIONS;
const {TEXT} = CONST.REPORT.MESSAGE.TYPE;

/** What the preview of a money report says in one line. */
function getReportPreviewMessage(report: Report | null | undefined, reportAction?: ReportAction): string {
    // A report without an ID counts as absent; the name then comes from the child name stored on
    // the action, or is empty.
    return report?.reportID ? getMoneyRequestReportName({report}) : (reportAction?.childReportName ?? '');
}

/** The same for the inbox, where a name alone would not tell how much it is about, or that a scan is running. */
export function getReportPreviewLine(report: Report | null | undefined, reportAction?: ReportAction): string {
    const transactions = getReportTransactions(report?.reportID);
    // The empty case has to leave first, because every() is true for an empty list and the next
    // check would announce a scan of 0 receipts.
    if (!report || transactions.length === 0) {
        return getReportPreviewMessage(report, reportAction);
    }
    // One expense that is no longer scanning is enough to move on to the name and amount, or to
    // the notice about missing details.
    if (transactions.every(isScanning)) {
        return translateLocal('iou.receiptScanning', {count: transactions.length});
    }
    // Once a report is settled or approved, missing scan fields no longer replace its name and
    // amount.
    if (!isSettled(report) && !isReportApproved(report) && transactions.every((transaction) => hasMissingScanFields(transaction, report))) {
        return translateLocal('iou.receiptMissingDetails');
    }
    const name = getReportPreviewMessage(report, reportAction);
    const amount = convertToDisplayString(getMoneyRequestSpendBreakdown(report).totalDisplaySpend, report.currency);
    // Some names already hold the total. "Ana owes $20.00" with the amount "$20.00" is returned as
    // it is, while "Trip" becomes "Trip", the separator and "$20.00".
    return name.includes(amount) ? name : `${name} ${CONST.DOT_SEPARATOR} ${amount}`;
}

function isTestTransactionReport(report: Report): boolean {
    return report.managerID === CONST.ACCOUNT_ID.MANAGER_QUILLBY;
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticReportPreview(
    chatReport: Report | undefined,
    iouReport: Report,
    description = '',
    transaction?: Transaction,
    childReportID?: string,
    reportActionID: string = rand64(),
): ReportAction<'REPORTPREVIEW'> {
    // One time serves both the action and its entry in the receipt map, so the two agree.
    const created = DateUtils.getDBTime();
    const hasOwnReceipt = hasReceipt(transaction);
    // Either sign is enough: a receipt marked as a test drive, or a report managed by the constant
    // test manager account. Errors on the transaction still keep the approved and reimbursed
    // states from being set further down.
    const isTest = !!transaction?.receipt?.isTestDriveReceipt || isTestTransactionReport(iouReport);
    // An expense between people comes from whoever makes it, whichever of them owes the money.
    const actorAccountID = isIOUReport(iouReport) || hasOwnReceipt ? currentAccountID() : (iouReport.ownerAccountID ?? -1);
    // The keys set to undefined at the end are there on purpose: build() spreads these fields over
    // its defaults, so they remove the person, avatar and flags it would otherwise supply. The
    // child report ID falls back to the money report itself when no separate one is given.
    return build(TYPE.REPORT_PREVIEW, [comment(getReportPreviewMessage(iouReport))], {
        reportActionID,
        reportID: chatReport?.reportID,
        originalMessage: {linkedReportID: iouReport.reportID},
        created,
        accountID: iouReport.managerID,
        actorAccountID,
        childReportID: childReportID ?? iouReport.reportID,
        childMoneyRequestCount: 1,
        isOptimisticAction: true,
        childLastActorAccountID: currentAccountID(),
        childLastMoneyRequestComment: description,
        childOwnerAccountID: iouReport.ownerAccountID,
        childManagerAccountID: iouReport.managerID,
        childRecentReceiptTransactionIDs: hasOwnReceipt && transaction?.transactionID ? {[transaction.transactionID]: created} : undefined,
        // The test drive pays its own report at once.
        ...(isTest && !transaction?.errors
            ? {childStateNum: CONST.REPORT.STATE_NUM.APPROVED, childStatusNum: CONST.REPORT.STATUS_NUM.REIMBURSED}
            : {}),
        person: undefined,
        avatar: undefined,
        automatic: undefined,
        shouldShow: undefined,
    });
}

/** The preview after an expense came to its report, or after the report was paid. */
export function updateReportPreview(
    iouReport: Report,
    reportPreviewAction: ReportAction<'REPORTPREVIEW'>,
    isPayRequest = false,
    description = '',
    transaction?: Transaction,
): ReportAction<'REPORTPREVIEW'> {
    const hasOwnReceipt = hasReceipt(transaction);
    const receipts = reportPreviewAction.childRecentReceiptTransactionIDs ?? {};
    // IDs that getRecentReceiptTransactionIDs picks from the stored map; older receipts outside
    // this set are dropped when a new receipt is added.
    const recent = new Set(getRecentReceiptTransactionIDs(receipts));
    const {originalMessage, childMoneyRequestCount = 0} = reportPreviewAction;
    // A payment leaves the expense count alone, while an expense raises it: 2 stays 2 or becomes
    // 3. An empty description keeps the last comment. In the receipt map the kept entries are
    // spread after the new one, so an ID that is already among them keeps its stored time. An
    // expense without a receipt empties whisperedTo.
    return {
        ...reportPreviewAction,
        message: [{...comment(getReportPreviewMessage(iouReport, reportPreviewAction)), isEdited: false}],
        childLastMoneyRequestComment: description || reportPreviewAction.childLastMoneyRequestComment,
        childMoneyRequestCount: childMoneyRequestCount + (isPayRequest ? 0 : 1),
        childRecentReceiptTransactionIDs:
            hasOwnReceipt && transaction
                ? {
                      [transaction.transactionID]: transaction.created,
                      ...Object.fromEntries(Object.entries(receipts).filter(([transactionID]) => recent.has(transactionID))),
                  }
                : reportPreviewAction.childRecentReceiptTransactionIDs,
        originalMessage: originalMessage && {
            ...originalMessage,
            whisperedTo: hasOwnReceipt ? originalMessage.whisperedTo : [],
        },
    };
}

/** Asks what to do with an expense that the user only tracks. */
export function buildOptimisticActionableTrackExpenseWhisper(
    _iouAction: ReportAction,
    transactionID: string,
): ReportAction<'ACTIONABLETRACKEXPENSEWHISPER'> {
    const valetor = personalDetailsForLogin(CONST.EMAIL.VALETOR);
    // One millisecond ahead of the clock, so the whisper gets a later time than an entry stamped
    // from the same Date.now() value.
    const created = DateUtils.getDBTime(Date.now() + 1);
    const text = CONST.ACTIONABLE_TRACK_EXPENSE_WHISPER_MESSAGE;
    // The author is a fixed account, not the signed-in user, so the actor, avatar and person
    // defaults are all replaced. The account ID comes from the personal details when they are
    // loaded, otherwise from the constant.
    return build(TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER, [{...comment(text), whisperedTo: []}], {
        actorAccountID: valetor?.accountID ?? CONST.ACCOUNT_ID.VALETOR,
        avatar: CONST.VALETOR_ICON_URL,
        created,
        lastModified: created,
        originalMessage: {lastModified: created, transactionID},
        person: [{type: TEXT, text: CONST.DISPLAY_NAME.TALLIVO_VALETOR}],
        automatic: undefined,
    });
}
