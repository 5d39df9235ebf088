import {startOutstandingReports} from './outstandingReportsByPolicyID';
import {startReportAttributes} from './reportAttributes';
import {startReportTransactionsAndViolations} from './reportTransactionsAndViolations';

/** Works out, and keeps up to date, what many screens need of all reports. Call it once in each window, after the store's `init`. */
export function startDerivedValues(): void {
    startReportTransactionsAndViolations();
    startReportAttributes();
    startOutstandingReports();
}
