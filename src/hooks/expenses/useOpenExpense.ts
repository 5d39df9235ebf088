/*
 * Returns a function that prepares an expense's thread, marks the report it gets as an expense,
 * and then navigates there.
 */
import ROUTES from '@src/constants/ROUTES';
import {useWideRHPContext} from '@src/hooks/layout/WideRHPContext';
import {prepareExpenseThread} from '@src/libs/actions/expenses/openExpense';
import {setActiveTransactionIDs} from '@src/libs/actions/expenses/TransactionThreadNavigationActions';
import Navigation from '@src/libs/Navigation/Navigation';

interface OpenExpenseOptions {
    /** The expenses through which its arrows step. */
    siblingIDs?: string[];
    backTo?: string;
    forceReplace?: boolean;
}

/** Opens one expense in the right-hand pane, with its receipt beside it. */
export function useOpenExpense() {
    const {markReportIDAsExpense} = useWideRHPContext();
    // The default for backTo is read when the function is called, before any waiting, so it is the
    // route the user set out from.
    return async (transactionID: string, {siblingIDs, backTo = Navigation.getActiveRoute(), forceReplace}: OpenExpenseOptions = {}) => {
        // Both start together, and navigation waits for both. Without siblingIDs the second entry
        // is undefined, which Promise.all lets through.
        const [reportID] = await Promise.all([prepareExpenseThread(transactionID), siblingIDs && setActiveTransactionIDs(siblingIDs)]);
        // Without a report ID nothing is marked and the user stays where they are.
        if (reportID) {
            markReportIDAsExpense(reportID);
            Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, backTo}), {forceReplace});
        }
    };
}
