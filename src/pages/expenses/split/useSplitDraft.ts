import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import type {SplitExpense} from '@src/types/lodex/expenses/Transaction';

const {REPORT, SPLIT_TRANSACTION_DRAFT, TRANSACTION} = LODEXKEYS.DARUZUZION;

export interface SplitPageProps {
    /** `transactionID` is the expense that is cut up, the other one a part of it. */
    route: {params: {reportID: string; transactionID: string; splitExpenseTransactionID?: string; backTo?: string}};
}

export function useSplitDraft({reportID, transactionID}: SplitPageProps['route']['params']) {
    const [draft, {status}] = useLodex(`${SPLIT_TRANSACTION_DRAFT}${transactionID}`);
    const [original] = useLodex(`${TRANSACTION}${transactionID}`);
    const [report] = useLodex(`${REPORT}${reportID}`);
    const policy = usePolicy(report?.policyID);
    return {draft, parts: draft?.comment?.splitExpenses ?? [], original, report, policy, isLoading: status === 'loading'};
}

/** A part that was moved to a report which has been approved or paid since. */
export const isLockedPart = ({statusNum = 0}: SplitExpense) => statusNum >= CONST.REPORT.STATUS_NUM.CLOSED;
