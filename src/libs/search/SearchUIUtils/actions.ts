/*
 * Works out what a row of search results offers, from the report, its workspace, its chat and the
 * violations held in the results. Early returns settle the cases with a single answer. After them
 * actions are added in order of precedence: review, pay, export, approve, submit. Moving a block
 * therefore changes what the button offers. The list is never empty, since each way out supplies a
 * fallback.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {hasTransactionErrors, hasVisibleViolationsForUser} from '@src/libs/expenses/TransactionUtils';
import {canReviewReport, canSubmitNow, isInDoubt} from '@src/libs/reports/PrimaryReportActionUtils';
import * as ReportUtils from '@src/libs/reports/ReportUtils';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Results} from './results';
import type {SearchAction, SearchKey} from './types';

const {VIEW, REVIEW, SUBMIT, APPROVE, PAY, DONE, EXPORT_TO_ACCOUNTING, PAID} = CONST.SEARCH.ACTION_TYPES;

interface Subject {
    report: Report | undefined;
    /** One expense of it; without one the report itself is meant. */
    expense?: Transaction;
    /**
     * When set, the expense gets the actions of its whole report and not just review or view.
     */
    isFromOneTransactionReport?: boolean;
}

/** What the user can do with a report or an expense among the results. Its button offers the first. */
export function getActions(
    results: Results,
    {report, expense, isFromOneTransactionReport}: Subject,
    currentSearch: SearchKey | undefined,
    currentUserEmail: string,
): SearchAction[] {
    // In the export search this holds for every row, so it comes before any look at errors or
    // state.
    if (currentSearch === CONST.SEARCH.SEARCH_KEYS.EXPORT) {
        return [EXPORT_TO_ACCOUNTING];
    }
    // Checked before the report, so that an expense without one can still ask for a review.
    if (expense && hasTransactionErrors(expense)) {
        return [REVIEW];
    }
    if (!report) {
        return [VIEW];
    }
    const {reportID, chatReportID = report.parentReportID} = report;
    const policy = results.policies.get(report.policyID);
    const [pairs, chatPairs] = [results.nameValuePairs.get(reportID), results.nameValuePairs.get(chatReportID)];
    // Only a whole report can be exported, and only if it has not been already.
    const canExport = !expense && !pairs?.isExportedToIntegration && ReportUtils.isAwaitingExport(report, policy);
    const isSettled = ReportUtils.isSettled(report);
    // A paid report that still awaits its export goes on, or the export could not be offered.
    if (isSettled && !canExport) {
        return [PAID];
    }
    if (Object.keys(report.errors ?? {}).length > 0) {
        return [REVIEW];
    }
    if (!ReportUtils.isMoneyRequestReport(report) && !ReportUtils.isInvoiceReport(report)) {
        return [VIEW];
    }

    const transactions = expense ? [expense] : (results.expensesByReport.get(reportID) ?? []);
    // The helpers below expect violations under their full store keys, not under bare expense IDs.
    const violations = Object.fromEntries(
        transactions.map(({transactionID}) => [
            `${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}`,
            results.violations.get(transactionID) ?? [],
        ]),
    );
    const isArchived = ReportUtils.isArchivedReport(pairs) || ReportUtils.isArchivedReport(chatPairs);
    const oversees = ReportUtils.isReportManager(report) || isPolicyAdmin(policy);
    const actions: SearchAction[] = [];
    // The fallback counts only if nothing has been added so far.
    const orElse = (action: SearchAction) => (actions.length > 0 ? actions : [action]);
    // Nobody is shown any more which rules a paid report has broken
    const breaksRules =
        !isSettled &&
        ReportUtils.hasViolations(reportID, violations, undefined, transactions) &&
        hasVisibleViolationsForUser(report, violations, currentUserEmail, policy, transactions);
    const hasDuplicates = transactions.some((transaction) => isInDoubt(transaction, report, violations));
    const hasRefused = transactions.some(wasNeverCreated);
    // A refused expense calls for a review by anyone, while broken rules and duplicates concern
    // only the manager, an admin or the owner. An owner who cannot review the report gets VIEW in
    // that first place.
    if (hasRefused || ((oversees || ReportUtils.isReportOwner(report)) && (breaksRules || hasDuplicates))) {
        actions.push(hasRefused || oversees || canReviewReport({report, policy, transactions, violations, isArchived}) ? REVIEW : VIEW);
    }
    // One expense among several stops here, as the steps below act on a whole report.
    if (expense && !isFromOneTransactionReport) {
        return orElse(VIEW);
    }

    const chat = results.reports.get(chatReportID);
    const receiver = chat?.invoiceReceiver;
    const receiverPolicy = receiver && 'policyID' in receiver ? results.policies.get(receiver.policyID) : undefined;
    const isAllHeld = ReportUtils.hasOnlyHeldExpenses(reportID, transactions);
    const canPay = (isOnlyElsewhere: boolean) =>
        ReportUtils.canIOUBePaid(report, chat, policy, transactions, isOnlyElsewhere, chatPairs, receiverPolicy);
    // Payment here and payment only elsewhere are asked about separately but lead to one entry.
    // Nothing can be paid while all expenses are held.
    if (!isAllHeld && (canPay(false) || canPay(true))) {
        actions.push(PAY);
    }
    if (canExport) {
        actions.push(EXPORT_TO_ACCOUNTING);
    }
    // A closed report leaves before approval and submission are considered, but keeps what was
    // added above.
    if (ReportUtils.isClosedReport(report)) {
        return orElse(DONE);
    }
    if (!isAllHeld && ReportUtils.canApproveIOU(report, policy, transactions)) {
        actions.push(APPROVE);
    }
    // A ban on approving one's own reports only stops a draft that would go to its own submitter.
    if (canSubmitNow({report, policy, transactions, violations, isArchived})) {
        actions.push(SUBMIT);
    }
    // A failed export asks for a review only when there is nothing else to do.
    return orElse(pairs?.exportFailedTime ? REVIEW : VIEW);
}
