import {withObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {getCurrentUserAccountID, getDetailsOfAccount} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/Transaction';
import {buildOptimisticTransactionAndCreateDraft} from '../TransactionDraftActions';
import {setMoneyRequestReceipt} from './fields';

/**
 * Gives every file a draft of its own, and returns their IDs. The first file takes the flow's first draft, unless that is to keep the
 * receipt that it has.
 */
export function addReceiptDrafts(first: Transaction, files: readonly FileObject[], reportID: string, shouldKeepFirst = false): string[] {
    const currentUserPersonalDetails = getDetailsOfAccount(getCurrentUserAccountID());
    return files.map((file, index) => {
        const {transactionID} =
            index === 0 && !shouldKeepFirst
                ? first
                : buildOptimisticTransactionAndCreateDraft({initialTransaction: first, currentUserPersonalDetails, reportID});
        setMoneyRequestReceipt(transactionID, withObjectURL(file).uri, file.name, true, file.type);
        return transactionID;
    });
}
