/*
 * Shows a single violation for editing or deletion, found by its position in the transaction's
 * list. The route gives the transaction ID and the index, and both handlers derive a new list from
 * the one shown and write it whole under the violations key.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useTransactionViolations} from '@src/hooks/expenses/useTransactionViolations';
import {useLodex} from '@src/hooks/useLodex';
import {setDebugData} from '@src/libs/actions/diagnostics/Debug';
import {DebugRecordPane} from './DebugRecordPane';
import {MissingRecord} from './MissingRecord';
import {useParam} from './useParam';

/** One violation of an expense. A change stores the list as it is shown, without those that are hidden from the user. */
export default function DebugTransactionViolationPage() {
    const transactionID = useParam('transactionID');
    const index = Number(useParam('index'));
    const key = `${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}` as const;
    // Only the status is used from this read; it tells a list that is still loading from an entry
    // that does not exist.
    const [, {status}] = useLodex(transactionID ? key : undefined);
    const violations = useTransactionViolations(transactionID);
    // An index beyond the end, or one that is not a number, gives undefined here.
    const violation = violations[index];
    if (!violation) {
        return <MissingRecord status={status} />;
    }
    // Both with and toSpliced return copies, so the hook's list stays as it is. For three
    // violations and index 1, a save swaps the middle one and a delete keeps the first and the
    // third.
    return (
        <DebugRecordPane
            testID="DebugTransactionViolationPage"
            formType={CONST.DEBUG.FORMS.TRANSACTION_VIOLATION}
            recordID={`${transactionID}-${index}`}
            data={violation}
            onSave={(changed) => setDebugData(key, violations.with(index, changed))}
            onDelete={() => setDebugData(key, violations.toSpliced(index, 1))}
        />
    );
}
