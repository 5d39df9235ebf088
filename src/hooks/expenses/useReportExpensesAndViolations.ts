import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';

/** A report, its expenses without those that are on their way out, and what is wrong with them. */
export function useReportExpensesAndViolations(reportID?: string) {
    const {isOffline} = useNetwork();
    const [report] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID || CONST.DEFAULT_NUMBER_ID}`);
    const [entry] = useLodex(
        LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS,
        {selector: (reports) => reports?.[reportID ?? CONST.DEFAULT_NUMBER_ID]},
        [reportID],
    );
    const expenses = Object.values(entry?.transactions ?? {}).filter(
        ({pendingAction}) => isOffline || pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
    );
    return [report, expenses, entry?.violations ?? {}] as const;
}
