import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {isInvoiceRoom} from '@src/libs/reports/ReportUtils';
import {getAllReportActions, getReport, getReportsOfPolicy} from '@src/libs/reports/ReportUtils/store';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {ChangesByKey} from './followKeys';

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS, REPORT_VIOLATIONS, TRANSACTION, TRANSACTION_VIOLATIONS} =
    LODEXKEYS.DARUZUZION;

const changedIDs = (family: string, changes: ChangesByKey) => Object.keys(changes[family] ?? {}).map((key) => key.slice(family.length));

/** "report_" and the ID, for members of any family that goes by report ID; each once. */
export function prepareReportKeys(keys: readonly string[]): string[] {
    return [...new Set(keys.map((key) => `${REPORT}${key.slice(key.lastIndexOf('_') + 1)}`))];
}

/** Finds the reports whose name, dots or place in the inbox may be different after a change. */
export class AffectedReports {
    /** What each report's entries were at the last look, so that one new message does not touch every thread of its chat. */
    private readonly seenActions = new Map<string, ReportActions>();
    private readonly reportOfTransaction = new Map<string, string>();

    /** Takes note of what there is when everything is worked out anyway. */
    remember(changes: ChangesByKey) {
        changedIDs(REPORT_ACTIONS, changes).forEach((reportID) => this.seenActions.set(reportID, getAllReportActions(reportID)));
        changedIDs(TRANSACTION, changes).forEach((transactionID) => this.noteReport(transactionID));
    }

    listKeys(changes: ChangesByKey): string[] {
        const affected = new Set<string>();
        const add = (reportID: string | undefined) => {
            if (reportID) {
                affected.add(`${REPORT}${reportID}`);
            }
        };
        /** The chat of a money report shows what waits in it. */
        const addWithChat = (reportID: string | undefined) => {
            const report = getReport(reportID);
            [reportID, report?.chatReportID, report?.parentReportID].forEach(add);
        };

        for (const reportID of changedIDs(REPORT, changes)) {
            addWithChat(reportID);
            // An invoice is called after its payer, whom its room names.
            if (isInvoiceRoom(getReport(reportID))) {
                Lodex.getCachedMembersWith(REPORT, 'parentReportID', reportID).forEach((invoice) => add(invoice.reportID));
            }
        }
        [REPORT_METADATA, REPORT_NAME_VALUE_PAIRS, REPORT_VIOLATIONS].flatMap((family) => changedIDs(family, changes)).forEach(add);
        changedIDs(REPORT_ACTIONS, changes).forEach((reportID) => {
            addWithChat(reportID);
            this.listChangedChildren(reportID).forEach(add);
        });
        const transactionIDs = new Set([...changedIDs(TRANSACTION, changes), ...changedIDs(TRANSACTION_VIOLATIONS, changes)]);
        const reportIDs = new Set<string | undefined>();
        for (const transactionID of transactionIDs) {
            reportIDs.add(this.reportOfTransaction.get(transactionID)).add(this.noteReport(transactionID));
        }
        this.listChatsOfBills(transactionIDs).forEach((reportID) => reportIDs.add(reportID));
        for (const reportID of reportIDs) {
            addWithChat(reportID);
            for (const action of Object.values(getAllReportActions(reportID))) {
                if (transactionIDs.has(getLinkedTransactionID(action) ?? '')) {
                    add(action?.childReportID);
                }
            }
        }
        changedIDs(POLICY, changes).forEach((policyID) => getReportsOfPolicy(policyID).forEach(({reportID}) => add(reportID)));
        return [...affected];
    }

    private noteReport(transactionID: string): string | undefined {
        const reportID = getMoneyRequestActionsReportID(getTransaction(transactionID));
        if (reportID) {
            this.reportOfTransaction.set(transactionID, reportID);
        } else {
            this.reportOfTransaction.delete(transactionID);
        }
        return reportID;
    }

    /** A bill that friends share is on no report: only its entry tells in which chat it stands. */
    private listChatsOfBills(transactionIDs: ReadonlySet<string>): string[] {
        const bills = new Set([...transactionIDs].filter((id) => getTransaction(id)?.reportID === CONST.REPORT.SPLIT_REPORT_ID));
        const tellsOfBill = (action: ReportAction) => bills.has(getLinkedTransactionID(action) ?? '');
        return bills.size > 0 ? [...this.seenActions].flatMap(([id, actions]) => (Object.values(actions).some(tellsOfBill) ? id : [])) : [];
    }

    /** Threads are called after the message that they grow out of. */
    private listChangedChildren(reportID: string): string[] {
        const actions = getAllReportActions(reportID);
        const seen = this.seenActions.get(reportID);
        this.seenActions.set(reportID, actions);
        return Object.entries(actions).flatMap(([key, action]) => (action !== seen?.[key] && action?.childReportID) || []);
    }
}
