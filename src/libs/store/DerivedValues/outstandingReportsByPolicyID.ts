import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isReportOutstanding} from '@src/libs/reports/ReportUtils';
import type {OutstandingReportsByPolicyID} from '@src/types/lodex/Derived';
import {followKeys} from './followKeys';
import {setDerivedValue} from './setDerivedValue';

const {REPORT, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const KEY = LODEXKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID;

/** Keeps the expense reports of each workspace that can still take expenses. */
export function startOutstandingReports(): void {
    followKeys([REPORT, REPORT_NAME_VALUE_PAIRS], () => {
        const outstanding: OutstandingReportsByPolicyID = {};
        for (const [key, report] of Object.entries(Lodex.getCached(REPORT) ?? {})) {
            const policyID = report?.type === CONST.REPORT.TYPE.EXPENSE ? report.policyID : undefined;
            if (report && policyID && isReportOutstanding(report, policyID)) {
                (outstanding[policyID] ??= {})[key] = report;
            }
        }
        setDerivedValue(KEY, outstanding);
    });
}
