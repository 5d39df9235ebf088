/*
 * Works out the workspace name to show for a report. It tries the workspace itself, then the names
 * kept on the report, then those on the report at the top of its parent chain, and only then the
 * fallback that the caller chose. The climb up the chain looks up each parent through the store,
 * within the given collection if there is one.
 */
import {translateLocal} from '@src/libs/formats/Localize';
import Log from '@src/libs/diagnostics/Log';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {getReportOrDraftReport} from '../store';
import type {Reports} from '../store';

interface RootParentOptions {
    report: Report | null | undefined;
    reports?: Reports;
    visitedReportIDs?: Set<string>;
}

/** The report at the top of the chain that a report hangs from; nothing when the chain is broken or goes round. */
export function getRootParentReport({report, reports, visitedReportIDs = new Set()}: RootParentOptions): Report | undefined {
    let current = report ?? undefined;
    while (current?.parentReportID) {
        // Seen IDs end the loop: for 1 → 2 → 1 the third pass meets 1 again and gives undefined
        // instead of running forever.
        if (visitedReportIDs.has(current.reportID)) {
            Log.alert('Report ancestry cycle detected.', {reportID: current.reportID, ancestry: [...visitedReportIDs]});
            return undefined;
        }
        visitedReportIDs.add(current.reportID);
        current = getReportOrDraftReport(current.parentReportID, reports);
    }
    return current;
}

interface PolicyNameOptions {
    report: Report | null | undefined;
    returnEmptyIfNotFound?: boolean;
    policy?: Policy;
    policies?: readonly Policy[];
    reports?: Reports;
}

/** The workspace of a report by name, also when the workspace itself is gone. */
export function getPolicyName({report, returnEmptyIfNotFound = false, policy, policies, reports}: PolicyNameOptions): string {
    const fallback = returnEmptyIfNotFound ? '' : translateLocal('workspace.common.unavailable');
    if (!report) {
        return fallback;
    }
    const listed = policies ? policies.find(({id}) => id === report.policyID) : getPolicy(report.policyID);
    // An empty name counts as none here, so it too moves on to the next source.
    const name = (isEmptyObject(policy) ? listed : policy)?.name || report.policyName || report.oldPolicyName;
    if (name) {
        return name;
    }
    const root = getRootParentReport({report, reports});
    return root?.policyName || root?.oldPolicyName || fallback;
}
