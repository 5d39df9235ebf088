/*
 * Groups outstanding reports by policy ID. A change to a report, its name-value pairs or its
 * actions leads to one report key, whose old copy is removed and which is filed again if it still
 * qualifies. `workspaceOf` remembers between passes where each report was filed.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isReportOutstanding} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {prepareReportKeys} from './affectedReports';
import {followKeys} from './followKeys';
import {changeDerivedValue} from './changeDerivedValue';

const {REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const KEY = LODEXKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID;

/** Keeps the expense reports of each workspace that can still take expenses. */
export function startOutstandingReports(): void {
    const workspaceOf = new Map<string, string>();
    followKeys([REPORT, REPORT_NAME_VALUE_PAIRS, REPORT_ACTIONS], (changes) => {
        const removed: Record<string, Record<string, null>> = {};
        const added: Record<string, Record<string, Report>> = {};
        for (const key of prepareReportKeys(Object.values(changes).flatMap((members) => Object.keys(members ?? {})))) {
            const previousID = workspaceOf.get(key);
            if (previousID && Lodex.getCached(KEY)?.[previousID]) {
                // When report_1 moves from workspace A to B, `removed` is {A: {report_1: null}}
                // and `added` is {B: {report_1: report}}.
                (removed[previousID] ??= {})[key] = null;
            }
            workspaceOf.delete(key);
            const report = Lodex.getCached(`${REPORT}${key.slice(REPORT.length)}`);
            // A report that is deleted, has no policy or is no longer outstanding is not added
            // again, so the removal stands.
            if (report?.policyID && isReportOutstanding(report, report.policyID)) {
                (added[report.policyID] ??= {})[key] = report;
                workspaceOf.set(key, report.policyID);
            }
        }
        // The old copy goes first, or fields that a report has lost would stay.
        changeDerivedValue(KEY, removed);
        changeDerivedValue(KEY, added);
    });
}
