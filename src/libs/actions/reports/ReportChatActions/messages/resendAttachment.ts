/*
 * Reads the file of a failed message again, then replaces the failed entry with a new message that
 * carries the same text and file.
 */
import CONST from '@src/constants/CONST';
import {addImageSize, readFileFromUri} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {getAllReportActions, getCurrentUserAccountID, getDetailsOfAccount} from '@src/libs/reports/ReportUtils';
import type {ReceiptError} from '@src/types/lodex/expenses/Transaction';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {clearAllRelatedReportActionErrors} from '../errors';
import {addActions} from './comments';
import {getTypedText} from './drafts';

/** Sends a message anew whose file did not arrive. False when the file is gone. */
export async function resendAttachment(
    reportID: string,
    notifyReportID: string | undefined,
    action: ReportAction,
    {source, filename}: ReceiptError,
): Promise<boolean> {
    // Turns the callbacks into a promise. A failed read resolves to undefined, so it ends in the
    // false below instead of a rejection.
    const read = new Promise<FileObject | undefined>((resolve) =>
        readFileFromUri(source ?? '', filename, resolve, () => resolve(undefined)),
    );
    const file = await read;
    if (!source || !file) {
        return false;
    }
    await addImageSize(file);
    // A second press finds it on its way
    if (getAllReportActions(reportID)[action.reportActionID]) {
        const {timezone = CONST.DEFAULT_TIME_ZONE} = getDetailsOfAccount(getCurrentUserAccountID()) ?? {};
        // No await stands between the check above and this call; one added there would give a
        // second press time to pass the check too.
        clearAllRelatedReportActionErrors(reportID, action);
        await addActions(reportID, notifyReportID, timezone, getTypedText(action), Object.assign(file, {uri: source}));
    }
    // Also reached when the entry was already gone, since the file itself could be read.
    return true;
}
