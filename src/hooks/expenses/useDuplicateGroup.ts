/*
 * Goes from a thread to its parent action, from there to the linked expense, and from that
 * expense's violations to the IDs of its duplicates. If no expense can be linked once the thread
 * has been read from the store, the report is opened to fetch it, and the store reads then bring
 * the result up to date.
 */
import {useEffect} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useLodex} from '@src/hooks/useLodex';
import {openReport} from '@src/libs/actions/reports/ReportChatActions';
import {getDuplicateIDs} from '@src/libs/expenses/duplicates';
import {isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {useTransactionsByID} from './useTransactionsByID';

const {REPORT, REPORT_METADATA, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** The expense of a thread and those that look like it. A thread that is not known yet is fetched. */
export function useDuplicateGroup(threadReportID: string) {
    const {isOffline} = useNetwork();
    const [thread, {status}] = useLodex(`${REPORT}${threadReportID}`);
    const [isFetching] = useLodex(`${REPORT_METADATA}${threadReportID}`, {selector: (metadata) => metadata?.isLoadingInitialReportActions});
    const transactionID = getLinkedTransactionID(useParentReportAction(thread));
    // Also those beside which the user has kept it before
    const [violations] = useLodex(transactionID ? `${TRANSACTION_VIOLATIONS}${transactionID}` : undefined);
    // The thread's own expense is put first so that destructuring can part it from the rest: of
    // the IDs 1, 2 and 3, expense 1 is the transaction and the others are its duplicates.
    const [[transaction, ...others]] = useTransactionsByID([transactionID ?? '', ...getDuplicateIDs(violations)]);

    const isKnown = !!transactionID;
    useEffect(() => {
        // While the store is still loading, a missing ID proves nothing, so no request is made
        // yet.
        if (!isKnown && status !== 'loading') {
            openReport(threadReportID);
        }
    }, [isKnown, status, threadReportID]);

    return {
        thread,
        transaction,
        duplicates: others.flatMap((other) => (other && !isTransactionPendingDelete(other) ? [other] : [])),
        isLoading: status === 'loading' || (!transaction && !!isFetching && !isOffline),
    };
}
