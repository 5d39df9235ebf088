/*
 * Answers whether an edit step should show as not found, and lets any action other than editing
 * through. For an edit it finds the action behind the expense, then judges by type: a split by its
 * author and empty fields, a split expense by the presence of its transaction, and the rest by the
 * general editing rule.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {areRequiredFieldsEmpty} from '@src/libs/expenses/TransactionUtils';
import {isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {canEditMoneyRequest} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {useRule} from '@src/hooks/useRule';

const {SPLIT, SPLIT_EXPENSE} = CONST.IOU.TYPE;

/** Whether a step must refuse to open, because it would edit an expense that the user may not edit. */
export function useIOUStepNotFoundCheck(
    action: string | undefined,
    iouType: string | undefined,
    reportActionID: string | undefined,
    report: Report | undefined,
    transaction: Transaction | undefined,
): boolean {
    const isEditing = action === CONST.IOU.ACTION.EDIT;
    // For a split, the action lies in the given report itself; otherwise that report is the
    // expense's thread, and the action lies in its parent.
    const holderID = iouType === SPLIT ? report?.reportID : report?.parentReportID;
    const entryID = report?.parentReportActionID || reportActionID || '';
    const [session] = useLodex(LODEXKEYS.SESSION);
    const policy = usePolicy(report?.policyID);
    const [expenseReport] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${transaction?.reportID}`);
    // The selector closes over entryID, so the ID is passed as a dependency to have the entry
    // picked anew when it changes.
    const [entry] = useLodex(
        isEditing && holderID ? `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${holderID}` : undefined,
        {selector: (entries) => entries?.[entryID]},
        [entryID],
    );

    const consult = useRule();
    // The early returns come after the last hook, because React needs the same hooks to run on
    // each render.
    if (!isEditing) {
        return false;
    }
    if (iouType === SPLIT) {
        return !entry || entry.actorAccountID !== session?.accountID || !consult(() => areRequiredFieldsEmpty(transaction));
    }
    if (iouType === SPLIT_EXPENSE) {
        return !transaction;
    }
    return !isMoneyRequestAction(entry) || !consult(() => canEditMoneyRequest(entry, false, expenseReport, policy, transaction));
}
