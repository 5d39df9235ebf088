import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getParentNavigationSubtitle} from '@src/libs/reports/ReportUtils';
import {useReportIsArchived} from './useReportIsArchived';
import type {Report} from '@src/types/lodex/reports/Report';

/** What a report hangs from. The names of that report and its workspace may change while this one is open. */
export function useParentNavigationSubtitle(report: Report): ReturnType<typeof getParentNavigationSubtitle> {
    const policy = usePolicy(report.policyID);
    const isParentArchived = useReportIsArchived(report.parentReportID);
    const [subtitle = {}] = useLodex(
        LODEXKEYS.DERIVED.REPORT_ATTRIBUTES,
        {selector: () => getParentNavigationSubtitle(report, isParentArchived)},
        [report, policy, isParentArchived],
    );
    return subtitle;
}
