/*
 * Draws the card for an entry about money and decides where pressing it leads. Both cards share
 * one `open` handler: a split bill goes to its details page, and other entries go to their child
 * report, whose ID is read from the action or comes from creating the thread. The surrounding
 * context can take over that last step and open the report itself.
 */
import {use} from 'react';
import {ShouldOpenReportInRHPContext} from '@src/components/reports/chatContexts';
import ROUTES from '@src/constants/ROUTES';
import {createTransactionThreadReport} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {isMoneyRequestAction, isSplitBillAction} from '@src/libs/reports/ReportActionsUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ExpensePreviewCard, ExpenseReportPreviewCard} from '@src/components/expenses/slips';

/** An expense or a report of expenses in a chat: what it is, what it comes to, and the way there. */
export function MoneySlip({action, report}: {action: ReportAction; report: Report | undefined}) {
    const {shouldOpenReportInRHP, onPreviewPressed} = use(ShouldOpenReportInRHPContext);
    const open = () => {
        // Needs the report for its ID. A split bill without one falls through to the child report
        // below.
        if (isSplitBillAction(action) && report) {
            Navigation.navigate(
                ROUTES.SPLIT_BILL_DETAILS.getRoute(report.reportID, action.reportActionID, Navigation.getReportRHPActiveRoute()),
            );
            return;
        }
        // The thread of an expense is made when somebody first opens it.
        const targetID = action.childReportID ?? createTransactionThreadReport(report, action)?.reportID;
        // Both the flag and the handler must be there for the context to take the press. With no
        // `targetID`, neither branch runs and the press does nothing.
        if (targetID && shouldOpenReportInRHP && onPreviewPressed) {
            onPreviewPressed(targetID);
        } else if (targetID) {
            Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(targetID, undefined, undefined, Navigation.getActiveRoute()));
        }
    };
    return isMoneyRequestAction(action) ? (
        <ExpensePreviewCard action={action} report={report} isUnderReview={shouldOpenReportInRHP} onPress={open} />
    ) : (
        <ExpenseReportPreviewCard action={action} chatReport={report} onPress={open} />
    );
}
