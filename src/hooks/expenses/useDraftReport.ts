import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import {findReportForExpense} from '@src/libs/actions/expenses/create/expenseReport';
import {isUnreported} from '@src/libs/expenses/TransactionUtils';
import {isExpenseReport} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {REPORT} = LODEXKEYS.DARUZUZION;

/**
 * The report that a draft will go onto: the chosen one while it takes expenses, or else the one that its chat is filling. Nothing where a
 * new one will be made.
 */
export function useDraftReport(draft: Transaction): Report | undefined {
    const [chat] = useLodex(`${REPORT}${draft.participants?.[0]?.reportID}`);
    const [chosen] = useLodex(`${REPORT}${draft.reportID}`);
    const consult = useRule();
    const chosenReport = isExpenseReport(chosen) ? chosen : undefined;
    if (!chat || isUnreported(draft)) {
        return chosenReport;
    }
    return consult(() => findReportForExpense(chat, chosenReport));
}
