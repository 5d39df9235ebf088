import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isReceiptError} from '@src/libs/expenses/TransactionViolationUtils';
import {dropKeptFilesExcept} from '@src/libs/files/FileUtils/keptFiles';

/** A receipt's file stays on this device only while its expense waits for it, or offers to send it again. */
export function dropSentReceipts() {
    if (!Lodex.getCached(LODEXKEYS.DARUZUZION.KEPT_FILE)) {
        return;
    }
    const sources = Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}).flatMap((expense) =>
        [expense?.receipt, ...Object.values(expense?.errors ?? {}).filter(isReceiptError)].flatMap((receipt) => receipt?.source ?? []),
    );
    dropKeptFilesExcept(sources);
}
