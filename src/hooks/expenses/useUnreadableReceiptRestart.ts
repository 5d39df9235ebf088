/*
 * Checks on opening whether the local receipt file of a draft can still be read, and leaves the
 * consequences to navigateToStartStepIfScanFileCannotBeRead.
 */
import {useEffect, useEffectEvent} from 'react';
import CONST from '@src/constants/CONST';
import type {openCreateStartStep} from '@src/libs/actions/expenses/draft';
import {navigateToStartStepIfScanFileCannotBeRead} from '@src/libs/actions/expenses/receipts';
import {getRequestType} from '@src/libs/expenses/TransactionUtils';
import {isLocalFileSource} from '@src/libs/files/FileUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** A picked file dies with its window. A draft whose receipt is gone loses it, and begins again unless its amount was typed. */
export function useUnreadableReceiptRestart(
    transaction: Transaction | undefined,
    reportID: string,
    iouType: Parameters<typeof openCreateStartStep>[1],
    action: string | undefined,
) {
    // As an effect event it sees the current values without making the effect below depend on
    // them.
    const check = useEffectEvent(() => {
        const {source, type} = transaction?.receipt ?? {};
        // Only an expense being created, with a receipt whose source is a local file, is checked;
        // other sources do not depend on the window.
        if (!transaction || action !== CONST.IOU.ACTION.CREATE || !source || !isLocalFileSource(source)) {
            return;
        }
        const {transactionID, filename} = transaction;
        const goOnWithout = () => {};
        navigateToStartStepIfScanFileCannotBeRead(
            filename,
            source,
            () => {},
            getRequestType(transaction),
            iouType,
            transactionID,
            reportID,
            type,
            goOnWithout,
        );
    });
    // Runs when the screen mounts and not on later changes, so the draft should be loaded by then.
    useEffect(() => check(), []);
}
