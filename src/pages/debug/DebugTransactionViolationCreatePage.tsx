/*
 * Offers a template violation for editing and appends the result to the list of the transaction
 * named in the route. The pane is given the template, the check and the save handler, and the
 * handler writes the list before it returns to the violations tab.
 */
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useTransactionViolations} from '@src/hooks/expenses/useTransactionViolations';
import {setDebugData} from '@src/libs/actions/diagnostics/Debug';
import {validateTransactionViolationJSON} from '@src/libs/debug';
import Navigation from '@src/libs/Navigation/Navigation';
import type {TransactionViolation} from '@src/types/lodex/expenses/TransactionViolation';
import {DebugCreatePane} from './DebugCreatePane';
import {useParam} from './useParam';

/**
 * Being a function, it builds a new object with arrays of its own on each call, so edits to one
 * template cannot reach the next.
 */
const getTemplate = (): TransactionViolation => ({
    type: CONST.VIOLATION_TYPES.VIOLATION,
    name: CONST.VIOLATIONS.MISSING_CATEGORY,
    data: {isTransactionOlderThan7Days: false, errorIndexes: [], duplicates: []},
});

/** Adds a violation to those of an expense that the user is shown. */
export default function DebugTransactionViolationCreatePage() {
    const transactionID = useParam('transactionID');
    const violations = useTransactionViolations(transactionID);
    // The check stands below the hooks because React needs the same hooks to run on every render.
    if (!transactionID) {
        return <NotFoundPage />;
    }
    return (
        <DebugCreatePane
            testID="DebugTransactionViolationCreatePage"
            subject="debug.createTransactionViolation"
            getTemplate={getTemplate}
            validate={validateTransactionViolationJSON}
            onSave={(violation) => {
                // The list is written whole: with two violations shown, the new one becomes the
                // third and all three are stored. The write is not awaited, so the page goes back
                // at once.
                void setDebugData(`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}`, [...violations, violation]);
                Navigation.goBack(ROUTES.DEBUG_TRANSACTION_TAB_VIOLATIONS.getRoute(transactionID));
            }}
        />
    );
}
