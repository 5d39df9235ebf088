import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';

/** The records that rules look up by themselves, as they are in the store right now. */

const {REPORT, REPORT_ACTIONS, REPORT_DRAFT, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;

export type Reports = Record<string, Report | undefined>;
export type AllReportActions = Record<string, ReportActions | undefined>;

export function getCurrentUserAccountID(): number | undefined {
    return Lodex.getCached(LODEXKEYS.SESSION)?.accountID;
}

/** The login of whoever is signed in; empty when nobody is. */
export function getCurrentUserEmail(): string {
    return Lodex.getCached(LODEXKEYS.SESSION)?.email ?? '';
}

export function getPersonalDetailsList(): PersonalDetailsList {
    return Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST) ?? {};
}

export function getDetailsOfAccount(accountID: number | null | undefined): PersonalDetails | undefined {
    return accountID ? (getPersonalDetailsList()[accountID] ?? undefined) : undefined;
}

/** Whether nobody can come back into an account, so that neither money nor an invitation reaches it. */
export const hasClosedAccount = (accountID: number | undefined): boolean => !!getDetailsOfAccount(accountID)?.isClosed;

/** By key. Made anew after each change of any report, so ask for single reports where that is enough. */
export function getAllReports(): Reports {
    return Lodex.getCached(REPORT) ?? {};
}

/** All reports of a workspace. */
export function getReportsOfPolicy(policyID: string): readonly Report[] {
    return policyID ? Lodex.getCachedMembersWith(REPORT, 'policyID', policyID) : [];
}

/** What is derived from each report, by report ID. */
export function getReportAttributes(): AttributesByID {
    return Lodex.getCached(LODEXKEYS.DERIVED.REPORT_ATTRIBUTES)?.reports ?? {};
}

export function getReport(reportID: string | undefined, reports?: Reports): Report | undefined {
    if (!reportID) {
        return undefined;
    }
    return reports ? reports[`${REPORT}${reportID}`] : Lodex.getCached(`${REPORT}${reportID}`);
}

export function getReportOrDraftReport(reportID: string | undefined, reports?: Reports): Report | undefined {
    return getReport(reportID, reports) ?? (reportID ? Lodex.getCached(`${REPORT_DRAFT}${reportID}`) : undefined);
}

export function getParentReport(report: Report | null | undefined): Report | undefined {
    return getReport(report?.parentReportID);
}

export function getReportMetadata(reportID: string | undefined): ReportMetadata | undefined {
    return reportID ? Lodex.getCached(`${REPORT_METADATA}${reportID}`) : undefined;
}

export function getReportNameValuePairs(reportID: string | undefined): ReportNameValuePairs | undefined {
    return reportID ? Lodex.getCached(`${REPORT_NAME_VALUE_PAIRS}${reportID}`) : undefined;
}

export function getAllReportActions(reportID: string | undefined): ReportActions {
    return (reportID && Lodex.getCached(`${REPORT_ACTIONS}${reportID}`)) || {};
}

export function getReportActionByID(reportID: string | undefined, reportActionID: string | undefined): ReportAction | undefined {
    return reportActionID ? getAllReportActions(reportID)[reportActionID] : undefined;
}

/** The entry that a thread, an expense report or a task grows out of. */
export function getParentReportAction(report: Report | null | undefined): ReportAction | undefined {
    return getReportActionByID(report?.parentReportID, report?.parentReportActionID);
}
