import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {clearAllRelatedReportActionErrors} from '@src/libs/actions/reports/ReportChatActions';
import {getMoneyRequestParticipantsFromReport} from '@src/libs/expenses/getMoneyRequestParticipantsFromReport';
import {getTransactionDetails, isUnreported} from '@src/libs/expenses/TransactionUtils';
import {readFileFromUri} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getReport, getSelfDMReport, isInvoiceReport} from '@src/libs/reports/ReportUtils';
import {Parser} from '@src/libs/text/Parser';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ReceiptError, Transaction} from '@src/types/lodex/Transaction';
import {createFromDrafts} from './flow';
import {replaceReceipt} from './receipts';

/** Sends a receipt again that did not arrive, with its expense if that did not arrive either. False when the file is gone. */
export async function retryReceiptUpload(transaction: Transaction, {source, filename}: ReceiptError): Promise<boolean> {
    const file =
        source &&
        (await new Promise<FileObject | undefined>((resolve) =>
            readFileFromUri(source, filename, resolve, () => resolve(undefined), transaction.receipt?.type),
        ));
    if (!source || !file) {
        return false;
    }
    const {transactionID} = transaction;
    if (transaction.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
        replaceReceipt({transactionID, file, source});
        return true;
    }

    const isTracked = isUnreported(transaction);
    const holder = isTracked ? getSelfDMReport() : getReport(transaction.reportID);
    const chat = isTracked ? holder : getReport(holder?.chatReportID);
    const details = getTransactionDetails(transaction, undefined, undefined, true);
    if (!holder || !chat || !details) {
        return false;
    }
    const draft: Transaction = {
        ...transaction,
        reportID: chat.reportID,
        amount: details.amount,
        taxAmount: details.taxAmount,
        comment: {...transaction.comment, comment: Parser.htmlToMarkdown(details.comment)},
        receipt: {source, filename, type: file.type},
    };
    const {INVOICE, SUBMIT, TRACK} = CONST.IOU.TYPE;
    const participants = getMoneyRequestParticipantsFromReport(chat);
    const entry = findTransactionMoneyRequestAction(Object.values(getAllReportActions(holder.reportID)), transactionID);
    Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(chat.reportID));
    clearAllRelatedReportActionErrors(holder.reportID, entry);
    return createFromDrafts({
        action: CONST.IOU.ACTION.CREATE,
        iouType: isTracked ? TRACK : isInvoiceReport(holder) ? INVOICE : SUBMIT,
        drafts: [{...draft, participants}],
        participants,
        report: chat,
        policy: getPolicy(chat.policyID),
    });
}
