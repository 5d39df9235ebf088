import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getMemberAccountIDsForWorkspace, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {
    getParticipantAccountIDs,
    isAdminRoom,
    isChatThread,
    isDomainRoom,
    isMoneyRequestReport,
    isReportOwner,
    isSystemChat,
} from './kinds';
import {
    doesReportBelongToWorkspace,
    hasTallivoGuidesEmails,
    isHiddenForCurrentUser,
    isOneTransactionThread,
    isReportArchived,
} from './predicates';
import {getAllReports, getCurrentUserAccountID, getReportMetadata} from './store';

/** The first of those with the latest time. */
function findLatest(reports: readonly Report[], getTime: (report: Report) => string): Report | undefined {
    let latest: {report: Report; time: string} | undefined;
    for (const report of reports) {
        const time = getTime(report);
        if (!latest || time > latest.time) {
            latest = {report, time};
        }
    }
    return latest?.report;
}

/** What somebody still sees of a chat that they are in no more: the report on which they have decided last. */
export function findReportKeptOf(chatReportID: string): Report | undefined {
    const kept = Lodex.getCachedMembersWith(LODEXKEYS.DARUZUZION.REPORT, 'parentReportID', chatReportID).filter(isMoneyRequestReport);
    return findLatest(kept, ({lastVisibleActionCreated}) => lastVisibleActionCreated ?? '');
}

function getReportsOfWorkspace(policyID: string | undefined): Report[] {
    const reports = Object.values(getAllReports()).filter((report): report is Report => !!report?.reportID);
    if (!policyID) {
        return reports;
    }
    const members = Object.values(getMemberAccountIDsForWorkspace(getPolicy(policyID)?.employeeList));
    const colleagues = members.filter((accountID) => accountID !== getCurrentUserAccountID());
    return reports.filter((report) => doesReportBelongToWorkspace(report, colleagues, policyID));
}

/** The report to begin with: the admins' room if the address asks for it, else the one that the user looked at last. */
export function findLastAccessedReport(
    ignoreDomainRooms: boolean,
    openOnAdminRoom = false,
    policyID?: string,
    excludedReportID?: string,
): Report | undefined {
    const reports = getReportsOfWorkspace(policyID);
    const adminRoom = openOnAdminRoom ? reports.find(isAdminRoom) : undefined;
    if (adminRoom) {
        return adminRoom;
    }
    const candidates = reports.filter((report) => {
        const isIgnored = ignoreDomainRooms && isDomainRoom(report) && !hasTallivoGuidesEmails(getParticipantAccountIDs(report));
        // What a dead link named is on record too
        const isLeftOut = report.reportID === excludedReportID || !!report.errorFields?.notFound;
        // What is said about the only expense of a report is read there, next to what can be done
        const isUnlisted = isChatThread(report) && (isHiddenForCurrentUser(report) || isOneTransactionThread(report));
        return !isLeftOut && !isUnlisted && !isIgnored && !isSystemChat(report) && !isReportArchived(report.reportID);
    });
    if (isEmptyObject(Lodex.getCached(LODEXKEYS.DARUZUZION.REPORT_METADATA))) {
        const own = candidates.filter(isReportOwner);
        return findLatest(own.length > 0 ? own : candidates, ({lastReadTime}) => lastReadTime ?? '');
    }
    const getVisit = ({reportID, lastReadTime}: Report) => [getReportMetadata(reportID)?.lastVisitTime, lastReadTime].join();
    const visited = candidates.filter((report) => getVisit(report) !== ',');
    return findLatest(visited, getVisit);
}
