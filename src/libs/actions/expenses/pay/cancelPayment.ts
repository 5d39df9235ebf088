import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {getSortedReportActions, isActionOfType, isPayAction, isReimbursementQueuedAction} from '@src/libs/reports/ReportActionsUtils';
import {buildOptimisticCancelPaymentReportAction, getAllReportActions} from '@src/libs/reports/ReportUtils';
import {write} from '@src/libs/server/API';
import {getPolicy, isSubmitAndClose} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getDecisionUpdates, REPORT_STATES} from '../getDecisionUpdates';

const {APPROVED, UNAPPROVED, SUBMITTED, CHANGE_POLICY, MOVED} = CONST.REPORT.ACTIONS.TYPE;

/** A payer need not wait for the approval, so a paid report may never have had one. What came here as paid was never handed in here. */
function getStateBeforePayment({reportID, policyID}: Report) {
    const newestFirst = getSortedReportActions(Object.values(getAllReportActions(reportID)), true);
    const decision = newestFirst.find((action) => isActionOfType(action, APPROVED, UNAPPROVED, SUBMITTED));
    if (isSubmitAndClose(getPolicy(policyID))) {
        // What was submitted from the start has not been closed
        return decision ? REPORT_STATES.closed : REPORT_STATES.submitted;
    }
    const isPayment = (action: ReportAction) => isPayAction(action) || isReimbursementQueuedAction(action);
    const newest = newestFirst.find((action) => isPayment(action) || isActionOfType(action, CHANGE_POLICY, MOVED));
    if (newest && !isPayment(newest)) {
        return REPORT_STATES.open;
    }
    return decision?.actionName === APPROVED ? REPORT_STATES.approved : REPORT_STATES.submitted;
}

/** Makes a paid expense report unpaid again. */
export function cancelPayment(report: Report) {
    const {reportID, total = 0, currency = CONST.CURRENCY.USD} = report;
    const entry = buildOptimisticCancelPaymentReportAction(reportID, toStoredAmount(total, report), currency);
    void write(
        WRITE_COMMANDS.CANCEL_PAYMENT,
        {reportID, reportActionID: entry.reportActionID},
        getDecisionUpdates(report, {...getStateBeforePayment(report), isCancelledIOU: true, isWaitingOnBankAccount: false}, entry),
    );
}
