/*
 * Loads the receipt file of a draft from its source and returns it with the flags that getFields
 * and requestAll act on.
 */
import CONST from '@src/constants/CONST';
import type {ReceiptFile} from '@src/libs/actions/expenses/create';
import {readFileFromUri} from '@src/libs/files/FileUtils';
import {keepFile} from '@src/libs/files/FileUtils/keptFiles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** The file behind a draft's receipt. A tracked expense that moves has its receipt at the service already. */
export async function readDraftReceipt({
    receipt,
    filename,
    linkedTrackedExpenseReportAction,
}: Transaction): Promise<ReceiptFile | undefined> {
    if (!receipt?.source || linkedTrackedExpenseReportAction) {
        return undefined;
    }
    const {source, type, isTestDriveReceipt} = receipt;
    const name = receipt.filename ?? filename ?? '';
    // Turns the callbacks into a promise; a failed read rejects and is caught in createFromDrafts.
    const file = await new Promise<ReceiptFile>((resolve, reject) => readFileFromUri(source, name, resolve, reject, type));
    keepFile(source, file);
    // A test drive receipt is excluded whatever its name, so getFields leaves its amount alone.
    const isTestReceipt = !isTestDriveReceipt && name.startsWith(CONST.TEST_RECEIPT.FILENAME);
    return Object.assign(file, {source, isTestReceipt, isTestDriveReceipt});
}
