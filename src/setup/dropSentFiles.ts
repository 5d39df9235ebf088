/*
 * Collects the addresses of files that something in the store still refers to, and has the
 * remaining kept files dropped. It judges by the cache alone: what has not been loaded counts as
 * not waiting, so the store must be filled before this runs.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isReceiptError} from '@src/libs/expenses/TransactionViolationUtils';
import {dropKeptFilesExcept} from '@src/libs/files/FileUtils/keptFiles';
import {getAttachmentSourceInfo} from '@src/libs/files/getAttachmentSourceInfo';
import {getReportActionHtml} from '@src/libs/reports/ReportActionsUtils';

const {IMPORTED_SPREADSHEET, KEPT_FILE, POLICY, REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

/** A file stays on this device only while an expense or its draft, a message, a picture, an import or a shared file waits for it, or offers to send it again. */
export function dropSentFiles() {
    // With no kept files there is no need to walk through the collections.
    if (!Lodex.getCached(KEPT_FILE)) {
        return;
    }
    const expenses = [TRANSACTION, TRANSACTION_DRAFT].flatMap((family) => Object.values(Lodex.getCached(family) ?? {}));
    // A failed upload can hold its receipt in an error instead of the expense, so both places are
    // searched. Missing sources become empty lists and vanish.
    const receipts = expenses.flatMap((expense) =>
        [expense?.receipt, ...Object.values(expense?.errors ?? {}).filter(isReceiptError)].flatMap((receipt) => receipt?.source ?? []),
    );
    // Only messages marked as optimistic count, so the attachments of others do not hold on to a
    // file.
    const attachments = Object.values(Lodex.getCached(REPORT_ACTIONS) ?? {})
        .flatMap((actions) => Object.values(actions ?? {}))
        .filter((action) => action?.isOptimisticAction)
        .flatMap((action) => getAttachmentSourceInfo(getReportActionHtml(action)).sourceURL ?? []);
    const user = Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST)?.[Lodex.getCached(LODEXKEYS.SESSION)?.accountID ?? 0];
    const pictures = [
        user?.avatar,
        ...Object.values(Lodex.getCached(POLICY) ?? {}).map((policy) => policy?.avatarURL),
        ...Object.values(Lodex.getCached(REPORT) ?? {}).map((report) => report?.avatarUrl),
    ];
    // An import needs its file only while it has data too.
    const imports = Object.values(Lodex.getCached(IMPORTED_SPREADSHEET) ?? {}).flatMap((sheet) => (sheet?.data && sheet.fileURI) || []);
    const shared = [LODEXKEYS.SHARE_TEMP_FILE, LODEXKEYS.VALIDATED_FILE_OBJECT].map((key) => Lodex.getCached(key)?.uri);
    dropKeptFilesExcept([...receipts, ...attachments, ...[...pictures, ...shared].flatMap((address) => address ?? []), ...imports]);
}
