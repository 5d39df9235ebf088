import {pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {arraysEqual} from '@src/libs/basics/arraysEqual';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';
import type {DisplayedReports, DraftComments} from '@src/libs/reports/SidebarUtils';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import {getAllReportActions} from '@src/libs/reports/ReportUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {PriorityMode} from '@src/types/lodex/people/Profile';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';

const {REPORT, REPORT_DRAFT_COMMENT, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;

/** Everything that decides which chats are listed, and where. */
export interface InboxRecords {
    reports: Reports;
    currentReportID: string;
    priorityMode: PriorityMode;
    betas: readonly string[] | undefined;
    transactionViolations: AllTransactionViolations | undefined;
    reportNameValuePairs: Record<string, ReportNameValuePairs | undefined> | undefined;
    reportAttributes: AttributesByID | undefined;
    draftComments: DraftComments | undefined;
}

type Members = Readonly<Record<string, unknown>>;
type Compare = (a: string, b: string) => number;

/** Beyond this many changed reports, sorting all is quicker than moving each. */
const MOST_MOVED = 100;

/** Adds the IDs whose members differ between two records. */
function addChangedIDs(changed: Set<string>, prefixLength: number, before: Members = {}, after: Members = {}) {
    if (before === after) {
        return;
    }
    for (const key in after) {
        if (after[key] !== before[key]) {
            changed.add(key.slice(prefixLength));
        }
    }
    for (const key in before) {
        if (!(key in after)) {
            changed.add(key.slice(prefixLength));
        }
    }
}

function sort(reports: DisplayedReports, records: InboxRecords, localeCompare: Compare): string[] {
    const {priorityMode, draftComments, reportNameValuePairs, reportAttributes} = records;
    return SidebarUtils.sortReportsToDisplayInLHN(
        reports,
        priorityMode,
        localeCompare,
        draftComments,
        reportNameValuePairs,
        reportAttributes,
    );
}

/** Keeps the order of the inbox. After a change it looks again only at the reports that the change is about, and moves only those. */
export class InboxOrder {
    private records: InboxRecords | undefined;
    private displayed: DisplayedReports = {};
    private reportIDs: string[] = [];
    private localeCompare: Compare | undefined;

    /** The IDs of the listed reports in order: the same list until the order changes. */
    update(records: InboxRecords, localeCompare: Compare): readonly string[] {
        const changed = this.localeCompare === localeCompare ? this.findChanged(records) : undefined;
        this.records = records;
        this.localeCompare = localeCompare;
        if (changed?.size === 0) {
            return this.reportIDs;
        }
        Performance.markStart(CONST.TIMING.GET_ORDERED_REPORT_IDS);
        const reportIDs =
            changed && changed.size <= MOST_MOVED ? this.move(changed, records, localeCompare) : this.build(records, localeCompare);
        Performance.markEnd(CONST.TIMING.GET_ORDERED_REPORT_IDS);
        if (!arraysEqual(reportIDs, this.reportIDs)) {
            this.reportIDs = reportIDs;
        }
        return this.reportIDs;
    }

    /** The IDs of the reports that a change is about; nothing when it is about all of them. Violations show in a report's attributes. */
    private findChanged(records: InboxRecords): Set<string> | undefined {
        const before = this.records;
        if (!before || before.priorityMode !== records.priorityMode || before.betas !== records.betas) {
            return undefined;
        }
        const changed = new Set<string>();
        addChangedIDs(changed, REPORT.length, before.reports, records.reports);
        addChangedIDs(changed, REPORT_NAME_VALUE_PAIRS.length, before.reportNameValuePairs, records.reportNameValuePairs);
        addChangedIDs(changed, REPORT_DRAFT_COMMENT.length, before.draftComments, records.draftComments);
        addChangedIDs(changed, 0, before.reportAttributes, records.reportAttributes);
        // The thread of a report's only expense is shown as part of the report, and beside other expenses by itself
        const hasOneExpense = ({reports}: InboxRecords, reportID: string) => reports[`${REPORT}${reportID}`]?.transactionCount === 1;
        [...changed]
            .filter((reportID) => hasOneExpense(before, reportID) !== hasOneExpense(records, reportID))
            .flatMap((reportID) => Object.values(getAllReportActions(reportID)).flatMap(({childReportID}) => childReportID ?? []))
            .forEach((threadID) => changed.add(threadID));
        if (before.currentReportID !== records.currentReportID) {
            changed.add(before.currentReportID).add(records.currentReportID);
        }
        return changed;
    }

    private build(records: InboxRecords, localeCompare: Compare): string[] {
        this.displayed = SidebarUtils.getReportsToDisplayInLHN(
            records.currentReportID,
            records.reports,
            records.betas,
            records.priorityMode,
            records.draftComments,
            records.transactionViolations,
            records.reportNameValuePairs,
            records.reportAttributes,
        );
        return sort(this.displayed, records, localeCompare);
    }

    private move(changed: ReadonlySet<string>, records: InboxRecords, localeCompare: Compare): string[] {
        const updatedReportsKeys = Array.from(changed, (reportID) => `${REPORT}${reportID}`);
        const listed = SidebarUtils.updateReportsToDisplayInLHN({
            ...records,
            displayedReports: {},
            updatedReportsKeys,
            currentReportId: records.currentReportID,
            isInFocusMode: records.priorityMode === CONST.PRIORITY_MODE.GSD,
        });
        for (const key of updatedReportsKeys) {
            delete this.displayed[key];
        }
        Object.assign(this.displayed, listed);

        /** Of two that are equal, the first named stays first. */
        const staysFirst = (first: string, second: string) =>
            sort(pick(this.displayed, [`${REPORT}${first}`, `${REPORT}${second}`]), records, localeCompare)[0] === first;
        const reportIDs = this.reportIDs.filter((reportID) => !changed.has(reportID));
        for (const {reportID} of Object.values(listed)) {
            const oldPlace = this.reportIDs.indexOf(reportID);
            let [low, high] = [0, reportIDs.length];
            while (low < high) {
                const middle = (low + high) >> 1;
                const other = reportIDs[middle] ?? '';
                // A report keeps its place among its equals.
                const isBefore = this.reportIDs.indexOf(other) > oldPlace ? staysFirst(reportID, other) : !staysFirst(other, reportID);
                [low, high] = isBefore ? [low, middle] : [middle + 1, high];
            }
            reportIDs.splice(low, 0, reportID);
        }
        return reportIDs;
    }
}
