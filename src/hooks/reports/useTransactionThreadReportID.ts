/*
 * Finds a thread ID by running a selector over the stored actions of a report, with its chat
 * report and the network state as further inputs. For reports that are neither money requests nor
 * invoices both keys are undefined, so nothing is followed.
 */
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {findOneTransactionThreadReportID} from '@src/libs/reports/ReportActionsUtils';
import {isInvoiceReport, isMoneyRequestReport} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** The thread of a report's only expense, which is read and written as part of the report. */
export function useTransactionThreadReportID(report: Report): string | undefined {
    const {isOffline} = useNetwork();
    const isMoneyReport = isMoneyRequestReport(report) || isInvoiceReport(report);
    const [chatReport] = useLodex(isMoneyReport && report.chatReportID ? `${REPORT}${report.chatReportID}` : undefined);
    // The selector closes over the report, the chat report and the network state, so all three are
    // listed as dependencies; otherwise a change in one of them could leave an old answer
    // standing.
    const [threadID] = useLodex(
        isMoneyReport ? `${REPORT_ACTIONS}${report.reportID}` : undefined,
        {selector: (actions) => findOneTransactionThreadReportID(report, chatReport, actions, isOffline), canEvict: false},
        [report, chatReport, isOffline],
    );
    return threadID;
}
