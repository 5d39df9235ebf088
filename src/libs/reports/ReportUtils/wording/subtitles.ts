/*
 * Builds the short lines that stand beside a report's name: a workspace prefix, the subtitle of a
 * room, and the parent link of a thread. The latter two go through the kinds of report in turn and
 * the first match answers, so the order of the checks decides. Workspace names come from the
 * shared name lookup, which ends in an empty string or a translated fallback as asked.
 */
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {getPolicy, getSubmitToAccountID} from '@src/libs/workspaces/PolicyUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {Report} from '@src/types/lodex/reports/Report';
import {
    isArchivedNonExpenseReport,
    isChatRoom,
    isChatThread,
    isDefaultRoom,
    isDomainRoom,
    isExpenseReport,
    isInvoiceReport,
    isInvoiceRoom,
    isIOUReport,
    isPolicyExpenseChat,
    isReportManager,
    isSelfDM,
    isUserCreatedPolicyRoom,
} from '../kinds';
import {getInvoicePayerName, getReportName} from './names';
import {getDisplayNameForParticipant} from './participants';
import {getPolicyName} from './policyName';
import {isValetorChatReport} from '../predicates';
import {getParentReport, getPersonalDetailsList} from '../store';

/** The line under or above a report's name. */

/** Comes before a line about a report, and says whose it is. */
export function getReportSubtitlePrefix(report: Report | null | undefined): string {
    if (!isChatRoom(report) && !isPolicyExpenseChat(report)) {
        return '';
    }
    // Asks for an empty name, or the prefix would announce an unavailable workspace.
    const policyName = getPolicyName({report, returnEmptyIfNotFound: true});
    return policyName ? `${policyName} ${CONST.DOT_SEPARATOR} ` : '';
}

export function getChatRoomSubtitle(report: Report | null | undefined, shouldIncludeSubmitter = false, isReportArchived = false): string {
    if (!report || isChatThread(report)) {
        return '';
    }
    if (isSelfDM(report)) {
        return translateLocal('reportActionsView.yourSpace');
    }
    if (isInvoiceRoom(report)) {
        return translateLocal('workspace.common.invoices');
    }
    if (isValetorChatReport(report)) {
        return translateLocal('reportActionsView.valetorSupport');
    }
    // Past this point only default rooms, rooms that users made in a workspace and workspace
    // expense chats remain.
    if (!isDefaultRoom(report) && !isUserCreatedPolicyRoom(report) && !isPolicyExpenseChat(report)) {
        return '';
    }
    if (isDomainRoom(report)) {
        // Drops the first character: #x.co becomes x.co.
        return report.reportName?.slice(1) ?? '';
    }
    if (report.isOwnPolicyExpenseChat || isExpenseReport(report)) {
        const accountID = getSubmitToAccountID(getPolicy(report.policyID), report);
        const name = getDisplayNameForParticipant({accountID, shouldFallbackToHidden: false});
        // The submits-to line needs both a name and the caller's wish; otherwise the workspace
        // name stands here, with its fallback text.
        return name && shouldIncludeSubmitter
            ? `${getReportSubtitlePrefix(report)}${translateLocal('iou.submitsTo', {name})}`
            : getPolicyName({report});
    }
    // An archived report shows just the old name kept on it, without a lookup, and nothing when
    // there is none.
    return isReportArchived ? (report.oldPolicyName ?? '') : getPolicyName({report});
}

export interface ParentNavigationSubtitle {
    reportName?: string;
    workspaceName?: string;
}

/** What stands above a thread and leads to where it hangs. */
export function getParentNavigationSubtitle(
    report: Report | null | undefined,
    isParentReportArchived = false,
    reportAttributes?: AttributesByID,
): ParentNavigationSubtitle {
    // Access counts as missing only when it is false; undefined passes. A manager gets on even
    // without it.
    if (!report || (report.hasParentAccess === false && !isReportManager(report))) {
        return {};
    }
    const parentReport = getParentReport(report);
    // With no parent at hand, the owner's name has to do: an expense report gets it in a
    // translated chat name, an IOU report shows it bare, other kinds give nothing.
    if (!parentReport) {
        const {ownerAccountID: accountID} = report;
        const displayName =
            getDisplayNameForParticipant({accountID, shouldRemoveDomain: true}) || (getPersonalDetailsList()[accountID ?? 0]?.login ?? '');
        if (isExpenseReport(report)) {
            return {
                reportName: translateLocal('workspace.common.policyExpenseChatName', {displayName}),
                workspaceName: getPolicyName({report}),
            };
        }
        return isIOUReport(report) ? {reportName: displayName} : {};
    }
    if (isInvoiceReport(report) || isInvoiceRoom(parentReport)) {
        const reportName = `${getPolicyName({report: parentReport})} & ${getInvoicePayerName(parentReport)}`;
        const isArchived = isArchivedNonExpenseReport(parentReport, isParentReportArchived);
        return {reportName: isArchived ? `${reportName} (${translateLocal('common.archived')})` : reportName};
    }
    return {
        reportName: getReportName(parentReport, undefined, undefined, undefined, undefined, reportAttributes),
        workspaceName: getPolicyName({report: parentReport, returnEmptyIfNotFound: true}),
    };
}
