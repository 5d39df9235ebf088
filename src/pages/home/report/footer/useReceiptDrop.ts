/*
 * Decides whether a report takes dropped receipts and what they turn into. A drop goes through
 * validation, which calls back with files; these then replace the receipt of the thread's expense
 * or start a new expense. The caller gets the drop handler, flags for the wording, and the error
 * modal of the validation, which it has to render.
 */
import {getDroppedFiles} from '@src/components/media/DragAndDrop';
import CONST from '@src/constants/CONST';
import {useThreadExpense} from '@src/hooks/expenses/useThreadExpense';
import {useFilesValidation} from '@src/hooks/files/useFilesValidation';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {beginScan} from '@src/libs/actions/expenses/draft';
import {goToNextStep} from '@src/libs/actions/expenses/flow';
import {replaceReceipt} from '@src/libs/actions/expenses/receipts';
import {hasReceipt} from '@src/libs/expenses/TransactionUtils';
import {withObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {getMoneyRequestOptions, getParticipantAccountIDs} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {useRule} from '@src/hooks/useRule';

const {ACTION, OPTIMISTIC_TRANSACTION_ID, TYPE} = CONST.IOU;

/** What becomes of receipts that are dropped on a report: new expenses, or the receipt of the expense that it is about. */
export function useReceiptDrop(report: Report) {
    const {reportID} = report;
    const policy = usePolicy(report.policyID);
    const isArchived = useReportIsArchived(reportID);
    const {transaction, canEditField} = useThreadExpense(report);
    const consult = useRule();
    const options = consult(() => getMoneyRequestOptions(report, policy, getParticipantAccountIDs(report), true, isArchived));
    // The order of this array matters: if the report allows both, submit wins over track.
    const iouType = [TYPE.SUBMIT, TYPE.TRACK].find((type) => options.includes(type));

    const takeFiles = (files: FileObject[]) => {
        const [file] = files;
        // With an expense the first file becomes its receipt, and the return keeps a new expense
        // from being started as well.
        if (transaction && file) {
            replaceReceipt({transactionID: transaction.transactionID, file, source: withObjectURL(file).uri});
            return;
        }
        if (iouType) {
            const params = {action: ACTION.CREATE, iouType, transactionID: OPTIMISTIC_TRANSACTION_ID, reportID};
            void goToNextStep({params, report, ...beginScan(reportID, files)});
        }
    };
    const {validateFiles, errorModal} = useFilesValidation(takeFiles);
    const drop = (event: DragEvent) => {
        const {files, items} = getDroppedFiles(event);
        // An expense takes one receipt: of three dropped files only the first is handed over.
        // Without an expense all three are.
        validateFiles(transaction ? files.slice(0, 1) : files, items);
    };
    // On an expense the right to edit its receipt decides alone; the types that the report allows
    // count only when there is none.
    const takesReceipts = transaction ? canEditField(CONST.EDIT_REQUEST_FIELD.RECEIPT) : !!iouType;
    return {
        onReceiptDrop: takesReceipts ? drop : undefined,
        isEditing: hasReceipt(transaction),
        shouldAcceptSingleReceipt: !!transaction,
        errorModal,
    };
}
