import {mapValues} from 'es-toolkit';
import {getAttachmentSourceInfo} from '@src/libs/files/getAttachmentSourceInfo';
import {isLocalFileSource} from '@src/libs/files/FileUtils';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReceiptError} from '@src/types/lodex/expenses/Transaction';
import {getReportActionHtml, isReportPreviewAction} from './ReportActionsUtils';

/** What was refused of an entry. A file that did not arrive comes with it, so that it can be saved or sent again. */
export function getEntryErrors(action: ReportAction): Record<string, string | ReceiptError | null> | null | undefined {
    const {errors} = action;
    // Each expense that was refused with its report says so itself, and may be kept when another goes
    if (isReportPreviewAction(action) && getReportTransactions(action.childReportID).some((expense) => !isEmptyObject(expense.errors))) {
        return null;
    }
    if (!errors || !(action.isAttachmentOnly || action.isAttachmentWithText)) {
        return errors;
    }
    const {sourceURL: source, originalFileName} = getAttachmentSourceInfo(getReportActionHtml(action));
    const filename = originalFileName ?? '';
    return source && isLocalFileSource(source) ? mapValues(errors, (error) => error && {error, source, filename}) : errors;
}
