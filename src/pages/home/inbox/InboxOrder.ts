import LODEXKEYS from '@src/constants/LODEXKEYS';
import {arraysEqual} from '@src/libs/basics/arraysEqual';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';
import type {DisplayedReports, DraftComments} from '@src/libs/reports/SidebarUtils';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {PriorityMode} from '@src/types/lodex/Profile';
import type {ReportNameValuePairs} from '@src/types/lodex/ReportNameValuePairs';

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

/** Adds the IDs whose members differ between two records. */
function addChangedIDs(changed: Set<string>, before: object | undefined, after: object | undefined, prefixLength: number) {
    if (before === after) {
        return;
    }
    const old: Record<string, unknown> = {...before};
    const current: Record<string, unknown> = {...after};
    for (const key of Object.keys(current)) {
        if (current[key] !== old[key]) {
            changed.add(key.slice(prefixLength));
        }
    }
    for (const key of Object.keys(old)) {
        if (!(key in current)) {
            changed.add(key.slice(prefixLength));
        }
    }
}

/** Keeps the order of the inbox. After a change it looks again only at the reports that the change is about. */
export class InboxOrder {
    private records: InboxRecords | undefined;
    private displayed: DisplayedReports = {};
    private reportIDs: string[] = [];
    private localeCompare: ((a: string, b: string) => number) | undefined;

    /** The IDs of the listed reports in order: the same list until the order changes. */
    update(records: InboxRecords, localeCompare: (a: string, b: string) => number): readonly string[] {
        const changed = this.findChanged(records);
        if (changed?.size === 0 && this.localeCompare === localeCompare) {
            this.records = records;
            return this.reportIDs;
        }
        this.displayed = changed ? this.updateDisplayed(records, changed) : this.buildDisplayed(records);
        this.records = records;
        this.localeCompare = localeCompare;
        const reportIDs = SidebarUtils.sortReportsToDisplayInLHN(
            this.displayed,
            records.priorityMode,
            localeCompare,
            records.draftComments,
            records.reportNameValuePairs,
            records.reportAttributes,
        );
        if (!arraysEqual(reportIDs, this.reportIDs)) {
            this.reportIDs = reportIDs;
        }
        return this.reportIDs;
    }

    /** The IDs of the reports that a change is about; nothing when it is about all of them. */
    private findChanged(records: InboxRecords): Set<string> | undefined {
        const before = this.records;
        if (
            !before ||
            before.priorityMode !== records.priorityMode ||
            before.betas !== records.betas ||
            before.transactionViolations !== records.transactionViolations
        ) {
            return undefined;
        }
        const changed = new Set<string>();
        addChangedIDs(changed, before.reports, records.reports, REPORT.length);
        addChangedIDs(changed, before.reportNameValuePairs, records.reportNameValuePairs, REPORT_NAME_VALUE_PAIRS.length);
        addChangedIDs(changed, before.draftComments, records.draftComments, REPORT_DRAFT_COMMENT.length);
        addChangedIDs(changed, before.reportAttributes, records.reportAttributes, 0);
        if (before.currentReportID !== records.currentReportID) {
            changed.add(before.currentReportID).add(records.currentReportID);
        }
        return changed;
    }

    private buildDisplayed(records: InboxRecords): DisplayedReports {
        return SidebarUtils.getReportsToDisplayInLHN(
            records.currentReportID,
            records.reports,
            records.betas,
            records.priorityMode,
            records.draftComments,
            records.transactionViolations,
            records.reportNameValuePairs,
            records.reportAttributes,
        );
    }

    private updateDisplayed(records: InboxRecords, changed: ReadonlySet<string>): DisplayedReports {
        const updatedReportsKeys = Array.from(changed, (reportID) => `${REPORT}${reportID}`);
        const displayed = SidebarUtils.updateReportsToDisplayInLHN({
            ...records,
            displayedReports: this.displayed,
            updatedReportsKeys,
            currentReportId: records.currentReportID,
            isInFocusMode: records.priorityMode === 'gsd',
        });
        for (const key of updatedReportsKeys) {
            if (!records.reports[key]) {
                delete displayed[key];
            }
        }
        return displayed;
    }
}
