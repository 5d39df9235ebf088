/*
 * One screen serves two actions: the route name decides between rejecting and holding. The
 * transaction ID leads to the expense, the expense to its report and the report to its policy, and
 * these feed the check whether the action is still allowed. The form only collects the reason. The
 * handler passed to it runs the action and also leaves the screen.
 */
import {useState} from 'react';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLodex} from '@src/hooks/useLodex';
import {putOnHold, rejectMoneyRequest} from '@src/libs/actions/expenses/hold';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import Navigation from '@src/libs/Navigation/Navigation';
import {canHoldUnholdReportAction} from '@src/libs/reports/ReportUtils';
import {canRejectReportAction} from '@src/libs/reports/SecondaryReportActionUtils';
import {useRule} from '@src/hooks/useRule';
import {ReasonFormView} from './ReasonFormView';

const {POLICY, REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

interface ExpenseReasonPageProps {
    route: {name: string; params?: {transactionID?: string; backTo?: string}};
}

/** Holds or rejects one expense. */
function ExpenseReasonPage({route: {name, params}}: ExpenseReasonPageProps) {
    const {transactionID = '', backTo} = params ?? {};
    const {login = ''} = useCurrentUserPersonalDetails();
    const [expense, reading] = useLodex(`${TRANSACTION}${transactionID || CONST.DEFAULT_NUMBER_ID}`);
    const [report] = useLodex(`${REPORT}${expense?.reportID}`);
    const [policy] = useLodex(`${POLICY}${report?.policyID}`);
    // What was typed stays when the expense goes away meanwhile.
    const [wasFound, setWasFound] = useState(false);
    // Setting state during render makes React render again at once, and the test of wasFound keeps
    // that from looping. The flag is not set back, so the not-found page shows only if no expense
    // has turned up since mounting.
    if (expense && !wasFound) {
        setWasFound(true);
    }
    const consult = useRule();
    if (!wasFound) {
        return reading.status === 'loading' ? <FullScreenLoadingIndicator /> : <NotFoundPage />;
    }
    const shared = {backTo, transactionIDs: [transactionID]};
    if (name === SCREENS.MONEY_REQUEST.REJECT) {
        const reject = (reason: string) => {
            // The expense leaves this report, and its thread with it.
            Navigation.dismissModal();
            rejectMoneyRequest(transactionID, reason);
        };
        return (
            <ReasonFormView
                {...shared}
                kind="reject"
                isStillAllowed={consult(() => canRejectReportAction(login, report, policy))}
                onSubmit={reject}
            />
        );
    }
    // The hold is recorded first and then only this screen is left, towards backTo, whereas a
    // rejection closes the modal before it acts.
    const hold = (reason: string) => {
        putOnHold(transactionID, reason);
        Navigation.goBack(backTo);
    };
    // The expense can be undefined here, because wasFound outlives it. A false result doesn't
    // close the form: it turns the next submit into an error message there.
    const {canHoldRequest} = consult(() => canHoldUnholdReportAction(report, findExpenseEntry(expense), undefined, expense, policy));
    return <ReasonFormView {...shared} kind="hold" isStillAllowed={canHoldRequest} onSubmit={hold} />;
}

export default withAccountGuard(ExpenseReasonPage);
