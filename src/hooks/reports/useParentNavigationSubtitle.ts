/*
 * Looks up whether the parent is archived and hands that to getParentNavigationSubtitle together
 * with the report. It is the parent's state that is passed, not the report's own.
 */
import {useRule} from '@src/hooks/useRule';
import {getParentNavigationSubtitle} from '@src/libs/reports/ReportUtils';
import {useReportIsArchived} from './useReportIsArchived';
import type {Report} from '@src/types/lodex/reports/Report';

/** What a report hangs from. */
export function useParentNavigationSubtitle(report: Report): ReturnType<typeof getParentNavigationSubtitle> {
    const isParentArchived = useReportIsArchived(report.parentReportID);
    const consult = useRule();
    return consult(() => getParentNavigationSubtitle(report, isParentArchived));
}
