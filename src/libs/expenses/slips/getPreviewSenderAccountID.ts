/*
 * Picks the account shown as the sender of a report's slip. A slip the user has just made is
 * settled first, then mixed signs or several attendees rule out a single sender. What remains is a
 * choice between the two parties: the manager if the money was sent, the owner if it was
 * requested.
 */
import CONST from '@src/constants/CONST';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {findTransactionMoneyRequestAction, isReportPreviewAction, isSentMoneyReportAction} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID, isDM, isIOUReport} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

export interface PreviewRecords {
    action: ReportAction;
    iouReport: Report | undefined;
    chatReport: Report | undefined;
    policy: Policy | undefined;
    transactions: readonly Transaction[];
    /** The entries of the report that are about money. */
    moneyActions: readonly ReportAction[];
    /** The bills that were split in the chat. */
    splitActions: readonly ReportAction[];
}

/** A share of a bill stands for whoever split the bill. */
function getAttendeeIDs({comment}: Transaction, splitActions: readonly ReportAction[]) {
    // Set only for a share of a split, whose attendees then all resolve to the one who split the
    // bill.
    const billID = comment?.source === CONST.IOU.TYPE.SPLIT ? comment.originalTransactionID : undefined;
    return (comment?.attendees ?? []).map(({email = ''}) =>
        billID ? findTransactionMoneyRequestAction(splitActions, billID)?.actorAccountID : personalDetailsForLogin(email)?.accountID,
    );
}

/** Who stands beside the slip of a report; nobody when money has gone both ways in it. */
export function getPreviewSenderAccountID({
    action,
    iouReport,
    chatReport,
    policy,
    transactions,
    moneyActions,
    splitActions,
}: PreviewRecords) {
    if (action.isOptimisticAction && isReportPreviewAction(action) && isIOUReport(iouReport)) {
        return getCurrentUserAccountID();
    }
    // Zero has a sign of its own: amounts of 0 and 500 give two signs and so no sender.
    const signs = new Set(transactions.map(({amount}) => Math.sign(amount)));
    // Attendees without a known account are dropped and do not count as another person.
    const attendees = new Set(transactions.flatMap((transaction) => getAttendeeIDs(transaction, splitActions)).filter(Boolean));
    if (signs.size > 1 || attendees.size > 1) {
        return undefined;
    }
    // Without the chat at hand, a personal workspace has to tell that only two people are
    // involved.
    const isBetweenTwo = chatReport ? isDM(chatReport) : policy?.type === CONST.POLICY.TYPE.PERSONAL;
    // Entries about money decide when there are some, and one request among them is enough against
    // sending. Otherwise a single expense with a request count of 0 stands for sent money.
    const wasSent =
        moneyActions.length > 0
            ? moneyActions.every(isSentMoneyReportAction)
            : action.childMoneyRequestCount === 0 && transactions.length === 1 && isBetweenTwo;
    return wasSent ? action.childManagerAccountID : action.childOwnerAccountID;
}
