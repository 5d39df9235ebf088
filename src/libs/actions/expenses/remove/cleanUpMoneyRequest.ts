/*
 * Removes an expense from the local store without sending a command. Both the plan from
 * prepareToCleanUpMoneyRequest and the route are worked out before the first write, because the
 * plan counts only expenses that the store still holds. Changes to the entry and the preview are
 * written first, then the screen is left, and after a pause the records themselves go. The two
 * helpers turn the plan into these two batches of updates.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import type {LodexUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {clearAllRelatedReportActionErrors} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {hasOutstandingChildRequest} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getChatWithoutReport} from '../updates';
import {prepareToCleanUpMoneyRequest} from './prepareToCleanUpMoneyRequest';
import {getNavigationUrlOnMoneyRequestDelete} from './routes';

const {REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

type Plan = ReturnType<typeof prepareToCleanUpMoneyRequest>;

/** No command will answer, so the plan's marks are cleared last. */
function getEntryUpdates(plan: Plan, {reportActionID}: ReportAction, report: Report): LodexUpdate[] {
    const {updatedReportAction, updatedReportPreviewAction: preview, shouldDeleteIOUReport} = plan;
    const key = `${REPORT_ACTIONS}${report.reportID}` as const;
    // When the report goes, null stands in for the whole preview entry. Otherwise the plan's copy
    // is kept, but with the pending action and errors set to null.
    const shownPreview = shouldDeleteIOUReport ? null : {...preview, pendingAction: null, errors: null};
    // The second merge touches the same entry as the first, so it has to come after it. In the
    // other order the plan's values would land on top of the cleared ones.
    return [
        mergeUpdate(key, updatedReportAction),
        mergeUpdate(key, {[reportActionID]: shouldDeleteIOUReport ? null : {pendingAction: null, previousMessage: null}}),
        ...(preview ? [mergeUpdate(`${REPORT_ACTIONS}${report.parentReportID}`, {[preview.reportActionID]: shownPreview})] : []),
    ];
}

function getReportUpdates(
    {updatedIOUReport: report, shouldDeleteIOUReport}: Plan,
    chat: Report | undefined,
    isArchived: boolean | undefined,
): LodexUpdate[] {
    // The plan has no report when neither the store nor the caller supplied one; the chat is then
    // left alone too.
    if (!report) {
        return [];
    }
    const key = `${REPORT}${report.reportID}` as const;
    // A chat whose report stays only gets its flag worked out again, from the plan's updated
    // report and not from the stored one, which still counts the expense.
    const chatChange =
        chat &&
        (shouldDeleteIOUReport
            ? getChatWithoutReport(chat, report, isArchived)
            : {hasOutstandingChildRequest: hasOutstandingChildRequest(chat, report)});
    return [
        ...(shouldDeleteIOUReport
            ? [setUpdate(key, null), setUpdate(`${REPORT_ACTIONS}${report.reportID}`, null)]
            : [mergeUpdate(key, report)]),
        ...(chatChange ? [mergeUpdate(`${REPORT}${chat.reportID}`, chatChange)] : []),
    ];
}

/** Forgets an expense on this device only. Its records go once the user has left the screen that shows them. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export async function cleanUpMoneyRequest(
    transactionID: string,
    reportAction: ReportAction,
    reportID: string,
    iouReport: Report | undefined,
    chatReport: Report | undefined,
    isChatIOUReportArchived: boolean | undefined,
    isSingleTransactionView = false,
): Promise<void> {
    // The final false keeps the expense's ID in the entry's original message instead of blanking
    // it.
    const plan = prepareToCleanUpMoneyRequest(transactionID, reportAction, iouReport, chatReport, isChatIOUReportArchived, false);
    const route = getNavigationUrlOnMoneyRequestDelete(
        transactionID,
        reportAction,
        iouReport,
        chatReport,
        isChatIOUReportArchived,
        isSingleTransactionView,
    );
    const {transactionThreadID: threadID} = plan;
    // Collected now but written last. An expense without a thread adds just its own two records
    // and the report changes.
    const removals = [
        setUpdate(`${TRANSACTION}${transactionID}`, null),
        setUpdate(`${TRANSACTION_VIOLATIONS}${transactionID}`, null),
        ...(threadID ? [setUpdate(`${REPORT}${threadID}`, null), setUpdate(`${REPORT_ACTIONS}${threadID}`, null)] : []),
        ...getReportUpdates(plan, chatReport, isChatIOUReportArchived),
    ];
    await Lodex.update(iouReport ? getEntryUpdates(plan, reportAction, iouReport) : []);
    if (route) {
        Navigation.goBack(route);
    }
    // The pause runs even when there is no route. Without it the records would vanish while the
    // old screen is still sliding away.
    await new Promise((resolve) => setTimeout(resolve, CONST.ANIMATED_TRANSITION));
    // This takes an expense that never reached the service away altogether, so it waits too.
    clearAllRelatedReportActionErrors(reportID, reportAction);
    await Lodex.update(removals);
}
