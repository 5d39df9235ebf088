/*
 * Gathers the records from which getPreviewSenderAccountID works out the sender, and returns its
 * answer. The expenses come from the child report of the preview's action, the money actions from
 * the expense report, and the split actions from the chat.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {getPreviewSenderAccountID} from '@src/libs/expenses/slips/getPreviewSenderAccountID';
import type {PreviewRecords} from '@src/libs/expenses/slips/getPreviewSenderAccountID';
import {getAllNonDeletedTransactions} from '@src/libs/expenses/MoneyRequestReportViewUtils';
import {isMoneyRequestAction, isSplitBillAction} from '@src/libs/reports/ReportActionsUtils';
import type {ReportActions} from '@src/types/lodex/reports/ReportAction';
import {useRule} from '@src/hooks/useRule';
import {useTransactionsAndViolationsForReport} from './useTransactionsAndViolationsForReport';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/**
 * Kept outside the hook so that the selector is the same function on every render. Missing actions
 * give an empty list.
 */
const selectMoneyActions = (actions: ReportActions | undefined) => Object.values(actions ?? {}).filter(isMoneyRequestAction);
const selectSplitActions = (actions: ReportActions | undefined) => Object.values(actions ?? {}).filter(isSplitBillAction);

export function usePreviewSenderAccountID({iouReport, action, chatReport}: Pick<PreviewRecords, 'iouReport' | 'action' | 'chatReport'>) {
    // Without an expense report the key is undefined; the default then puts an empty list where a
    // result is missing.
    const [moneyActions = []] = useLodex(iouReport ? `${REPORT_ACTIONS}${iouReport.reportID}` : undefined, {selector: selectMoneyActions});
    const [splitActions = []] = useLodex(chatReport ? `${REPORT_ACTIONS}${chatReport.reportID}` : undefined, {
        selector: selectSplitActions,
    });
    // The money actions are passed along with the expenses, so they have to be read first.
    const transactions = getAllNonDeletedTransactions(
        useTransactionsAndViolationsForReport(action.childReportID).transactions,
        moneyActions,
    );
    // The workspace is that of the expense report, not that of the chat.
    const policy = usePolicy(iouReport?.policyID);
    const consult = useRule();
    return consult(() => getPreviewSenderAccountID({action, iouReport, chatReport, policy, transactions, moneyActions, splitActions}));
}
