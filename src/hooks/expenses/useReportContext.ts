/*
 * Collects a report's records from the store and turns them into the one context that
 * readReportContext builds. The report's own fields lead to its chat and workspace, and the chat
 * in turn leads to the workspace that receives an invoice, so the chat has to be read before that
 * one.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLodex} from '@src/hooks/useLodex';
import {readReportContext} from '@src/libs/reports/PrimaryReportActionUtils';
import type {FullReportContext} from '@src/libs/reports/PrimaryReportActionUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {useRule} from '@src/hooks/useRule';
import {useTransactionsAndViolationsForReport} from './useTransactionsAndViolationsForReport';

const {POLICY, REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** All that the rules of a report's actions read, kept up to date. */
export function useReportContext(report: Report): FullReportContext {
    // A report without a chatReportID uses its parent instead: with parentReportID '7' the chat is
    // read under REPORT followed by 7.
    const {reportID, policyID, chatReportID = report.parentReportID} = report;
    const {transactions, violations} = useTransactionsAndViolationsForReport(reportID);
    const [chatReport] = useLodex(chatReportID ? `${REPORT}${chatReportID}` : undefined);
    const [policy] = useLodex(policyID ? `${POLICY}${policyID}` : undefined);
    const receiver = chatReport?.invoiceReceiver;
    // A receiver may have no policyID; the check with "in" also narrows the type. In that case the
    // key is undefined.
    const [invoiceReceiverPolicy] = useLodex(receiver && 'policyID' in receiver ? `${POLICY}${receiver.policyID}` : undefined);
    const [actions] = useLodex(`${REPORT_ACTIONS}${reportID}`);
    const isReportArchived = useReportIsArchived(reportID);
    // The context has a single flag for this: it is set when either the report or its chat is
    // archived.
    const isChatArchived = useReportIsArchived(chatReportID);
    const consult = useRule();
    return consult(() =>
        readReportContext({
            report,
            chatReport,
            policy,
            invoiceReceiverPolicy,
            violations,
            transactions: Object.values(transactions),
            reportActions: Object.values(actions ?? {}),
            isArchived: isReportArchived || isChatArchived,
        }),
    );
}
