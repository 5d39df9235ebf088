import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils/types';
import {getParentReportAction, getReportOrDraftReport} from '@src/libs/reports/ReportUtils/store';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {TRANSACTION} = LODEXKEYS.DARUZUZION;

export type Transactions = Record<string, Transaction | undefined>;

export function getTransaction(transactionID: string | undefined, transactions?: Transactions): Transaction | undefined {
    if (!transactionID) {
        return undefined;
    }
    return transactions ? transactions[`${TRANSACTION}${transactionID}`] : Lodex.getCached(`${TRANSACTION}${transactionID}`);
}

/** Made anew only when an expense has changed. */
let index: {transactions: Transactions; byReport: ReadonlyMap<string, Transaction[]>} | undefined;

/** The expenses on a report. */
export function getReportTransactions(reportID: string | undefined): Transaction[] {
    const transactions: Transactions | undefined = Lodex.getCached(TRANSACTION);
    if (!reportID || !transactions) {
        return [];
    }
    if (index?.transactions !== transactions) {
        const byReport = new Map<string, Transaction[]>();
        for (const transaction of Object.values(transactions)) {
            if (!transaction?.reportID) {
                continue;
            }
            const onSameReport = byReport.get(transaction.reportID);
            if (onSameReport) {
                onSameReport.push(transaction);
            } else {
                byReport.set(transaction.reportID, [transaction]);
            }
        }
        index = {transactions, byReport};
    }
    return index.byReport.get(reportID) ?? [];
}

/** The expense that a thread is about. */
export function getTransactionIDOfThread(threadReportID: string | undefined): string | undefined {
    return getLinkedTransactionID(getParentReportAction(getReportOrDraftReport(threadReportID)));
}

export function isUnreported(transaction: Transaction | undefined): boolean {
    return !transaction?.reportID || transaction.reportID === CONST.REPORT.UNREPORTED_REPORT_ID;
}
