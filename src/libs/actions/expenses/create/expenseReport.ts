import CONST from '@src/constants/CONST';
import {isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticExpenseReport,
    buildOptimisticInvoiceReport,
    buildOptimisticIOUReport,
    canAddTransaction,
    getAllReportActions,
    getDisplayNameForParticipant,
    getParentReportAction,
    getReport,
    isInvoiceRoom,
    isIOUReport,
    isOpenReport,
    isPolicyExpenseChat,
    isReportArchived,
    isReportOwner,
} from '@src/libs/reports/ReportUtils';
import {getPolicy, isInstantSubmitEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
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

/** A report that was submitted by hand takes more only when the user has chosen it. */
const isCollecting = (report: Report) => isIOUReport(report) || isOpenReport(report) || isInstantSubmitEnabled(getPolicy(report.policyID));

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
