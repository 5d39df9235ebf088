import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDuplicateGroup} from '@src/hooks/expenses/useDuplicateGroup';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {compareDuplicateTransactionFields} from '@src/libs/expenses/duplicates';
import {useRule} from '@src/hooks/useRule';

const {POLICY_CATEGORIES, REPORT} = LODEXKEYS.DARUZUZION;

export interface ReviewPageProps {
    route: {name: string; params: {threadReportID: string; backTo?: string}};
}

/** The review under way for a thread's expense, and the fields in which its group differs. */
export function useReview(threadReportID: string) {
    const {thread, transaction, duplicates, isLoading} = useDuplicateGroup(threadReportID);
    const [draft, {status}] = useLodex(LODEXKEYS.REVIEW_DUPLICATES);
    // One draft serves all reviews, so it may be left over from another group.
    const review = transaction && draft?.transactionID === transaction.transactionID ? draft : undefined;
    const [report] = useLodex(`${REPORT}${review?.reportID}`);
    const [categories] = useLodex(`${POLICY_CATEGORIES}${report?.policyID}`);
    const policy = usePolicy(report?.policyID);
    const consult = useRule();
    const {change} = consult(() => compareDuplicateTransactionFields(transaction, duplicates, review?.reportID, undefined, categories));
    return {thread, transaction, duplicates, review, policy, change, isLoading: isLoading || status === 'loading'};
}
