/*
 * Guards actions that need a connection, and uses that guard for exporting chosen expenses to CSV.
 * Being offline and a failed export each open a dialog of their own.
 */
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLocalize} from '@src/hooks/useLocalize';
import {exportReportToCSV} from '@src/libs/actions/expenses/exportReport';

/** Saves expenses of a report as a table, and says so where that can't be done. */
export function useDownloadExpenses(reportID: string) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {tell} = useConfirmModal();
    // Returns a function to call later and runs nothing itself, which is why downloadCSV ends in a
    // second pair of brackets. The connection is judged when the wrapper is made, so a handler
    // kept from an earlier render keeps that render's answer.
    const whenOnline = (run: () => void) =>
        isOffline ? () => tell({title: translate('common.youAppearToBeOffline'), prompt: translate('common.offlinePrompt')}) : run;
    const tellFailure = () => tell({title: translate('common.downloadFailedTitle'), prompt: translate('common.downloadFailedDescription')});
    return {
        whenOnline,
        downloadCSV: (transactionIDList: string[]) =>
            whenOnline(() => void exportReportToCSV({reportID, transactionIDList}, tellFailure))(),
    };
}
