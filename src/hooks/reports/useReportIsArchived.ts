/*
 * Reads one report's name-value pairs from the store and reduces them to a yes or no. Without a
 * report ID it follows no key, and the answer is no.
 */
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isArchivedReport} from '@src/libs/reports/ReportUtils';

export function useReportIsArchived(reportID: string | undefined): boolean {
    const [isArchived] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${reportID}` : undefined, {
        selector: isArchivedReport,
        allowDynamicKey: true,
    });
    return isArchived ?? false;
}
