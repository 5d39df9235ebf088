import CONST from '@src/constants/CONST';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {fillIn} from '@src/libs/reports/ReportFormulaEngine';
import {
    areReportsSubmittedAtOnce,
    buildOptimisticExpenseReport,
    buildOptimisticInvoiceReport,
    buildOptimisticIOUReport,
    canAddTransaction,
    getAllReportActions,
    getDisplayNameForParticipant,
    getParentReportAction,
    getReport,
    getTitleField,
    isExpenseReport,
    isInvoiceRoom,
    isIOUReport,
    isOpenReport,
    isPolicyExpenseChat,
    isReportArchived,
    isReportOwner,
    populateOptimisticReportFormula,
} from '@src/libs/reports/ReportUtils';
import {getPolicy, getSubmitToAccountID, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Person} from './expenseChat';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** What two people owe each other is never netted: a report takes expenses of its owner only. */
function canTakeExpense(report: Report | undefined, chat: Report): report is Report {
    const preview = getParentReportAction(report);
    const isRefused = preview?.pendingAction === ADD && Object.keys(preview.errors ?? {}).length > 0;
    const isGoing = [report?.pendingAction, preview?.pendingAction].includes(DELETE);
    return (
        report?.parentReportID === chat.reportID &&
        isReportOwner(report) &&
        !isRefused &&
        !isGoing &&
        !report.isWaitingOnBankAccount &&
        canAddTransaction(report, isReportArchived(report.reportID))
    );
}

/**
 * A report that was submitted by hand takes more only when the user has chosen it. So does a draft where reports are submitted at once: it was
 * handed back, and what came onto it would wait there too.
 */
const isCollecting = (report: Report) =>
    isIOUReport(report) || isOpenReport(report) !== areReportsSubmittedAtOnce(getPolicy(report.policyID));

/** The chosen report where it can take an expense, or else the newest of the chat that still collects them. */
export function findReportForExpense(chat: Report, chosen: Report | undefined): Report | undefined {
    if (canTakeExpense(chosen, chat)) {
        return chosen;
    }
    const newestFirst = Object.values(getAllReportActions(chat.reportID))
        .filter(isReportPreviewAction)
        .sort((one, other) => other.created.localeCompare(one.created));
    return [chat.iouReportID, ...newestFirst.map(({childReportID}) => childReportID)]
        .map((reportID) => getReport(reportID))
        .find((report) => canTakeExpense(report, chat) && isCollecting(report));
}

interface EmptyReportParams {
    chat: Report;
    payer: Person;
    payeeAccountID: number;
    previewID: string;
    currency: string;
    /** What the report will be worth, for its name. */
    amount: number;
}

/** The kind of report that a chat holds, without expenses. */
export function buildReportForExpense({chat, payer, payeeAccountID, previewID, currency, amount}: EmptyReportParams): Report {
    const {reportID: chatID, policyID} = chat;
    const build = () => {
        if (isInvoiceRoom(chat)) {
            const name = getDisplayNameForParticipant({accountID: payer.accountID, shouldFallbackToHidden: false}) || payer.login;
            return buildOptimisticInvoiceReport(chatID, policyID, payer.accountID, name, amount, currency);
        }
        return isPolicyExpenseChat(chat)
            ? buildOptimisticExpenseReport(chatID, policyID, payeeAccountID, amount, currency)
            : buildOptimisticIOUReport(payeeAccountID, payer.accountID, amount, chatID, currency);
    };
    const totals = {total: 0, unheldTotal: 0, nonReimbursableTotal: 0, unheldNonReimbursableTotal: 0, transactionCount: 0};
    return {...build(), ...totals, parentReportActionID: previewID};
}

/** Who approves a report once it has another expense: categories and tags may name an approver of their own. */
export function getManagerWith(expense: Transaction, report: Report, policy: Policy | undefined): number | undefined {
    const others = getReportTransactions(report.reportID);
    // Once submitted, it stays with whoever has it
    const isChoosing = isOpenReport(report) || others.length === 0;
    const managerID = isChoosing ? getSubmitToAccountID(policy, report, [...others, expense]) : undefined;
    // Somebody may stand in for the approver, which only the service knows
    return !managerID || managerID === getSubmitToAccountID(policy, report, others) ? report.managerID : managerID;
}

/** What the workspace's formula calls a report, maybe with other expenses than it has. */
export function nameByFormula(report: Report, policy: Policy | undefined, expenses?: readonly Transaction[]): string {
    if (!isPaidGroupPolicy(policy)) {
        return report.reportName ?? '';
    }
    const began = {...report, created: report.created ?? report.lastVisibleActionCreated};
    const write = (pattern: string) =>
        populateOptimisticReportFormula(fillIn(pattern, {report: began, policy, expenses}), report, policy).trim();
    // One that only names fields which nobody has filled in yet gives no name. Older workspaces have none
    return write(getTitleField(policy)?.defaultValue ?? '') || write(CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN);
}

/** The title of a report once it changes, if that differs. One that somebody has given it stays. */
export function followFormula(report: Report, changes: Partial<Report>, expenses?: readonly Transaction[]): Pick<Report, 'reportName'> {
    const policy = getPolicy(report.policyID);
    if (!isExpenseReport(report) || report.reportName !== nameByFormula(report, policy)) {
        return {};
    }
    const reportName = nameByFormula({...report, ...changes}, policy, expenses);
    return reportName === report.reportName ? {} : {reportName};
}
