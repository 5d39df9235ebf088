/*
 * Finds the entry among the stored actions of the parent, not of the report itself: parentReportID
 * chooses the record, and parentReportActionID the entry within it.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getParentReportActionSelector} from '@src/libs/store/selectors/reports';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** The entry that a report grows out of. */
export function useParentReportAction(report: Report | null | undefined): ReportAction | undefined {
    // A missing report leaves both IDs undefined, so the hook below still runs, but without a key.
    const {parentReportID, parentReportActionID} = report ?? {};
    const [action] = useLodex(
        parentReportID ? `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${parentReportID}` : undefined,
        {selector: (actions) => getParentReportActionSelector(actions, parentReportActionID), canEvict: false},
        [parentReportActionID],
    );
    return action;
}
