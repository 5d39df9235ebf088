import {useEffect, useEffectEvent} from 'react';
import CONST from '@src/constants/CONST';
import {openCreateStartStep, setMoneyRequestReceipt} from '@src/libs/actions/expenses/draft';
import {checkScanFileReadable} from '@src/libs/actions/expenses/receipts';
import {removeDraftTransactions} from '@src/libs/actions/expenses/TransactionDraftActions';
import {getRequestType} from '@src/libs/expenses/TransactionUtils';
import {isLocalFileSource} from '@src/libs/files/FileUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** A picked file dies with its window. A draft whose receipt is gone loses it, and a scan begins again. */
export function useUnreadableReceiptRestart(
    transaction: Transaction | undefined,
    reportID: string,
    iouType: Parameters<typeof openCreateStartStep>[1],
    action: string | undefined,
) {
    const check = useEffectEvent(() => {
        const {source, type} = transaction?.receipt ?? {};
        if (!transaction || action !== CONST.IOU.ACTION.CREATE || !source || !isLocalFileSource(source)) {
            return;
        }
        const {transactionID, filename} = transaction;
        const restart = () => {
            setMoneyRequestReceipt(transactionID, '', '', true);
            if (getRequestType(transaction) === CONST.IOU.REQUEST_TYPE.SCAN) {
                void removeDraftTransactions(true);
                openCreateStartStep(CONST.IOU.REQUEST_TYPE.SCAN, iouType, transactionID, reportID);
            }
        };
        void checkScanFileReadable(filename, source, type, () => {}, restart);
    });
    useEffect(() => check(), []);
}
