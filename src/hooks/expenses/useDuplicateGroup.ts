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
import {useTransactionViolations} from './useTransactionViolations';

const {REPORT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

/** The expense of a thread and those that look like it. A thread that is not known yet is fetched. */
export function useDuplicateGroup(threadReportID: string) {
    const {isOffline} = useNetwork();
    const [thread, {status}] = useLodex(`${REPORT}${threadReportID}`);
    const [isFetching] = useLodex(`${REPORT_METADATA}${threadReportID}`, {selector: (metadata) => metadata?.isLoadingInitialReportActions});
    const transactionID = getLinkedTransactionID(useParentReportAction(thread));
    const duplicateIDs = getDuplicateIDs(useTransactionViolations(transactionID));
    const [[transaction, ...others]] = useTransactionsByID([transactionID ?? '', ...duplicateIDs]);

    const isKnown = !!transactionID;
    useEffect(() => {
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
