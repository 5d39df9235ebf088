import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {isUnreported} from '@src/libs/expenses/TransactionUtils';
import {isExpenseReport, isOpenExpenseReport, isProcessingReport} from '@src/libs/reports/ReportUtils';
import {isInstantSubmitEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {REPORT} = LODEXKEYS.DARUZUZION;

/** The report that a draft will go onto: the chosen one, or the one that its chat is filling. Nothing where a new one will be made. */
export function useDraftReport(draft: Transaction, policy: Policy | undefined): Report | undefined {
    const [chat] = useLodex(`${REPORT}${draft.participants?.[0]?.reportID}`);
    const [chosen] = useLodex(`${REPORT}${draft.reportID}`);
    const [current] = useLodex(`${REPORT}${chat?.iouReportID}`);
    if (isExpenseReport(chosen)) {
        return chosen;
    }
    const takesMore = isOpenExpenseReport(current) || (isInstantSubmitEnabled(policy) && isProcessingReport(current));
    return takesMore && !isUnreported(draft) ? current : undefined;
}
