import type {ErrorMessageRowProps} from '@src/components/feedback/ErrorMessageRow';
import {ErrorMessageRow} from '@src/components/feedback/ErrorMessageRow';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {dismissExpenseErrors, retryReceiptUpload} from '@src/libs/actions/expenses/retryReceiptUpload';
import {hasReceiptError} from '@src/libs/expenses/TransactionViolationUtils';
import type {ReceiptError, Transaction} from '@src/types/lodex/expenses/Transaction';

interface ExpenseErrorsProps {
    transaction: Transaction;
    errors: Transaction['errors'];
    /** Called just before an expense that never arrived goes, and its thread with it. */
    onRemove?: () => void;
    /** Tells it from others whose errors stand beside it. */
    name?: string;
    style?: ErrorMessageRowProps['errorRowStyles'];
}

/** What the service refused of an expense. A receipt that did not arrive can be saved, sent again or given up. */
export function ExpenseErrors({transaction, errors, onRemove, name, style}: ExpenseErrorsProps) {
    const {translate} = useLocalize();
    const {ask, tell} = useConfirmModal();

    // One that never arrived goes with its errors
    const isLost = transaction.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD;
    const title = isLost ? translate('iou.deleteExpense', {count: 1}) : translate('iou.dismissReceiptError');
    const dismiss = async () => {
        const prompt = isLost ? translate('iou.deleteConfirmation', {count: 1}) : translate('iou.dismissReceiptErrorConfirmation');
        const isAsked = isLost || hasReceiptError(transaction);
        if (!isAsked || (await ask({title, prompt, confirmText: title, danger: true}))) {
            dismissExpenseErrors(transaction, onRemove);
        }
    };
    const retry = async (error: ReceiptError) => {
        if (!(await retryReceiptUpload(transaction, error, onRemove))) {
            tell({title: translate('iou.error.receiptFailureMessageShort'), prompt: translate('receipt.fileGone')});
        }
    };
    // A bill is on no report, and goes with its entry in the chat.
    const isBill = transaction.reportID === CONST.REPORT.SPLIT_REPORT_ID;
    return (
        <ErrorMessageRow
            errors={errors}
            errorRowStyles={style}
            canDismissError={!isBill}
            onClose={() => void dismiss()}
            closeLabel={isLost || name ? [isLost ? title : translate('common.close'), name].filter(Boolean).join(', ') : undefined}
            retryUpload={isBill ? undefined : (error) => void retry(error)}
        />
    );
}
