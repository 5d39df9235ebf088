import {pick} from 'es-toolkit';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {arraysEqual} from '@src/libs/basics/arraysEqual';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';
import type {DisplayedReports} from '@src/libs/reports/SidebarUtils';
import {getAllReportActions, getAllReports, getOneTransactionThread, getReport} from '@src/libs/reports/ReportUtils';
import {getReportAttributes} from '@src/libs/reports/ReportUtils/store';
import {followReportAttributes} from '@src/libs/store/DerivedValues/reportAttributes';
import type {PriorityMode} from '@src/types/lodex/people/Profile';

const {REPORT, REPORT_DRAFT_COMMENT, REPORT_NAME_VALUE_PAIRS, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** How the user looks at the inbox. */
export interface InboxView {
    currentReportID: string;
    priorityMode: PriorityMode;
    betas: readonly string[] | undefined;
    localeCompare: (a: string, b: string) => number;
    /** Another number whenever the records have changed. */
    changes: number;
}

/** Beyond this many changed reports, sorting all is quicker than moving each. */
const MOST_MOVED = 100;

/** What the order follows. */
const readSources = (): unknown[] => [
    ...[REPORT, REPORT_NAME_VALUE_PAIRS, REPORT_DRAFT_COMMENT].map((family) => Lodex.getCached(family)),
    Lodex.getCached(LODEXKEYS.DERIVED.REPORT_ATTRIBUTES),
];

const hasDraft = (reportID: string) => !!Lodex.getCached(`${REPORT_DRAFT_COMMENT}${reportID}`);
/** A deleted expense leaves the entries later than it leaves the count. */
const hasOneExpense = (reportID: string) => {
    const report = getReport(reportID);
    return report?.transactionCount === 1 && !!getOneTransactionThread(report);
};

/** What else than the reports themselves decides which of them are listed, and where. */
function readRecords(reportIDs?: readonly string[]) {
    // To ask for a whole family would make the store put it together anew.
    const read = <Family extends typeof REPORT_NAME_VALUE_PAIRS | typeof REPORT_DRAFT_COMMENT>(family: Family) =>
        Lodex.getCachedDaruzuzion(
            family,
            reportIDs?.map((reportID) => `${family}${reportID}`),
        );
    return {
        reportNameValuePairs: read(REPORT_NAME_VALUE_PAIRS),
        draftComments: read(REPORT_DRAFT_COMMENT),
        reportAttributes: getReportAttributes(),
    };
}

function sort(reports: DisplayedReports, {priorityMode, localeCompare}: InboxView, records = readRecords()): string[] {
    const {draftComments, reportNameValuePairs, reportAttributes} = records;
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
    private view: InboxView | undefined;
    private displayed: DisplayedReports = {};
    private reportIDs: string[] = [];
    /** Nothing when all reports must be looked at. */
    private changed: Set<string> | undefined;
    private readonly withDraft = new Set<string>();
    private readonly withOneExpense = new Set<string>();
    private sources: readonly unknown[] = [];

    /** Takes note of all that changes in the store, and calls back once for what changes together. */
    follow(onChange: () => void): () => void {
        let isTold = false;
        const note = (reportIDs?: Iterable<string>) => {
            this.note(reportIDs);
            if (!isTold) {
                isTold = true;
                queueMicrotask(() => {
                    isTold = false;
                    onChange();
                });
            }
        };
        const connections = [REPORT, REPORT_NAME_VALUE_PAIRS, REPORT_DRAFT_COMMENT].map((family) =>
            Lodex.connectWithoutView({
                key: family,
                initWithStoredValues: false,
                callback: (_value, key) => {
                    const reportID = key.slice(family.length);
                    // What a draft says doesn't matter for the order, so typing moves nothing.
                    if (family !== REPORT_DRAFT_COMMENT || hasDraft(reportID) !== this.withDraft.has(reportID)) {
                        note([reportID]);
                    }
                },
            }),
        );
        const unfollow = followReportAttributes(note);
        if (!arraysEqual(this.sources, readSources())) {
            // Something has changed since the first drawing.
            note();
        }
        return () => {
            connections.forEach((connection) => Lodex.disconnect(connection));
            unfollow();
        };
    }

    /** Something has changed about these reports, or about all. Violations show in a report's attributes. */
    note(reportIDs?: Iterable<string>) {
        this.changed = reportIDs && this.changed && new Set([...this.changed, ...reportIDs]);
    }

    /** The IDs of the listed reports in order: the same list until the order changes. */
    update(view: InboxView): readonly string[] {
        const before = this.view;
        this.view = view;
        if (before?.priorityMode !== view.priorityMode || before.betas !== view.betas || before.localeCompare !== view.localeCompare) {
            this.changed = undefined;
        } else if (before.currentReportID !== view.currentReportID) {
            this.note([before.currentReportID, view.currentReportID]);
        }
        if (this.changed?.size === 0) {
            return this.reportIDs;
        }
        Performance.markStart(CONST.TIMING.GET_ORDERED_REPORT_IDS);
        const changed = this.changed && this.addRelated(this.changed);
        this.changed = new Set();
        const reportIDs = changed && changed.size <= MOST_MOVED ? this.move(changed, view) : this.build(view);
        Performance.markEnd(CONST.TIMING.GET_ORDERED_REPORT_IDS);
        if (!arraysEqual(reportIDs, this.reportIDs)) {
            this.reportIDs = reportIDs;
        }
        return this.reportIDs;
    }

    /** The thread of a report's only expense is shown as part of the report, and beside other expenses by itself. */
    private addRelated(changed: ReadonlySet<string>): Set<string> {
        const threadIDs = [...changed]
            .filter((reportID) => hasOneExpense(reportID) !== this.withOneExpense.has(reportID))
            .flatMap((reportID) => Object.values(getAllReportActions(reportID)).flatMap(({childReportID}) => childReportID ?? []));
        const reportIDs = [...changed].flatMap((threadID) => getReport(threadID)?.parentReportID ?? []).filter(hasOneExpense);
        return new Set([...changed, ...threadIDs, ...reportIDs]);
    }

    private remember(reportID: string) {
        for (const [known, isMember] of [
            [this.withDraft, hasDraft(reportID)],
            [this.withOneExpense, hasOneExpense(reportID)],
        ] as const) {
            if (isMember) {
                known.add(reportID);
            } else {
                known.delete(reportID);
            }
        }
    }

    private build(view: InboxView): string[] {
        this.sources = readSources();
        const records = readRecords();
        const reports = getAllReports();
        for (const key in reports) {
            this.remember(key.slice(REPORT.length));
        }
        this.displayed = SidebarUtils.getReportsToDisplayInLHN(
            view.currentReportID,
            reports,
            view.betas,
            view.priorityMode,
            records.draftComments,
            Lodex.getCached(TRANSACTION_VIOLATIONS),
            records.reportNameValuePairs,
            records.reportAttributes,
        );
        return sort(this.displayed, view, records);
    }

    private move(changed: ReadonlySet<string>, view: InboxView): string[] {
        changed.forEach((reportID) => this.remember(reportID));
        const updatedReportsKeys = Array.from(changed, (reportID) => `${REPORT}${reportID}`);
        const related = Array.from(changed, (reportID) => getReport(reportID)).flatMap((report) =>
            [report?.reportID, report?.parentReportID, report?.chatReportID].map((reportID) => `${REPORT}${reportID}`),
        );
        const listed = SidebarUtils.updateReportsToDisplayInLHN({
            ...readRecords([...changed]),
            transactionViolations: Lodex.getCached(TRANSACTION_VIOLATIONS),
            reports: Lodex.getCachedDaruzuzion(REPORT, related),
            betas: view.betas,
            displayedReports: {},
            updatedReportsKeys,
            currentReportId: view.currentReportID,
            isInFocusMode: view.priorityMode === CONST.PRIORITY_MODE.GSD,
        });
        for (const key of updatedReportsKeys) {
            delete this.displayed[key];
        }
        Object.assign(this.displayed, listed);

        /** Of two that are equal, the first named stays first. */
        const staysFirst = (first: string, second: string) =>
            sort(pick(this.displayed, [`${REPORT}${first}`, `${REPORT}${second}`]), view, readRecords([first, second]))[0] === first;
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
