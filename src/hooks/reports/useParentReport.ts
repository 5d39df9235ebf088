/*
 * Goes one step up in two reads: the report gives its parentReportID, and that ID gives the
 * parent. Where an ID is missing, no key is built for that read.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import type {Report} from '@src/types/lodex/reports/Report';

const {REPORT} = LODEXKEYS.DARUZUZION;

export function useParentReport(reportID: string | undefined): Report | undefined {
    const [parentReportID] = useLodex(reportID ? `${REPORT}${reportID}` : undefined, {selector: (report) => report?.parentReportID});
    const [parentReport] = useLodex(parentReportID ? `${REPORT}${parentReportID}` : undefined);
    return parentReport;
}
