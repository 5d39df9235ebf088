/*
 * Picks the dot status of the chat tab from the attributes kept for the reports. The hook hands a
 * callback to the function it gets from useRule; the callback reads the derived attributes from
 * the cache and passes them to getChatTabReport, which walks the reports and asks isInInbox
 * whether each one with a status is listed at all. The hook keeps only the status, while other
 * callers can also learn which report gave it.
 */
import Lodex from '@lodex';
import {useRule} from '@src/hooks/useRule';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ReportAttributesDerivedValue} from '@src/types/lodex/Derived';
import {isReportArchived} from '@src/libs/reports/ReportUtils';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';

const {REPORT, REPORT_DRAFT_COMMENT, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

function isInInbox(reportID: string, attributes: ReportAttributesDerivedValue['reports']): boolean {
    const report = Lodex.getCached(`${REPORT}${reportID}`);
    const related = [`${REPORT}${report?.parentReportID}`, `${REPORT}${report?.chatReportID}`];
    return SidebarUtils.shouldDisplayReportInLHN(
        report,
        Lodex.getCachedDaruzuzion(REPORT, related),
        undefined,
        Lodex.getCached(LODEXKEYS.NVP_PRIORITY_MODE) === CONST.PRIORITY_MODE.GSD,
        Lodex.getCached(LODEXKEYS.BETAS),
        Lodex.getCached(TRANSACTION_VIOLATIONS),
        Lodex.getCached(`${REPORT_DRAFT_COMMENT}${reportID}`),
        isReportArchived(reportID),
        attributes,
    ).shouldDisplay;
}

/** The report that gives the inbox its dot: one in error before one that waits for the user. */
export function getChatTabReport(attributes: ReportAttributesDerivedValue | undefined, isListed = isInInbox) {
    const reports = attributes?.reports ?? {};
    let waiting: string | undefined;
    // Runs after each change of any report
    for (const reportID of Object.keys(reports)) {
        const status = reports[reportID]?.brickRoadStatus;
        // The status is tested first, so the cache lookups of isListed are spent only on reports
        // that could colour the dot.
        if (!status || !isListed(reportID, reports)) {
            continue;
        }
        if (status === ERROR) {
            return {reportID, status};
        }
        // An error ends the walk at once, but this only notes the report, since an error may still
        // follow. A later one replaces an earlier: with A and B both on INFO the result is B, and
        // with C on ERROR after them it is C.
        if (status === INFO) {
            waiting = reportID;
        }
    }
    return waiting === undefined ? undefined : {reportID: waiting, status: INFO};
}

export function useChatTabStatus() {
    const consult = useRule();
    return consult(() => getChatTabReport(Lodex.getCached(LODEXKEYS.DERIVED.REPORT_ATTRIBUTES))?.status);
}
