/*
 * Picks a report in a single pass over all that have an ID, keeping the one with the greatest
 * visit key. An admins' room, if asked for, wins before any of the exclusions are looked at. If
 * nothing qualifies, the result is undefined.
 */
import {
    getAllReports,
    getReportMetadata,
    isAdminRoom,
    isChatThread,
    isDomainRoom,
    isHiddenForCurrentUser,
    isReportArchived,
    isSystemChat,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/Report';

/** The report to begin with: the admins' room if the address asks for it, else the one that the user looked at last. */
export function findLastAccessedReport(ignoreDomainRooms: boolean, openOnAdminRoom = false): Report | undefined {
    const reports = Object.values(getAllReports()).filter((report): report is Report => !!report?.reportID);
    const adminRoom = openOnAdminRoom ? reports.find(isAdminRoom) : undefined;
    if (adminRoom) {
        return adminRoom;
    }
    let last: Report | undefined;
    let lastVisit = '';
    for (const report of reports) {
        // The keys compare as text, visit time first and read time on a tie. '09:00,' beats
        // ',17:00', since a digit sorts after a comma; a bare ',' means neither time is known.
        const visit = [getReportMetadata(report.reportID)?.lastVisitTime ?? '', report.lastReadTime ?? ''].join();
        const isLeftOut =
            isSystemChat(report) ||
            (ignoreDomainRooms && isDomainRoom(report)) ||
            (isChatThread(report) && isHiddenForCurrentUser(report)) ||
            isReportArchived(report.reportID);
        if (visit > lastVisit && visit !== ',' && !isLeftOut) {
            last = report;
            lastVisit = visit;
        }
    }
    return last;
}
