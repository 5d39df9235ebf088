/*
 * Starts from a thread and follows two trails through the store: its parent action leads to the
 * expense and the violations, its parent report to the workspace and the chat. From these it
 * returns the records, the kind of expense, and a function that tells whether a given field may be
 * changed.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLodex} from '@src/hooks/useLodex';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {canEditFieldOfMoneyRequest, canUserPerformWriteAction, isInvoiceReport, isSelfDM} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {useRule} from '@src/hooks/useRule';
import {useTransactionViolations} from './useTransactionViolations';

const {POLICY, REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** The expense that a thread is about, with the records around it and what the user may change of it. */
export function useThreadExpense(thread: Report | undefined, isReadOnly = false) {
    // The order of the reads matters: the action gives the transaction ID, and the money report
    // below gives the policy ID and the chat ID.
    const entry = useParentReportAction(thread);
    const transactionID = getLinkedTransactionID(entry);
    const [transaction] = useLodex(`${TRANSACTION}${transactionID}`);
    const [moneyReport] = useLodex(`${REPORT}${thread?.parentReportID}`);
    const [policy] = useLodex(`${POLICY}${moneyReport?.policyID}`);
    // The thread's own state decides about writing at all, while that of the chat is passed on to
    // the check of a single field.
    const isArchived = useReportIsArchived(thread?.reportID);
    const isChatArchived = useReportIsArchived(moneyReport?.chatReportID);
    const violations = useTransactionViolations(transactionID);
    const consult = useRule();
    // False while the expense is not loaded, and then canEditField refuses every field without
    // asking further.
    const canWrite = !isReadOnly && !!transaction && consult(() => canUserPerformWriteAction(thread, isArchived));
    // Decides two things below: the type is TRACK before an invoice is considered, and the field
    // check gets no money report.
    const isTracked = isSelfDM(moneyReport);
    const {INVOICE, SUBMIT, TRACK} = CONST.IOU.TYPE;
    return {
        entry,
        transaction,
        moneyReport,
        policy,
        violations,
        iouType: isTracked ? TRACK : isInvoiceReport(moneyReport) ? INVOICE : SUBMIT,
        // The field's rule is consulted when this is called, not when the hook runs, with the
        // records of the render that made the function.
        canEditField: (field: ValueOf<typeof CONST.EDIT_REQUEST_FIELD>, isForOwnerOnly = false) =>
            canWrite &&
            consult(() =>
                canEditFieldOfMoneyRequest(
                    entry,
                    field,
                    isForOwnerOnly,
                    isChatArchived,
                    undefined,
                    transaction,
                    isTracked ? undefined : moneyReport,
                    policy,
                ),
            ),
    };
}
