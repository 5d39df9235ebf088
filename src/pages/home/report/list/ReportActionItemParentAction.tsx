/*
 * Climbs from a thread to the messages it grew out of by rendering itself for the parent report
 * before it draws the parent's message. The furthest ancestor therefore comes first and the direct
 * parent last. The climb ends where no parent message can be read, or after one message if the
 * parent's report is not available.
 */
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {StoredReportActionItem} from './StoredReportActionItem';
import {ThreadDivider} from './ThreadDivider';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const NONE: readonly string[] = [];

interface ReportActionItemParentActionProps {
    report: Report;
    isLinkDisabled?: boolean;
    /** The threads further down; a chain that leads back into itself ends there. */
    visitedReportIDs?: readonly string[];
}

/** The message that a thread grew out of, below those that led to it. */
export function ReportActionItemParentAction({report, isLinkDisabled, visitedReportIDs = NONE}: ReportActionItemParentActionProps) {
    const {reportID, parentReportID = '', parentReportActionID = ''} = report;
    const visited = [...visitedReportIDs, reportID];
    // The current report is already in visited, so a report that names itself as parent is caught
    // as well. If 3 leads to 2 and 2 back to 3, the second step holds [3, 2], finds 3 in it, and
    // asks the store for nothing.
    const isKnown = visited.includes(parentReportID);
    const [parentReport] = useLodex(parentReportID && !isKnown ? `${REPORT}${parentReportID}` : undefined);
    // The selector depends on parentReportActionID, which is why that ID is listed as a
    // dependency. canEvict: false tells the store not to drop these entries while they are on
    // screen.
    const [reportAction] = useLodex(
        parentReportID && !isKnown ? `${REPORT_ACTIONS}${parentReportID}` : undefined,
        {selector: (actions) => actions?.[parentReportActionID], canEvict: false},
        [parentReportActionID],
    );
    const isReportArchived = useReportIsArchived(parentReportID);
    // Also the normal end of the climb: a chat without a parent has no message to find.
    if (!reportAction) {
        return null;
    }
    // Whoever was invited to a thread alone knows of its chat no more than this message
    if (!parentReport) {
        return <StoredReportActionItem action={reportAction} report={report} displayAsGroup={false} shouldDisplayContextMenu={false} />;
    }
    // The times are compared as text, which works because they run from year to fraction of a
    // second. Without a lastReadTime, any message with a time counts as new.
    const shouldDisplayNewMarker = reportAction.created > (parentReport.lastReadTime ?? '');
    return (
        <>
            <ReportActionItemParentAction report={parentReport} isLinkDisabled={isLinkDisabled} visitedReportIDs={visited} />
            <StoredReportActionItem
                action={reportAction}
                report={parentReport}
                displayAsGroup={false}
                isReportArchived={isReportArchived}
            />
            <ThreadDivider ancestor={{report: parentReport, reportAction, shouldDisplayNewMarker}} isLinkDisabled={isLinkDisabled} />
        </>
    );
}
