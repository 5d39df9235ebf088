import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {withObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {keepFile} from '@src/libs/files/FileUtils/keptFiles';
import {getCurrentUserAccountID, getDetailsOfAccount, getReport} from '@src/libs/reports/ReportUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {buildOptimisticTransactionAndCreateDraft} from '../TransactionDraftActions';
import {setMoneyRequestReceipt} from './fields';
import {clearMoneyRequest, initMoneyRequest} from './start';

const {TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

/**
 * Gives every file a draft of its own, and returns their IDs. The first file takes the flow's first draft, unless that is to keep the
 * receipt that it has by now.
 */
export function addReceiptDrafts(first: Transaction, files: readonly FileObject[], reportID: string, shouldKeepReceipt = false): string[] {
    const currentUserPersonalDetails = getDetailsOfAccount(getCurrentUserAccountID());
    const shouldKeepFirst = shouldKeepReceipt && !!Lodex.getCached(`${TRANSACTION_DRAFT}${first.transactionID}`)?.receipt?.source;
    return files.map((file, index) => {
        const {transactionID} =
            index === 0 && !shouldKeepFirst
                ? first
                : buildOptimisticTransactionAndCreateDraft({initialTransaction: first, currentUserPersonalDetails, reportID});
        const {uri} = withObjectURL(file);
        keepFile(uri, file);
        setMoneyRequestReceipt(transactionID, uri, file.name, true, file.type);
        return transactionID;
    });
}

/** Begins a new flow in a chat with receipts that are at hand already. */
export function beginScan(reportID: string, files: readonly FileObject[]) {
    const report = getReport(reportID);
    clearMoneyRequest(CONST.IOU.OPTIMISTIC_TRANSACTION_ID);
    const transaction = initMoneyRequest({
        reportID,
        report,
        policy: getPolicy(report?.policyID),
        newIouRequestType: CONST.IOU.REQUEST_TYPE.SCAN,
        currentUserPersonalDetails: getDetailsOfAccount(getCurrentUserAccountID()),
    });
    return {transaction, transactionIDs: transaction ? addReceiptDrafts(transaction, files, reportID) : []};
}
