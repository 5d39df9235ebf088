/*
 * Finishes a split whose bill was stored with an amount of 0. The user's edits are laid over the
 * stored bill, the result is read as expense fields, and `buildShares` splits them among the
 * people the bill already lists. One write then carries the completed bill, the new shares and the
 * error to show on failure, after which the draft is removed and the flow ends.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getAmount, getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {describeTagLists} from '@src/libs/workspaces/PolicyUtils';
import {withPlacedTag} from '@src/libs/workspaces/TagOptionListUtils';
import {mergeUpdate} from '@lodex';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getExpenseParameters} from '../create/buildExpense';
import {endFlow} from '../create/endFlow';
import {readExpenseFields} from '../create/readExpenseFields';
import {removeDraftSplitTransaction} from '../TransactionDraftActions';
import {buildShares, toStoredSplits, withoutPayer} from './buildSplit';

const {REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Shares a bill whose receipt was not read, by what the user has filled in. `edited` holds those fields. */
export function completeSplitBill(chatReportID: string, reportAction: ReportAction, edited: Transaction | undefined) {
    const chatReport = getReport(chatReportID);
    const bill = getTransaction(getLinkedTransactionID(reportAction));
    // The comment is merged on its own, because a plain spread would let an edited comment replace
    // the whole of it and lose the stored splits, from which the sharers are read below.
    const merged = bill && {...bill, ...edited, comment: {...bill.comment, ...edited?.comment}};
    const filledIn = merged && withPlacedTag(merged, chatReport?.policyID, bill.tag);
    // Goes on only from no amount to some amount. A bill that already has one is left alone, so it
    // is not shared twice; the draft and the flow stay as they are then.
    if (!chatReport || !bill || !filledIn || getAmount(bill) !== 0 || getAmount(filledIn) === 0) {
        return;
    }
    const {transactionID} = bill;
    const fields = readExpenseFields(filledIn);
    // Comment and attendees are taken out because the stored record keeps them inside its
    // `comment` object, next to the splits.
    const {comment, attendees, ...values} = fields;
    // The service has its contents, so this only shows it with the shares
    const receipt = Object.assign(new File([], bill.filename ?? ''), {source: bill.receipt?.source});
    // The stored splits include the payer, whom `withoutPayer` takes out again. Their old amounts
    // are ignored: without `splitShares`, the new total is shared evenly.
    const sharers = (bill.comment?.splits ?? []).map(({accountID, email}) => ({accountID, login: email}));
    const shares = buildShares({
        chatReport,
        participants: withoutPayer(sharers),
        fields: {...fields, receipt},
        sharedTransactionID: transactionID,
    });
    const completed = {
        ...values,
        comment: {comment, attendees, splits: toStoredSplits(shares.splits)},
        receipt: {state: CONST.IOU.RECEIPT_STATE.OPEN},
    };
    const errors = errorWithTranslationKey('iou.error.genericCreateFailureMessage');
    void write(
        WRITE_COMMANDS.COMPLETE_SPLIT_BILL,
        {
            ...getExpenseParameters(fields, filledIn),
            splits: JSON.stringify(shares.splits),
            policyID: chatReport.policyID,
            tagLists: describeTagLists(chatReport.policyID),
        },
        joinUpdates(optimisticMerge(`${TRANSACTION}${transactionID}`, completed), shares.lodexData, {
            failureData: [mergeUpdate(`${REPORT_ACTIONS}${chatReportID}`, {[reportAction.reportActionID]: {errors}})],
        }),
    );
    removeDraftSplitTransaction(transactionID);
    endFlow(chatReportID, chatReportID);
}
