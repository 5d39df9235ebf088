/*
 * Clears the errors of an expense and sends a failed receipt again. Both exported functions find
 * the report that holds the expense, and its entry there, through the same two helpers. A retry
 * reads the file first, then either replaces the receipt of an expense that has arrived, or
 * rebuilds the whole expense as a draft, dismisses the failed one and creates it anew. That order
 * matters: the draft, entry and participants must be gathered before the dismissal clears what
 * they are read from.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {clearAllRelatedReportActionErrors} from '@src/libs/actions/reports/ReportChatActions';
import {getMoneyRequestParticipantsFromReport} from '@src/libs/expenses/flow/getMoneyRequestParticipantsFromReport';
import {getReportTransactions, getTransaction, getTransactionDetails, isUnreported} from '@src/libs/expenses/TransactionUtils';
import {readFileFromUri} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {
    findTransactionMoneyRequestAction,
    getOriginalMessage,
    isActionOfType,
    isSentMoneyReportAction,
} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getParentReportAction, getReport, getSelfDMReport, isInvoiceReport} from '@src/libs/reports/ReportUtils';
import {dismissError} from '@src/libs/server/API';
import {Parser} from '@src/libs/text/Parser';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ReceiptError, Transaction} from '@src/types/lodex/expenses/Transaction';
import {createFromDrafts} from './flow';
import {replaceReceipt} from './receipts';

/**
 * An unreported expense has no report of its own to look up, so its holder is the self DM.
 */
const getHolder = (transaction: Transaction) => (isUnreported(transaction) ? getSelfDMReport() : getReport(transaction.reportID));
const findEntry = (holderID: string | undefined, {transactionID}: Transaction) =>
    findTransactionMoneyRequestAction(Object.values(getAllReportActions(holderID)), transactionID);

/** An expense that never arrived goes with its errors; `onRemove` is called before that. */
export function dismissExpenseErrors(transaction: Transaction, onRemove?: () => void) {
    const {transactionID, pendingAction} = transaction;
    const holderID = getHolder(transaction)?.reportID;
    const entry = findEntry(holderID, transaction);
    if (pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
        onRemove?.();
    } else {
        const key = `${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}` as const;
        // Errors of single fields need a second call that names them: with errors under `amount`
        // and `merchant`, `fields` is ['amount', 'merchant']. Without field errors that call is
        // skipped.
        const fields = Object.keys(transaction.errorFields ?? {});
        dismissError(key);
        if (fields.length > 0) {
            dismissError(key, {fields});
        }
        // A refused edit stands in the thread too. Refused comments stay there, until their words are back in the composer.
        const threadID = entry?.childReportID;
        for (const step of Object.values(getAllReportActions(threadID))) {
            if (!isActionOfType(step, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT)) {
                clearAllRelatedReportActionErrors(threadID, step);
            }
        }
    }
    const preview = getParentReportAction(getHolder(transaction));
    // This also covers a holder without a preview, since undefined is not ADD. Only the expense's
    // own entry is cleared then.
    if (preview?.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
        clearAllRelatedReportActionErrors(holderID, entry);
    } else if (getReportTransactions(holderID).some((other) => other.transactionID !== transactionID)) {
        // The report has never arrived either, and would take its other expenses along
        clearAllRelatedReportActionErrors(holderID, entry, 'parent');
    } else {
        // The last expense goes together with its unsent report, so the keys of both error sets
        // are joined: `a` on the preview and `a`, `b` on the entry give ['a', 'b']. The preview is
        // an action of the parent report, hence the other report ID in the call below.
        const errors = Object.keys({...preview.errors, ...entry?.errors});
        clearAllRelatedReportActionErrors(getHolder(transaction)?.parentReportID, preview, undefined, errors);
    }
}

/** Sends a receipt again that did not arrive, with its expense if that did not arrive either. False when the file is gone. */
export async function retryReceiptUpload(
    transaction: Transaction,
    {source, filename}: ReceiptError,
    onRemove?: () => void,
): Promise<boolean> {
    // A failed read resolves to undefined instead of rejecting, so callers get false and need not
    // catch it.
    const file =
        source &&
        (await new Promise<FileObject | undefined>((resolve) =>
            readFileFromUri(source, filename, resolve, () => resolve(undefined), transaction.receipt?.type),
        ));
    if (!source || !file) {
        return false;
    }
    const {transactionID} = transaction;
    // An expense that has arrived stays in place: only its receipt is sent, and `onRemove` is not
    // called.
    if (transaction.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
        replaceReceipt({transactionID, file, source});
        return true;
    }
    if (!getTransaction(transactionID)) {
        // A second press finds it on its way
        return true;
    }

    const isTracked = isUnreported(transaction);
    const holder = getHolder(transaction);
    // A tracked expense sits directly in its chat, while any other sits in a report that points to
    // its chat.
    const chat = isTracked ? holder : getReport(holder?.chatReportID);
    const details = getTransactionDetails(transaction, undefined, undefined, true);
    // Leaving here is harmless to the failed expense, because nothing has been dismissed yet.
    if (!holder || !chat || !details) {
        return false;
    }
    // The spread keeps the transaction ID and the other fields. The receipt is built afresh from
    // the file just read, so nothing of the failed receipt's state is carried over.
    const draft: Transaction = {
        ...transaction,
        reportID: holder.reportID,
        amount: details.amount,
        taxAmount: details.taxAmount,
        comment: {...transaction.comment, comment: Parser.htmlToMarkdown(details.comment)},
        receipt: {source, filename, type: file.type},
    };
    const {INVOICE, PAY, SUBMIT, TRACK} = CONST.IOU.TYPE;
    const entry = findEntry(holder.reportID, transaction);
    // Money that was to be sent is not asked for
    const isSent = isSentMoneyReportAction(entry);
    const participants = getMoneyRequestParticipantsFromReport(chat);
    dismissExpenseErrors(transaction, onRemove);
    // The order of the cases decides the type: tracked wins over invoice, and invoice over sent
    // money. What fits none of them is submitted.
    return createFromDrafts({
        action: CONST.IOU.ACTION.CREATE,
        iouType: isTracked ? TRACK : isInvoiceReport(holder) ? INVOICE : isSent ? PAY : SUBMIT,
        paymentMethod: isSent ? getOriginalMessage(entry)?.paymentType : undefined,
        drafts: [{...draft, participants}],
        participants,
        report: chat,
        policy: getPolicy(chat.policyID),
    });
}
