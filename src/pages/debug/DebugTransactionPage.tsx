/*
 * Shows one stored transaction as an editable record, with a tab for its violations. The ID from
 * the route forms the storage key; the record read under it names the report, and the report
 * supplies the policy ID that the pane is given. Saving and deleting both write back to that same
 * key.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useTransactionViolations} from '@src/hooks/expenses/useTransactionViolations';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setDebugData} from '@src/libs/actions/diagnostics/Debug';
import {DebugList} from './DebugList';
import {DebugRecordPane} from './DebugRecordPane';
import {LinkButton} from './LinkButton';
import {MissingRecord} from './MissingRecord';
import {useParam} from './useParam';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** The record of an expense, and the rules that it breaks. */
export default function DebugTransactionPage() {
    const {translate} = useLocalize();
    const transactionID = useParam('transactionID');
    const key = `${TRANSACTION}${transactionID}` as const;
    // With an empty ID the key would be the bare collection prefix, so undefined is passed instead
    // of it.
    const [transaction, {status}] = useLodex(transactionID ? key : undefined);
    // This read depends on the one above: until the transaction is there, or when it has no
    // reportID, there is no key to look up.
    const [report] = useLodex(transaction?.reportID ? `${REPORT}${transaction.reportID}` : undefined);
    const violations = useTransactionViolations(transactionID);
    if (!transaction) {
        return <MissingRecord status={status} />;
    }
    // A row's position is both its list key and its route parameter, so the violation page has to
    // count in the same list: the third row leads to index 2.
    const list = (
        <DebugList
            rows={violations.map(({name, type}, index) => ({
                keyForList: String(index),
                text: name,
                alternateText: type,
                route: ROUTES.DEBUG_TRANSACTION_VIOLATION.getRoute(transactionID, index),
            }))}
            createText={translate('debug.createTransactionViolation')}
            createRoute={ROUTES.DEBUG_TRANSACTION_VIOLATION_CREATE.getRoute(transactionID)}
        />
    );
    // A save passes the changed transaction, while a delete passes null in its place.
    return (
        <DebugRecordPane
            testID="DebugTransactionPage"
            formType={CONST.DEBUG.FORMS.TRANSACTION}
            recordID={transactionID}
            policyID={report?.policyID}
            data={transaction}
            onSave={(changed) => setDebugData(key, changed)}
            onDelete={() => setDebugData(key, null)}
            thirdTab={{name: CONST.DEBUG.TRANSACTION_VIOLATIONS, title: 'debug.violations', content: list}}
        >
            <LinkButton to="report" id={report?.reportID} />
        </DebugRecordPane>
    );
}
